/*
 * Builds a key's face from a policy entry and turns a press into an event for the nodes above it.
 * makeFace() stacks shadow, coloured sheet, picture, light and name before Button is constructed
 * with the result. The constructor then adds what depends on the key itself: its node name and its
 * reaction to a press.
 */
#include "app/view/menu/GameKey.h"

#include "app/AppState.h"
#include "app/model/PolicyDocument.h"
#include "app/view/base/SheetShadow.h"
#include "app/view/menu/GamePicture.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"
#include "stage/sound/Sound.h"

using namespace stage;

namespace menu
{

namespace
{

Ref<Node> makeFace(const Xml& entry, Color color)
{
    constexpr float WIDTH = GameKey::WIDTH, HEIGHT = GameKey::HEIGHT, CORNER_RADIUS = 14, FONT_SIZE = 28;
    const auto face = make<Node>();
    face->add<SheetShadow>(Rect{0, 0, WIDTH, HEIGHT});
    face->add<Shape>()->rect({0, 0, WIDTH, HEIGHT}, {.color = color}, Radii::all(CORNER_RADIUS));
    // A dark band that shows below the picture and behind its round lower corners.
    face->add<Quad>(WIDTH, CORNER_RADIUS + 4, SHADE, 0.35f)->setY(GamePicture::HEIGHT - CORNER_RADIUS);
    face->add<GamePicture>(entry.attribute("no"));
    face->add<SlicedImage>(AppState::get().assets->texture("sheet_light")->part({12, 12, 96, 96}),
                           Insets::all(32), WIDTH, HEIGHT);

    // The field is one line high, so that long names become smaller instead of wrapping.
    const auto name = face->add<Text>(PolicyDocument::shownName(entry),
                                      TextStyle{.size = FONT_SIZE,
                                                .width = WIDTH * 0.9f,
                                                .height = FONT_SIZE * 1.4f,
                                                .align = Align::CENTER,
                                                .alignY = AlignY::MIDDLE,
                                                .hasShadow = true,
                                                .shrinksToFit = true});
    name->alignPivot();
    // Centres the name in the strip below the picture, from y = 135 to 210, so at 172.5.
    name->setPosition(WIDTH / 2, (GamePicture::HEIGHT + HEIGHT) / 2);
    return face;
}

} // namespace

// The colour alternates with the index: even keys get the lighter red, odd ones the darker.
GameKey::GameKey(const Xml& entry, int index) : Button(makeFace(entry, index % 2 ? 0x912C2A : 0xCE3E3C))
{
    const std::string gameNumber = entry.attribute("no");
    setName("activity_" + gameNumber);
    // The number is captured by value, because the handler runs long after the constructor's local
    // string is gone.
    onTriggered(
        [this, gameNumber]
        {
            Stage::get().speaker().play(steps(), AppState::get().assets->sound("waterdrip"));
            raise("launch_activity", {{"no", gameNumber}, {"source", "allgames"}}, Bubbles::YES);
        });
}

} // namespace menu
