#pragma once

#include "stage/display/Node.h"

#include <algorithm>
#include <deque>
#include <functional>
#include <utility>

// The player's choices, shown one after the other. A piece that the player touches while an earlier choice is
// still being shown has to wait. Until a choice has been shown, another tap on its piece is ignored.
//     tile->onTriggered([this, &tile = *tile] { _choices.add(tile, [this, &tile] { choose(tile); }); });
//     after(FLIP_TIME, [this] { _choices.showNext(); });
class OneByOne
{
public:
    void add(const stage::Node& piece, std::function<void()> choose)
    {
        if (std::ranges::find(_choices, &piece, &Choice::first) != _choices.end())
            return;
        _choices.emplace_back(&piece, std::move(choose));
        if (_choices.size() == 1)
            _choices.front().second();
    }
    // Call it when the current choice has been shown.
    void showNext()
    {
        _choices.pop_front();
        if (!_choices.empty())
            _choices.front().second();
    }
    void clear() { _choices.clear(); }

private:
    using Choice = std::pair<const stage::Node*, std::function<void()>>;

    std::deque<Choice> _choices; // the first choice is being shown
};
