/*
 * Lays out three keys: a tab in the upper left corner and two large choices in the middle of the
 * screen. Each key goes through addButton, which names it, places it and turns its press into a
 * "change" event. The page itself resumes or quits nothing; that is left to whoever listens. The
 * tab and the large upper key raise the same choice, so a listener needn't tell them apart.
 */
#include "app/view/menu/PausedMenu.h"

#include "app/AppState.h"
#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/Colors.h"
#include "stage/Stage.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

using namespace stage;

namespace menu
{

namespace
{

constexpr Color TAB_COLOR = 0xDDE8F4, QUIT_COLOR = 0x86ACDB;
constexpr float CHOICE_WIDTH = 448, CHOICE_HEIGHT = 128, GAP = 16;

constexpr float TAB_WIDTH = 256, TAB_HEIGHT = 64;

// Draws the face as a shape and wraps a button around it. The outline is inset by 1, half of its
// thickness, to keep it within the face.
Ref<Button> makeGlassKey(Size size, Color color, Fill fill, Radii corners)
{
    const auto face = make<Shape>();
    face->rect({0, 0, size.width, size.height}, fill, corners);
    face->rectLine({1, 1, size.width - 2, size.height - 2}, {.thickness = 2, .color = color, .alpha = 0.2f},
                   corners);
    return make<Button>(Ref<Node>(face));
}

void addLabel(Button& key, const std::string& icon, const std::string& caption, Color color)
{
    key.setCaption(caption, {.size = 36, .color = color});
    key.setIcon(AppState::get().assets->texture(icon),
                {.tint = color, .disc = Fill{.color = color, .alpha = 0.18f}});
}

} // namespace

PausedMenu::PausedMenu(const Xml& policy)
{
    const float height = Stage::get().height();
    const auto addButton = [this](const Ref<Button>& button, const std::string& choice, Point place)
    {
        button->setName(choice);
        button->setPosition(place);
        // The choice is captured by value, because the handler outlives the constructor's
        // arguments.
        button->onTriggered([this, choice] { raise("change", {{"type", choice}}); });
        add(button);
    };
    const auto tab = makeGlassKey({TAB_WIDTH, TAB_HEIGHT}, TAB_COLOR, {.alpha = 0.25f, .toAlpha = 0.15f},
                                  BaseDashBoard::CORNER_RADII);
    addLabel(*tab, "icon_pause", "Paused", TAB_COLOR);
    addButton(tab, "resume", {0, 0});

    const Xml captions = policy.child("ui").child("paused");
    // Centres the two keys and the gap as one block of 2 * 128 + 16 = 272. On a screen 720 high
    // the upper key starts at 224 and the lower one at 224 + 144 = 368.
    const Point place = {(Stage::WIDTH - CHOICE_WIDTH) / 2, (height - 2 * CHOICE_HEIGHT - GAP) / 2};
    const auto resumeKey = make<Button>(CHOICE_WIDTH, CHOICE_HEIGHT, colors::MAIN_KEY);
    addLabel(*resumeKey, "icon_resume", captions.attribute("resume"), WHITE);
    addButton(resumeKey, "resume", place);

    const auto quitKey = makeGlassKey({CHOICE_WIDTH, CHOICE_HEIGHT}, QUIT_COLOR,
                                      {.color = SHADE, .alpha = 0.6f, .toAlpha = 0.7f}, Radii::all(24));
    addLabel(*quitKey, "icon_quit", captions.attribute("quit"), QUIT_COLOR);
    addButton(quitKey, "quit", place + Point{0, CHOICE_HEIGHT + GAP});
}

} // namespace menu
