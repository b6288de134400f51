#pragma once

#include <unordered_map>
#include <vector>

// The shortest way from a start to a state that is solved, both included; empty if there is none. A state is
// anything with a std::hash, such as a board written as a string.
template <class State, class StatesAfter, class IsSolved>
std::vector<State> shortestSolution(const State& start, StatesAfter statesAfter, IsSolved isSolved)
{
    std::unordered_map<State, const State*> cameFrom = {{start, nullptr}};
    std::vector<const State*> reached = {&cameFrom.begin()->first};
    for (std::size_t i = 0; i < reached.size(); ++i)
    {
        if (isSolved(*reached[i]))
        {
            std::vector<State> way;
            for (const State* state = reached[i]; state; state = cameFrom[*state])
                way.insert(way.begin(), *state);
            return way;
        }
        for (const State& next : statesAfter(*reached[i]))
            if (const auto [place, isNew] = cameFrom.emplace(next, reached[i]); isNew)
                reached.push_back(&place->first);
    }
    return {};
}
