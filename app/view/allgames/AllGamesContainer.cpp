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

float AllGamesContainer::heightWithin(float room)
{
    constexpr float MAX_SEEN_HEIGHT = 172; // of a row that is cut off: down to the middle of its names
    const float seenHeight = std::fmod(room - GAP, ROW_HEIGHT);
    return room - std::max(0.f, seenHeight - MAX_SEEN_HEIGHT);
}

} // namespace allgames
