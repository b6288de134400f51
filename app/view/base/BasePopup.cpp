/*
 * Builds a question over a dark ground that spans the stage, placing everything relative to
 * board(). The constructor works upwards from the keys: their top edge decides how much height is
 * left for the question. Both keys go through addKey() and raise the same event, told apart only
 * by its `type`.
 */
#include "app/view/base/BasePopup.h"

#include "app/AppState.h"
#include "app/view/base/SheetShadow.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace
{

constexpr float WIDTH = 512, HEIGHT = 360, FRAME_WIDTH = 10, PADDING = 20;
constexpr float KEY_WIDTH = 180, KEY_HEIGHT = 72;
constexpr Color SUBMIT_COLOR = 0x92450E, CANCEL_COLOR = 0xBF691E;

} // namespace

Rect BasePopup::board()
{
    // Rounds down to a whole position: with a stage height of 1001, 320.5 becomes 320.
    return {(Stage::WIDTH - WIDTH) / 2, std::floor((Stage::get().height() - HEIGHT) / 2), WIDTH, HEIGHT};
}

BasePopup::BasePopup(const std::string& question, const std::string& submitText,
                     const std::string& cancelText)
{
    Stage::get().ignoreSecondTap();
    add<Quad>(Stage::WIDTH, Stage::get().height(), BLACK)->setCornerAlphas({0.9f, 0.9f, 0.5f, 0.5f});

    const Rect board = BasePopup::board();
    add<SheetShadow>(board);
    add<SlicedImage>(AppState::get().assets->texture("workshop"), Insets::all(FRAME_WIDTH), WIDTH, HEIGHT)
        ->setPosition(board.x, board.y);

    // Here 258 below the board's top. The question starts at 30 and gets 258 - 10 - 40 = 208, so
    // it ends at 238, one PADDING above the keys.
    const float keyY = board.bottom() - FRAME_WIDTH - PADDING - KEY_HEIGHT;
    _question = add<Text>(question,
                          TextStyle{.size = 32,
                                    .color = INK,
                                    .width = WIDTH - 2 * (FRAME_WIDTH + PADDING),
                                    .height = keyY - board.y - FRAME_WIDTH - 2 * PADDING,
                                    .align = Align::CENTER,
                                    .alignY = AlignY::MIDDLE,
                                    .shrinksToFit = true});
    _question->setPosition(board.x + FRAME_WIDTH + PADDING, board.y + FRAME_WIDTH + PADDING);

    // The same space left of, between and right of the keys: (512 - 360) / 3, about 50.7.
    const float gap = (WIDTH - 2 * KEY_WIDTH) / 3;
    const Rect keyArea = {board.x + gap, keyY, KEY_WIDTH, KEY_HEIGHT};
    addKey(submitText, keyArea, SUBMIT_COLOR, SUBMIT);
    addKey(cancelText, {keyArea.right() + gap, keyArea.y, keyArea.width, keyArea.height}, CANCEL_COLOR,
           CANCEL);
}

void BasePopup::addKey(const std::string& caption, Rect area, Color color, const char* answer)
{
    const auto key = add<Button>(area.width, area.height, color);
    key->setPosition(area.x, area.y);
    key->setCaption(caption, {.size = 32});
    // Keeps only the pointer `answer`, so the string must outlive the key, as the class constants
    // do.
    key->onTriggered(
        [this, answer]
        {
            Stage::get().ignoreSecondTap();
            raise(SELECT_BUTTON, {{"type", answer}});
        });
}
