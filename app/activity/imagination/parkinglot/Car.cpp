/*
 * Builds a car's picture from its length, direction and index, and works out where its middle lies
 * on the lot. The look is fixed once in the constructor; later moves change only the position.
 */
#include "app/activity/imagination/parkinglot/Car.h"

#include "stage/display/Image.h"

#include <array>

using namespace stage;

namespace parkinglot
{

Car::Car(Ref<GameContent> content, const Lot::Car& car, int carIndex) : GameNode(std::move(content))
{
    constexpr std::array<Color, 6> PAINTS = {0x2FA8F5, 0xFFC21F, 0x35C25A, 0xA868FF, 0xFFF8E8, 0xFF7A2E};

    const auto body = add<Node>();
    if (carIndex == 0)
        body->add<Image>(texture("my_car"));
    else
    {
        const std::string length = std::to_string(car.length);
        // Only the body is tinted, so the trim keeps its colors. Paints repeat after six: car 7
        // looks like car 1.
        body->add<Image>(texture("car_" + length))->setTint(PAINTS[carIndex % PAINTS.size()]);
        body->add<Image>(texture("trim_" + length)); // glass, lamps and gloss
    }
    // Comes before turning and mirroring, which work round the pivot.
    body->alignPivot();
    // Turns and mirrors the car so that its light comes from above or from the left.
    if (car.isAcross())
        body->setScale(car.direction == Direction::RIGHT ? 1 : -1, 1);
    else
    {
        body->setRotation(rotationOf(car.direction));
        body->setScale(1, car.direction == Direction::DOWN ? -1 : 1);
    }
    setPlace(car);
}

Point Car::middleOf(const Lot::Car& car)
{
    // A car of length 3 lying across from column 1, row 2 has its middle at (96 + 144, 192 + 48) =
    // (240, 240).
    const float halfLength = CELL_SIZE * static_cast<float>(car.length) / 2, halfWidth = CELL_SIZE / 2;
    return Point{CELL_SIZE * static_cast<float>(car.cell.col), CELL_SIZE * static_cast<float>(car.cell.row)}
    + (car.isAcross() ? Point{halfLength, halfWidth} : Point{halfWidth, halfLength});
}

} // namespace parkinglot
