#pragma once

#include "stage/time/Motion.h"
#include "stage/time/Step.h"
#include "stage/time/Steps.h"

#include <deque>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace stage
{

// What a Timeline controls: a list of items, and the steps with which it waits and moves objects.
class Sequence : public Step
{
public:
    explicit Sequence(Steps& owner);

    struct Move
    {
        std::weak_ptr<Node> object;
        double seconds;
        Motion motion;
    };
    // The next item starts when the wait and all moves of this one have ended.
    struct Item
    {
        double seconds = 0;
        std::function<void()> action;
        std::vector<Move> moves;
        std::optional<std::size_t> nextIndex; // the item to go on with, if not the next one
    };

    void add(Item item) { _items.push_back(std::move(item)); }
    void addMove(Node& object, double seconds, Motion motion, bool startsWithLast);
    void addLabel(std::string label) { _labels[std::move(label)] = _items.size(); }
    void addRepeat(const std::string& fromLabel);
    void jump(const std::string& label);
    Steps& steps() { return _steps; }

private:
    void playNextAt(double due);
    void playNext();

    std::deque<Item> _items; // a deque, since an item may append others while it is called
    std::map<std::string, std::size_t> _labels;
    std::size_t _nextIndex = 0;
    double _repeatedAt = -1; // time of the last repeat
    Steps _steps;
};

} // namespace stage
