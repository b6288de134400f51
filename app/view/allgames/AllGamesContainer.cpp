#include "app/view/allgames/AllGamesContainer.h"

#include "app/view/allgames/GameTile.h"
#include "stage/data/SplitList.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace allgames
{

namespace
{

constexpr int ACT_COLS = 4;
constexpr float GAP = 56; // around and between the tiles
constexpr float ROW_HEIGHT = GameTile::HEIGHT + GAP;

} // namespace

AllGamesContainer::AllGamesContainer(const Xml& policy, float width, float height)
    : Scroller(width, height,
               {.columns = ACT_COLS, .gapX = GAP, .gapY = GAP, .padding = GAP, .isCentered = false})
{
    for (const std::string& gameNumber : splitList(policy.child("allgames").text()))
        if (const Xml entry = policy.child("source").child("activity", "no", gameNumber))
            addItem(make<GameTile>(entry, static_cast<int>(items().size())));

    // Centres the rows if they don't fill the height.
    if (!items().empty())
        setY(std::max(0.f, (height - GAP - items().back()->boundsIn(*this).bottom()) / 2));
}

float AllGamesContainer::heightWithin(float maxHeight)
{
    constexpr float MAX_LAST_ROW_HEIGHT = 172; // down to the middle of the games' names
    const float lastRowHeight = std::fmod(maxHeight - GAP, ROW_HEIGHT);
    return maxHeight - std::max(0.f, lastRowHeight - MAX_LAST_ROW_HEIGHT);
}

} // namespace allgames
