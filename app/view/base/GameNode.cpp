/*
 * Reports an answer by playing its sound and then raising the event; x and y are in the data only
 * when a place is given.
 */
#include "app/view/base/GameNode.h"

#include "app/view/base/BaseGame.h"

using namespace stage;

void GameNode::report(const char* event, bool isRight, std::optional<Point> place)
{
    Json data{{"result", isRight ? BaseGame::SUCCESS : BaseGame::FAIL}};
    if (place)
    {
        data["x"] = place->x;
        data["y"] = place->y;
    }
    play(isRight ? SoundManager::CORRECT : SoundManager::WRONG);
    raise(event, std::move(data), Bubbles::YES);
}
