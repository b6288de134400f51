#pragma once

#include "app/activity/attention/rovodozezeduv/Swing.h"

#include <optional>

namespace rovodozezeduv
{

// One donut, and the basket at the screen's lower edge that should catch it.
class Throw : public Swing
{
public:
    static constexpr int COLUMNS = 8; // where the basket can stand

    // `column`: from 1, the leftmost.
    Throw(stage::Ref<GameContent> content, stage::Ref<stage::Texture> donut, int column);

    // Returns whether the basket has caught the donut; nothing while that is undecided.
    std::optional<bool> isCaught() const;
    // Sinks the basket with the donut in it.
    void sinkBasket();

private:
    void addWalls();
    void addBasket(int column);

    stage::Ref<stage::Image> _inside, _front; // of the basket
};

} // namespace rovodozezeduv
