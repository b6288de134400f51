/*
 * Shows a gap in the clock, lets a sign fly into it and finally marks it as right or wrong. The
 * optional sign is the state that the other methods go by: while it is empty the seat can pulse,
 * and once it is set only the final marking still depends on it.
 */
#include "app/activity/reasoning/rodiradudud/Seat.h"

#include "app/kit/LastingMark.h"

using namespace stage;

namespace rodiradudud
{

namespace
{

constexpr Color EMPTY_COLOR = 0xFF6600, TAKEN_COLOR = 0xFFD3A6, CORRECT_COLOR = 0xB9E384;

} // namespace

Seat::Seat(Ref<GameContent> content, Sign answer, float rotation)
    : Button(content->assets->texture("seat")), _content(std::move(content)), _answer(answer)
{
    face().alignPivot();
    setRotation(rotation);
    setColor(EMPTY_COLOR);
    _questionMark = add<Image>(_content->assets->texture("icon_question"));
    // Undoes the turn of the seat, which its children share, so that the question mark stands
    // upright.
    _questionMark->setRotation(-rotation);
    _questionMark->setTint(0xF1BFD8);
    _questionMark->alignPivot();
}

void Seat::setColor(Color color)
{
    static_cast<Image&>(face()).setTint(color);
}

void Seat::take(Sign sign, Point from)
{
    constexpr double FLY_TIME = 0.25;
    // Without this, the earlier symbol would stay visible under the new one.
    if (_symbol)
        _symbol->removeFromParent();
    _sign = sign;
    _symbol = add<Symbol>(*_content, sign);
    // The symbol is a child of the seat, so the stage point has to be converted first. It starts
    // upright and at key size, then ends at the seat's centre, turned like the seat.
    _symbol->setPosition(fromStage(from));
    _symbol->setRotation(-rotation());
    _symbol->setScale(Symbol::SCALE_ON_KEY);
    _symbol->tween(FLY_TIME, {.x = 0, .y = 0, .scale = Symbol::SCALE_ON_CLOCK, .rotation = 0});
    _questionMark->hide();
    setColor(TAKEN_COLOR);
}

void Seat::pulse()
{
    if (isTaken())
        return;
    _questionMark->setScale(1.6f);
    _questionMark->tween(0.4, {.scale = 1});
}

void Seat::showWhetherCorrect()
{
    // An empty seat is never correct, because an empty optional differs from every sign. It gets
    // neither the color nor the cross.
    if (isCorrect())
        setColor(CORRECT_COLOR);
    else if (isTaken())
        add<LastingMark>(_content->assets->texture("icon_wrong"))->setRotation(-rotation());
}

} // namespace rodiradudud
