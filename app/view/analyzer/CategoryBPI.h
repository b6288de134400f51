#pragma once

#include "app/view/analyzer/Page.h"
#include "stage/data/Xml.h"

namespace analyzer
{

// The BPI (brain performance index) of one category: the player's scores in its games, and a key to start
// each, see GameKey.
class CategoryBPI : public Page
{
public:
    CategoryBPI();

    // Shows that category, with the current scores from the learning store.
    void update(const std::string& category);

private:
    void addGame(const stage::Xml& game);

    stage::Ref<stage::Node> _games;
};

} // namespace analyzer
