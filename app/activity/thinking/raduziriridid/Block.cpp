/*
 * Draws one stone and holds the text written on it next to the answer it should show. Text arrives
 * through write(), isRight() compares it with the answer, and reveal() ends the blank state for
 * good.
 */
#include "app/activity/thinking/raduziriridid/Block.h"

#include "app/activity/thinking/raduziriridid/Numbers.h"

using namespace stage;

namespace raduziriridid
{

Block::Block(Ref<GameContent> content, int correctAnswer, int floorSize)
    : GameNode(std::move(content)), _correctAnswer(correctAnswer),
      _revealedPictureName(floorSize % 2 == 0 ? "stone_even" : "stone_odd")
{
    // Margins of the number: at each side, and below it, where the stone's front shows.
    constexpr float SIDE_MARGIN = 14, BOTTOM_MARGIN = 9;
    _stone = add<Image>(texture("stone_blank"));
    _numberText = add<Text>("",
                            TextStyle{.size = 48,
                                      .width = WIDTH - 2 * SIDE_MARGIN,
                                      .height = HEIGHT - BOTTOM_MARGIN,
                                      .align = Align::CENTER,
                                      .alignY = AlignY::MIDDLE,
                                      .hasShadow = true,
                                      .shrinksToFit = true});
    _numberText->setX(SIDE_MARGIN);
}

void Block::write(std::string text)
{
    // Both must change together: the player's next key edits `_writing`, while `_numberText` only
    // shows it.
    _writing = std::move(text);
    _numberText->setText(_writing);
}

bool Block::isRight() const
{
    return isNumber(_writing, _correctAnswer);
}

void Block::reveal()
{
    _isBlank = false;
    _stone->setTexture(texture(_revealedPictureName));
    // Going through write() makes writing() hold the answer too, so a revealed stone counts as
    // filled in.
    write(std::to_string(_correctAnswer));
}

} // namespace raduziriridid
