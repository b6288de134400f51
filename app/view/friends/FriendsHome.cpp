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

constexpr float MARGIN = 20, BOARD_WIDTH = 610, SEND_WIDTH = 100, INPUT_HEIGHT = 48, GAP = 10;
constexpr float FONT_SIZE = 24;
constexpr Color SEND_COLOR = 0x008000;

} // namespace

FriendsHome::FriendsHome(int place, float sheetHeight)
    : HomeTab({.caption = "Friends",
               .icon = "icon_classroom",
               .color = 0x00572C,
               .lineColor = 0xA1B426,
               .screenView = "Menu_Friends"},
              place, sheetHeight)
{
    const auto countText = content().add<Text>("No of Players: 0", TextStyle{.size = FONT_SIZE});
    countText->setPosition(MARGIN, GAP);

    const float inputY = sheetHeight - INPUT_HEIGHT - MARGIN, top = countText->bounds().bottom() + GAP;
    const Rect boardArea = {MARGIN, top, BOARD_WIDTH, inputY - GAP - top};
    content().add<Shape>()->rect(boardArea, {.color = SHADE, .alpha = 0.4f}, Radii::all(GAP));
    _messages = content().add<TextArea>(boardArea.width, boardArea.height, "", TextStyle{.size = FONT_SIZE});
    _messages->setPosition(boardArea.x, boardArea.y);

    constexpr float INPUT_WIDTH = BOARD_WIDTH - GAP - SEND_WIDTH;
    _input = content().add<TextInput>(
        INPUT_WIDTH, INPUT_HEIGHT,
        TextInputOptions{.maxLength = 500, .fieldPicture = AppState::get().assets->texture("text_field")});
    _input->setName("message");
    _input->setPosition(MARGIN, inputY);
    _input->onReturn([this] { send(); });
    const auto key = content().add<Button>(SEND_WIDTH, INPUT_HEIGHT, SEND_COLOR);
    key->setCaption("send");
    key->setPosition(boardArea.right() - SEND_WIDTH, inputY);
    key->onTriggered([this] { send(); });
}

void FriendsHome::connect()
{
    const auto show = [this](const std::vector<MessageService::Message>& messages)
    {
        std::string lines = _messages->text();
        for (const auto& [sender, text, time] : messages)
            lines += shortTimeText(Date::fromMilliseconds(time), Stage::get().language()) + " - " + sender
                + "] " + text + "\n";
        _messages->setText(lines);
        _messages->scrollTo(_messages->maxScrollY());
    };
    MessageService::listen(steps(), show);
}

void FriendsHome::send()
{
    MessageService::send(steps(), _input->value(), [this] { _input->setText(""); });
}

} // namespace friends
