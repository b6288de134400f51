#include "app/view/allgames/AllGamesContainer.h"

#include "app/view/allgames/GameTile.h"
#include "stage/data/Listed.h"

using namespace stage;

namespace allgames
{

namespace
{

constexpr int ACT_COLS = 4;
constexpr float GAP = 56; // around and between the tiles

} // namespace

AllGamesContainer::AllGamesContainer(const Xml& policy, float width, float height)
    : Scroller(width, height,
               {.columns = ACT_COLS, .gapX = GAP, .gapY = GAP, .padding = GAP, .isCentered = false})
{
    for (const std::string& no : listed(policy.child("allgames").text()))
        if (const Xml entry = policy.child("source").child("activity", "no", no))
            addItem(make<GameTile>(entry, static_cast<int>(items().size())));

    // Few games stand in the middle.
    if (!items().empty())
        setY(std::max(0.f, (height - GAP - items().back()->boundsIn(*this).bottom()) / 2));
}

} // namespace allgames
