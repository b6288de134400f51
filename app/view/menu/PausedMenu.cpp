#include "app/view/menu/PausedMenu.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

using namespace stage;

namespace menu
{

namespace
{

constexpr Color CHOICE_COLOR = 0x86ACDB;
constexpr float CHOICE_WIDTH = 448, CHOICE_HEIGHT = 128, GAP = 10;

struct Look
{
    Size size;
    Color color;
    Fill ground;
    Radii corners;
};

Ref<Button> makeButton(const std::string& icon, const std::string& caption, const Look& look)
{
    const float square = look.size.height;
    const auto face = make<Shape>();
    face->rect({0, 0, look.size.width, square}, look.ground, look.corners);
    face->rectLine({1, 1, look.size.width - 2, square - 2},
                   {.thickness = 2, .color = look.color, .alpha = 0.2f}, look.corners);
    const auto button = make<Button>(Ref<Node>(face));
    button->setCaption(caption, {.size = 36, .color = look.color});
    button->setIcon(AppState::get().assets->texture("icon_" + icon),
                    {.tint = look.color, .disc = Fill{.color = look.color, .alpha = 0.18f}});
    return button;
}

} // namespace

PausedMenu::PausedMenu(const Xml& policy)
{
    const float height = Stage::get().height();
    const auto addButton = [this](const Ref<Button>& button, const std::string& choice, Point place)
    {
        button->setName(choice);
        button->setPosition(place);
        button->onTriggered([this, choice] { raise("change", {{"type", choice}}); });
        add(button);
    };
    addButton(makeButton("pause", "Paused",
                         {.size = {256, 64},
                          .color = 0xDDE8F4,
                          .ground = {.alpha = 0.25f, .toAlpha = 0.15f},
                          .corners = {.bottomRight = 14}}),
              "resume", {0, 0});

    const Xml captions = policy.child("ui").child("paused");
    float y = (height - 2 * CHOICE_HEIGHT - GAP) / 2;
    for (const std::string choice : {"resume", "quit"})
    {
        addButton(makeButton(choice, captions.attribute(choice),
                             {.size = {CHOICE_WIDTH, CHOICE_HEIGHT},
                              .color = CHOICE_COLOR,
                              .ground = {.color = SHADE, .alpha = 0.6f, .toAlpha = 0.7f},
                              .corners = Radii::all(24)}),
                  choice, {(Stage::WIDTH - CHOICE_WIDTH) / 2, y});
        y += CHOICE_HEIGHT + GAP;
    }
}

} // namespace menu
