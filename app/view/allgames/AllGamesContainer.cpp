#include "app/view/allgames/AllGamesContainer.h"

#include "app/view/allgames/GameTile.h"

#include <sstream>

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
    std::string order = policy.child("allgames").text();
    std::erase_if(order, [](unsigned char letter) { return std::isspace(letter); });

    std::istringstream numbers(order);
    for (std::string no; std::getline(numbers, no, ',');)
        if (const Xml entry = policy.child("source").child("activity", "no", no))
            addItem(make<GameTile>(entry, static_cast<int>(items().size())));

    // Few games stand in the middle.
    if (!items().empty())
        setY(std::max(0.f, (height - GAP - items().back()->boundsIn(*this).bottom()) / 2));
}

} // namespace allgames
