/*
 * Plays items one after another, with a nested Steps for its waits and tweens. playNext() starts
 * an item's moves, books the call that will start the next item and then runs the action. This
 * goes on until the list ends and the sequence drops itself.
 */
#include "stage/time/Sequence.h"

#include "stage/display/NodeExtras.h"
#include "stage/time/Call.h"
#include "stage/time/Tween.h"

#include <algorithm>

namespace stage
{

Sequence::Sequence(Steps& owner) : Step(Beat::NONE, Life::ONCE), _steps(owner)
{
    // Due at once, but run by the scheduler, so the caller can append items first.
    playNextAt(_steps.now());
}

void Sequence::addMove(Node& object, double seconds, Motion motion, bool startsWithLast)
{
    if (!startsWithLast || _items.empty() || _items.back().moves.empty())
        _items.emplace_back();
    _items.back().moves.push_back({object.extras().self, seconds, std::move(motion)});
}

void Sequence::addRepeat(const std::string& fromLabel)
{
    const auto label = _labels.find(fromLabel);
    const std::size_t firstIndex = label == _labels.end() ? 0 : label->second;
    add({.nextIndex = firstIndex});
}

void Sequence::jump(const std::string& label)
{
    const auto found = _labels.find(label);
    if (found == _labels.end())
        return;
    _nextIndex = found->second;
    // Also removes the call already booked; otherwise two chains of calls would run side by side.
    _steps.clear();
    playNextAt(_steps.now());
}

void Sequence::playNextAt(double due)
{
    _steps.add(std::make_shared<Call>([this] { playNext(); }), due);
}

void Sequence::playNext()
{
    if (_nextIndex == _items.size())
    {
        drop();
        return;
    }
    // Keeps the sequence alive, since the item may stop it.
    const auto self = shared_from_this();
    const Item& item = _items[_nextIndex++];
    const double now = _steps.now();
    double end = now + item.seconds;
    for (const auto& [weakObject, seconds, motion] : item.moves)
    {
        const double start = now + motion.delay;
        // A wait of 1 s beside a move of 0.5 s with a delay of 0.8 s ends after 1.3 s. The move's
        // time counts even if its object is gone.
        end = std::max(end, start + std::max(seconds, MIN_DURATION));
        if (const auto object = weakObject.lock())
            _steps.add(std::make_shared<Tween>(*object, seconds, motion, this), start);
    }
    if (item.nextIndex)
    {
        _nextIndex = *item.nextIndex;
        // Keeps repeats at least MIN_DURATION apart, or a loop without waits would hold the clock
        // at one moment.
        _repeatedAt = end = std::max(end, _repeatedAt + MIN_DURATION);
    }
    // Booked before the action runs, so that a jump() in the action can replace it.
    playNextAt(end);
    if (item.action)
        item.action();
}

} // namespace stage
