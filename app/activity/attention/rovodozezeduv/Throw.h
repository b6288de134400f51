#pragma once

#include "app/activity/attention/rovodozezeduv/Swing.h"

#include <optional>

namespace rovodozezeduv
{

// One donut, and the basket at the screen's lower edge that should catch it.
class Throw : public Swing
{
public:
    static constexpr int COLUMN_COUNT = 8; // the places where the basket can stand

    // `column`: from 1, the leftmost.
    Throw(stage::Ref<GameContent> content, stage::Ref<stage::Texture> donut, int column);

    // Returns whether the basket has caught the donut; nothing while that is undecided.
    std::optional<bool> isCaught() const;
    // Sinks the basket with the donut in it.
    void sinkBasket();

private:
    void addWalls();
    void addBasket(int column);

    stage::Ref<stage::Image> _back, _front; // the basket behind and in front of the donut
};

} // namespace rovodozezeduv
