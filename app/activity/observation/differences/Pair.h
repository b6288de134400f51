#pragma once

#include "app/activity/observation/differences/PictureBoard.h"

#include <functional>

namespace differences
{

// A scene twice, side by side, with some differences.
class Pair : public GameNode
{
public:
    Pair(stage::Ref<GameContent> content, const std::string& scene, int differenceCount);

    // Frames both pictures from y = `from` to `to`, and draws a line between the pictures.
    void frame(float from, float to);
    void setTop(float y);
    // Moves the pictures' upper edges to `y`, one shortly after the other.
    void slideTo(float y, std::function<void()> then = {});
    static constexpr double SLIDE_TIME = 1.1; // until both pictures have arrived

    // Called when a picture is tapped inside its border, with the index of the thing to find there, if any.
    using Listener = std::function<void(std::optional<int> thingIndex, stage::Point placeOnStage)>;
    void onTap(const Listener& listener);
    void markFound(int thingIndex);

private:
    std::vector<stage::Ref<PictureBoard>> _pictures;
};

} // namespace differences
