/*
 * Builds a picture frame as a button whose face is layered from back to front: ground, clipped
 * bear, frame. The bear moves by tweening its y between two fixed heights, and the clip hides it
 * at the lower one. dress() fills `_bear`, so the constructor has to create that node first.
 */
#include "app/activity/memory/derevazirazu/PhotoFrame.h"

#include "stage/display/Image.h"

using namespace stage;

namespace derevazirazu
{

namespace
{

constexpr double MOVE_TIME = 0.5;
constexpr Rect PICTURE_AREA = {10, 0, 236, 226};
// Heights of the bear's top edge, where its pivot is. At 256 it lies below the picture area, which
// ends at 226, and so is out of sight.
constexpr float RAISED_Y = 10, LOWERED_Y = PhotoFrame::SIZE;

} // namespace

PhotoFrame::PhotoFrame(Ref<GameContent> content, const Outfit& outfit) : GameNode(std::move(content))
{
    const auto keyFace = make<Node>();
    keyFace->add<Image>(texture("photo_ground"))->setPosition(PICTURE_AREA.x, PICTURE_AREA.y);
    const auto picture = keyFace->add<Node>();
    picture->setClip(PICTURE_AREA);
    _bear = picture->add<Node>();
    dress(outfit);
    keyFace->add<Image>(texture("photo_frame"));
    keyFace->setPivot(SIZE / 2, SIZE / 2);
    _key = add<Button>(Ref<Node>(keyFace));
}

void PhotoFrame::dress(const Outfit& outfit)
{
    constexpr const char* PART_PICTURES[] = {"photo_base", "photo_deco_1", "photo_deco_2"};
    const Json places = Json::parse(document().xml.child("character").text()).value_or(Json{});
    const auto placeOf = [&](const char* part)
    {
        const Json& place = places[part];
        return Point{static_cast<float>(place[0].number()), static_cast<float>(place[1].number())};
    };
    const Point offsets[] = {{}, placeOf("deco1"), placeOf("deco2")};
    for (int i = 0; i < Outfit::PART_COUNT; ++i)
    {
        const auto part = _bear->add<Image>(texture(PART_PICTURES[i]));
        part->setPosition(offsets[i]);
        part->setTint(outfit.colors[i]);
        part->setName(outfit.nameOf(i));
    }
    // Added last and without a tint, so it lies over the coloured parts.
    _bear->add<Image>(texture("photo_overlay"))->setPosition(placeOf("overlay"));
    _bear->setPivot(texture(PART_PICTURES[0])->width() / 2, 0);
    _bear->setPosition(SIZE / 2, LOWERED_Y);
}

void PhotoFrame::raiseBear()
{
    _bear->tween(MOVE_TIME, {.y = RAISED_Y, .ease = Ease::CUBIC_OUT});
}

void PhotoFrame::lowerBear()
{
    _bear->tween(MOVE_TIME, {.y = LOWERED_Y, .ease = Ease::CUBIC_IN});
}

} // namespace derevazirazu
