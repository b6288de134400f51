#pragma once

#include <cstddef>
#include <cstdint>
#include <utility>

namespace stage
{

// Random numbers. The same seed gives the same numbers on every machine.
class Random
{
public:
    explicit Random(std::uint64_t seed = 1) : _state(seed) {}

    // Uniform in [0, 1).
    double next()
    {
        std::uint64_t z = _state += 0x9E3779B97F4A7C15ull;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9ull;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EBull;
        return static_cast<double>((z ^ (z >> 31)) >> 11) * 0x1.0p-53;
    }
    double between(double low, double high) { return low + next() * (high - low); }

    // A whole number from 0 to count - 1.
    int below(int count) { return static_cast<int>(next() * count); }

    // One element, each equally likely. The list must not be empty.
    template <class List> auto& pick(List& list) { return list[below(static_cast<int>(list.size()))]; }

    // Returns `count` elements, none twice, each choice equally likely. Don't take the first elements of a
    // shuffled list instead: shuffle() leaves no element in its place.
    template <class List> List choose(List list, int count)
    {
        for (int i = 0; i < count; ++i)
            std::swap(list[i], list[i + below(static_cast<int>(list.size()) - i)]);
        list.resize(count);
        return list;
    }

    // The app's shuffle: from the last element down to the second, each changes places with one before it,
    // so that none keeps its place.
    template <class List> void shuffle(List& list)
    {
        for (int i = static_cast<int>(list.size()) - 1; i > 0; --i)
            std::swap(list[i], list[below(i)]);
    }

private:
    std::uint64_t _state;
};

} // namespace stage
