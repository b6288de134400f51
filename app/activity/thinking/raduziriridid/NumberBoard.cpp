/*
 * Lays out twelve buttons in three rows of four, each of which passes its own character to the one
 * callback given to the constructor.
 */
#include "app/activity/thinking/raduziriridid/NumberBoard.h"

#include "app/activity/thinking/raduziriridid/Numbers.h"
#include "stage/controls/Button.h"

using namespace stage;

namespace raduziriridid
{

NumberBoard::NumberBoard(Ref<GameContent> content, const std::function<void(char)>& onKey)
    : GameNode(std::move(content))
{
    constexpr char KEYS[][4] = {{'1', '2', '3', BACKSPACE}, {'4', '5', '6', MINUS}, {'7', '8', '9', '0'}};
    float y = 0;
    for (const auto& row : KEYS)
    {
        float x = 0;
        for (const char key : row)
        {
            const auto button = add<Button>(texture("icon_button"));
            button->setPosition(x, y);
            if (key == BACKSPACE || key == MINUS)
                button->setIcon(texture(key == MINUS ? "icon_minus" : "icon_delete"));
            else
                button->setCaption({key}, {.size = 48, .hasShadow = true});
            // Captures copies, as `onKey` is a reference that may not outlive the constructor and
            // `key` changes with each turn of the loop.
            button->onTriggered([onKey, key] { onKey(key); });
            x += button->face().width();
        }
        y += texture("icon_button")->height();
    }
}

} // namespace raduziriridid
