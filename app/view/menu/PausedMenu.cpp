#include "app/view/menu/PausedMenu.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace
{

constexpr Color WALL_COLOR = 0x006FB9, CHOICE_COLOR = 0x86ACDB, LABEL_COLOR = 0x444444;
constexpr float CHOICE_WIDTH = 448, CHOICE_HEIGHT = 128, GAP = 10;

// An icon in the square at its left end, the caption beside it.
Ref<Button> makeButton(Size size, Color ground, float alpha, const std::string& icon,
                       const std::string& caption, Color color)
{
    const auto button = make<Button>(size.width, size.height, ground, alpha);
    const auto image = button->add<Image>(AppState::get().assets->texture("icon_" + icon));
    image->setTint(color);
    image->alignPivot();
    image->setPosition(size.height / 2, size.height / 2);
    const TextStyle style{.size = 36, .color = color, .height = size.height, .alignY = AlignY::MIDDLE};
    button->add<Text>(caption, style)->setX(size.height);
    return button;
}

} // namespace

PausedMenu::PausedMenu(const Xml& policy)
{
    const float height = Stage::get().height();
    add<TiledImage>(AppState::get().assets->texture("wood6"), Stage::WIDTH, height, WALL_COLOR);

    const auto addButton = [this](const Ref<Button>& button, const std::string& choice, Point place)
    {
        button->setName(choice);
        button->setPosition(place);
        button->onTriggered([this, choice] { raise("change", {{"type", choice}}); });
        add(button);
    };
    addButton(makeButton({256, 64}, 0xCCCCCC, 0.5f, "pause", "Paused", LABEL_COLOR), "resume", {0, 0});

    const Xml captions = policy.child("ui").child("paused");
    float y = (height - 2 * CHOICE_HEIGHT - GAP) / 2;
    for (const std::string choice : {"resume", "quit"})
    {
        addButton(makeButton({CHOICE_WIDTH, CHOICE_HEIGHT}, BLACK, 0.3f, choice, captions.attribute(choice),
                             CHOICE_COLOR),
                  choice, {(Stage::WIDTH - CHOICE_WIDTH) / 2, y});
        y += CHOICE_HEIGHT + GAP;
    }
}
