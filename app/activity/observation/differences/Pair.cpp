/*
 * Shows one puzzle as two PictureBoards and passes calls on to both. Their things share the same
 * indices, so a tap in either picture leads to one listener, and a find can be marked in both.
 */
#include "app/activity/observation/differences/Pair.h"

#include "stage/Stage.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace differences
{

Pair::Pair(Ref<GameContent> content, const std::string& scene, int differenceCount)
    : GameNode(std::move(content))
{
    const Xml asset = document().xml.child("Asset", "name", scene);
    const Puzzle puzzle(thingsOf(asset), differenceCount, Stage::get().random());
    for (const auto& parts : {puzzle.leftParts, puzzle.rightParts})
        _pictures.push_back(add<PictureBoard>(this->content(), scene, parts, puzzle.differences));
    // The front picture is the left one, the back the right; frame() and slideTo() rely on this
    // order.
    _pictures.back()->setX(PictureBoard::WIDTH);
}

void Pair::frame(float from, float to)
{
    for (const auto& picture : _pictures)
        picture->frame(from, to);
    constexpr float LINE_WIDTH = 4;
    // As a child of the right picture the line slides along with it.
    const auto line = _pictures.back()->add<Quad>(LINE_WIDTH, to - from, BLACK);
    line->setPosition(-LINE_WIDTH / 2, from);
}

void Pair::setTop(float y)
{
    for (const auto& picture : _pictures)
        picture->setY(y);
}

void Pair::slideTo(float y, std::function<void()> then)
{
    constexpr double DELAY = 0.1;
    _pictures.front()->tween(SLIDE_TIME - DELAY, {.y = y});
    // This picture arrives last, after 0.1 + 1.0 = 1.1 seconds, so it carries `then`. A callback
    // that removes the pair thus comes when both have arrived.
    _pictures.back()->tween(SLIDE_TIME - DELAY, {.y = y, .delay = DELAY, .then = std::move(then)});
}

void Pair::onTap(const Listener& listener)
{
    for (const auto& picture : _pictures)
        picture->onTouch(
            [&picture = *picture, listener](const Touch& touch)
            {
                // Borders and dividing line take touches, too, but a tap there must not count.
                if (touch.ended() && picture.shows(touch.in(picture)))
                    listener(picture.differenceAt(touch.in(picture)), touch.position);
            });
}

void Pair::markFound(int thingIndex)
{
    // Both must drop the index, or the same difference could be found again in the other picture.
    for (const auto& picture : _pictures)
        picture->markFound(thingIndex);
}

} // namespace differences
