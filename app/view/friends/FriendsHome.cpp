/*
 * Lays out a message board with an input field and a send key below it, and ties them to
 * MessageService. connect() registers a listener that appends incoming messages to the board's
 * text. The return key and the send key both lead to send(), which passes on the field's text.
 * Sending doesn't write to the board itself; lines get there only through the listener.
 */
#include "app/view/friends/FriendsHome.h"

#include "app/AppState.h"
#include "app/controller/MessageService.h"
#include "app/model/DateText.h"
#include "stage/Stage.h"
#include "stage/controls/Button.h"

using namespace stage;

namespace friends
{

namespace
{

constexpr float MARGIN = 20, BOARD_WIDTH = 610, SEND_KEY_WIDTH = 100, INPUT_HEIGHT = 48, GAP = 10;
constexpr float FONT_SIZE = 24;
constexpr Color SEND_KEY_COLOR = 0x008000;

} // namespace

FriendsHome::FriendsHome(int tabIndex, float sheetHeight)
    : HomeTab({.caption = "Friends",
               .icon = "icon_classroom",
               .color = 0x00572C,
               .lineColor = 0xA1B426,
               .screenView = "Menu_Friends"},
              tabIndex, sheetHeight)
{
    const auto countText = content().add<Text>("No of Players: 0", TextStyle{.size = FONT_SIZE});
    countText->setPosition(MARGIN, GAP);

    // The layout is worked out from both ends: the input row is fixed to the sheet's lower edge,
    // the board starts below the count, and the board's height is what remains between them, less
    // a gap.
    const float inputY = sheetHeight - INPUT_HEIGHT - MARGIN, boardTop = countText->bounds().bottom() + GAP;
    const Rect boardArea = {MARGIN, boardTop, BOARD_WIDTH, inputY - GAP - boardTop};
    content().add<Shape>()->rect(boardArea, {.color = SHADE, .alpha = 0.4f}, Radii::all(GAP));
    _messages = content().add<TextArea>(boardArea.width, boardArea.height, "", TextStyle{.size = FONT_SIZE});
    _messages->setPosition(boardArea.x, boardArea.y);

    // 610 - 10 - 100 = 500, so the field ends at x = 520 and the key begins at 530.
    constexpr float INPUT_WIDTH = BOARD_WIDTH - GAP - SEND_KEY_WIDTH;
    _input = content().add<TextInput>(
        INPUT_WIDTH, INPUT_HEIGHT,
        TextInputOptions{.maxLength = 500, .fieldPicture = AppState::get().assets->texture("text_field")});
    _input->setName("message");
    _input->setPosition(MARGIN, inputY);
    _input->onReturn([this] { send(); });
    const auto sendKey = content().add<Button>(SEND_KEY_WIDTH, INPUT_HEIGHT, SEND_KEY_COLOR);
    sendKey->setCaption("send");
    sendKey->setPosition(boardArea.right() - SEND_KEY_WIDTH, inputY);
    sendKey->onTriggered([this] { send(); });
}

void FriendsHome::connect()
{
    const auto addMessages = [this](const std::vector<MessageService::Message>& messages)
    {
        // The text area holds the only copy of earlier messages here, so new lines are appended to
        // its present text.
        std::string lines = _messages->text();
        for (const auto& [sender, text, time] : messages)
            lines += shortTimeText(Date::fromMilliseconds(time), Stage::get().language()) + " - " + sender
                + "] " + text + "\n";
        _messages->setText(lines);
        _messages->scrollTo(_messages->maxScrollY());
    };
    MessageService::listen(steps(), addMessages);
}

void FriendsHome::send()
{
    // The field is emptied in the callback, not at once, so the typed text stays until
    // MessageService calls back.
    MessageService::send(steps(), _input->value(), [this] { _input->setText(""); });
}

} // namespace friends
