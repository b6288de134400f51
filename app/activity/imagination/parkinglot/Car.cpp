#include "app/activity/imagination/parkinglot/Car.h"

#include "stage/display/Image.h"

#include <array>

using namespace stage;

namespace parkinglot
{

Car::Car(Ref<GameContent> content, const Lot::Car& car, int number) : GameNode(std::move(content))
{
    constexpr std::array<Color, 6> PAINTS = {0xA9D6F7, 0xFFDD8C, 0xA8E3B8, 0xDDBEF5, 0xFFF8E8, 0x86B4EA};

    const auto picture = add<Image>(texture(number == 0 ? "my_car" : "car_" + std::to_string(car.length)));
    picture->alignPivot();
    if (number > 0)
        picture->setTint(PAINTS[number % PAINTS.size()]);
    // Turned and mirrored so that the light always comes from the upper left.
    if (car.isAcross())
        picture->setScale(car.direction == Direction::RIGHT ? 1 : -1, 1);
    else
    {
        picture->setRotation(rotationOf(car.direction));
        picture->setScale(1, car.direction == Direction::DOWN ? -1 : 1);
    }
    setPlace(car);
}

Point Car::middleOf(const Lot::Car& car)
{
    const float along = CELL * static_cast<float>(car.length) / 2, aside = CELL / 2;
    return Point{CELL * static_cast<float>(car.cell.col), CELL * static_cast<float>(car.cell.row)}
    + (car.isAcross() ? Point{along, aside} : Point{aside, along});
}

} // namespace parkinglot
