#pragma once

#include "stage/base/Random.h"

#include <vector>

// A list that never ends: what is taken from its front comes back at its end.
template <class T> class Ring
{
public:
    Ring() = default;
    explicit Ring(std::vector<T> items) : _items(std::move(items)) {}
    static Ring shuffled(std::vector<T> items, stage::Random& random)
    {
        random.shuffle(items);
        return Ring(std::move(items));
    }

    // The ring must not be empty.
    const T& next()
    {
        const T& item = _items[_nextIndex];
        _nextIndex = (_nextIndex + 1) % _items.size();
        return item;
    }

private:
    std::vector<T> _items;
    std::size_t _nextIndex = 0;
};
