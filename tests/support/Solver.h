#pragma once

#include <unordered_map>
#include <vector>

// Returns all states on the shortest way from `start` to a solved state, both included, or none if there is
// no way. A state may be anything with a std::hash, such as a board written as a string.
template <class State, class StatesAfter, class IsSolved>
std::vector<State> shortestSolution(const State& start, StatesAfter statesAfter, IsSolved isSolved)
{
    std::unordered_map<State, const State*> cameFrom = {{start, nullptr}};
    std::vector<const State*> reachedStates = {&cameFrom.begin()->first};
    for (std::size_t i = 0; i < reachedStates.size(); ++i)
    {
        if (isSolved(*reachedStates[i]))
        {
            std::vector<State> way;
            for (const State* state = reachedStates[i]; state; state = cameFrom[*state])
                way.insert(way.begin(), *state);
            return way;
        }
        for (const State& next : statesAfter(*reachedStates[i]))
            if (const auto [entry, isNew] = cameFrom.emplace(next, reachedStates[i]); isNew)
                reachedStates.push_back(&entry->first);
    }
    return {};
}
