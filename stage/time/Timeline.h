#pragma once

#include "stage/time/Motion.h"

#include <functional>
#include <memory>
#include <string>

namespace stage
{

class Node;
class Sequence;

// A sequence of moves, waits and calls, made by Steps::timeline(); paused and dropped with its owner.
//     board.timeline().wait(0.5).call([this] { show(); }).wait(1).repeat();
// Unlike tweens, its moves never replace each other. Copies control the same sequence until it is over.
class Timeline
{
public:
    Timeline() = default;

    Timeline& wait(double seconds);
    Timeline& call(std::function<void()> action);
    // Starts when everything before it has ended.
    Timeline& move(Node& object, double seconds, Motion motion);
    // Starts together with the move before it; the sequence goes on when both have ended.
    Timeline& with(Node& object, double seconds, Motion motion);
    Timeline& label(std::string name);
    // Runs the whole sequence, or what follows a label, again and again.
    Timeline& repeat(std::string fromLabel = {});

    void jump(const std::string& label);
    void pause();
    void resume();
    void stop();
    bool isRunning() const;

private:
    friend class Steps;
    explicit Timeline(std::weak_ptr<Sequence> sequence) : _sequence(std::move(sequence)) {}
    std::weak_ptr<Sequence> _sequence;
};

} // namespace stage
