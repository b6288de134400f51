/*
 * Fills a two-column grid of places with month tiles from the front. The tile at an index of
 * _awards stands in the place with the same index of items(), so tiles must be added through
 * addMonth. The constructor makes the empty places and this month's tile, then update adds the
 * awards.
 */
#include "app/view/awards/AwardsContainer.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/display/SlicedImage.h"

#include <algorithm>
#include <ranges>

using namespace stage;

namespace awards
{

namespace
{

constexpr int ACT_COLS = 2;
constexpr float GAP = 20; // around and between the tiles
constexpr int MIN_PLACES = 6;

// Makes an empty place for a month to come, pressed into the sheet.
Ref<Node> makePlace()
{
    constexpr float WIDTH = AwardsMonthly::WIDTH, HEIGHT = AwardsMonthly::HEIGHT, CORNER_RADIUS = 12;
    const auto place = make<Node>();
    place->add<Shape>()->rect({0, 0, WIDTH, HEIGHT}, {.color = SHADE, .alpha = 0.12f},
                              Radii::all(CORNER_RADIUS));
    place->add<SlicedImage>(AppState::get().assets->texture("day_mould"), Insets::all(16), WIDTH, HEIGHT);
    return place;
}

} // namespace

AwardsContainer::AwardsContainer(float width, float height)
    : Scroller(width, height,
               {.columns = ACT_COLS, .gapX = GAP, .gapY = GAP, .padding = GAP, .isCentered = false})
{
    for (int i = 0; i < MIN_PLACES; ++i)
        addItem(makePlace());
    const Date today = Stage::get().date();
    // Date counts months from 1, the tiles and awards from 0. This month gets its tile even
    // without an award.
    addMonth(today.year, today.month - 1);
    update();
}

void AwardsContainer::update()
{
    // A new month takes the next free place, so the list is read from its end. Awards already
    // shown are skipped by showAward.
    for (const Xml& award : AppState::get().policy.child("badges").children("award") | std::views::reverse)
        monthOf(award).showAward(award);
}

AwardsMonthly& AwardsContainer::monthOf(const Xml& award)
{
    const auto month =
        std::ranges::find_if(_awards, [&](const auto& each) { return each->isMonthOf(award); });
    return month != _awards.end() ? **month : addMonth(award.integer("year"), award.integer("month"));
}

AwardsMonthly& AwardsContainer::addMonth(int year, int month)
{
    const auto tile = make<AwardsMonthly>(year, month);
    // A seventh month finds all six places taken. The new place must be added before the index
    // below is used.
    if (_awards.size() == items().size())
        addItem(makePlace());
    Node& place = *items()[_awards.size()];
    place.removeChildren();
    place.add(tile);
    _awards.push_back(tile);
    return *tile;
}

} // namespace awards
