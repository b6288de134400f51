#pragma once

#include "stage/time/Transition.h"

#include <memory>
#include <vector>

namespace stage
{

class Node;

// Moves properties of a display object. When it begins, all other tweens stop moving these properties, except
// those of the same sequence.
class Tween : public Transition
{
public:
    Tween(Node& object, double seconds, Motion motion, const void* sequence = nullptr);

    bool isOffStage() const override;

protected:
    void begin() override;
    void apply(float progress) override;
    void onDropped() override;

private:
    enum class Property
    {
        X,
        Y,
        ALPHA,
        SCALE_X,
        SCALE_Y,
        ROTATION,
        WIDTH,
        HEIGHT,
        TURN
    };
    struct Track
    {
        Property property;
        float from;
        float to;
    };

    void fillTracks(Node& object);
    void takeOverProperties(Node& object);

    std::weak_ptr<Node> _object;
    Motion _motion;
    const void* _sequence;
    std::vector<Track> _tracks;
};

} // namespace stage
