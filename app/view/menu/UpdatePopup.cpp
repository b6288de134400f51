#include "app/view/menu/UpdatePopup.h"

using namespace stage;

namespace menu
{

UpdatePopup::UpdatePopup(const Json& newGames) : BasePopup("New training programs added.", "Update", "Cancel")
{
    for (const Json& game : newGames.items())
        for (const auto& [name, news] : game.members())
        {
            _question->append("\n" + news.asText() + "  ", {.color = BLACK});
            _question->append(name);
        }
    on(SELECT_BUTTON,
       [this](const Event& event)
       {
           const Ref kept(this);
           removeFromParent();
           if (event["type"] == SUBMIT)
               raise(SUBMIT_UPDATE);
       });
}

} // namespace menu
