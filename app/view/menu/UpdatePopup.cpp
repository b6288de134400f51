/*
 * Lists some of the added games below the base popup's question and translates its answer into an
 * event of its own. Either answer removes the popup.
 */
#include "app/view/menu/UpdatePopup.h"

#include "app/model/PlainText.h"

using namespace stage;

namespace menu
{

namespace
{

// How much text the board can hold.
constexpr int MAX_LINES = 4;
constexpr std::size_t MAX_NAME_LENGTH = 20;

} // namespace

UpdatePopup::UpdatePopup(const Json& newGames) : BasePopup("New training programs added.", "Update", "Cancel")
{
    int lineCount = 0;
    // One item may hold several games, and each counts as a line. Of five games the first four are
    // listed.
    for (const Json& game : newGames.items())
        for (const auto& [name, description] : game.members())
            if (++lineCount <= MAX_LINES)
            {
                _question->append("\n" + plainText(description.asText(), MAX_NAME_LENGTH) + "  ",
                                  {.color = BLACK});
                _question->append(plainText(name, MAX_NAME_LENGTH));
            }
    on(SELECT_BUTTON,
       [this](const Event& event)
       {
           // The parent may hold the last reference. This one keeps the popup alive until raise()
           // is done.
           const Ref keptAlive(this);
           removeFromParent();
           if (event["type"] == SUBMIT)
               raise(SUBMIT_UPDATE);
       });
}

} // namespace menu
