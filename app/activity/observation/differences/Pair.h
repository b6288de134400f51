#pragma once

#include "app/activity/observation/differences/PictureBoard.h"

#include <functional>

namespace differences
{

// A scene twice, side by side, with so many differences.
class Pair : public GameNode
{
public:
    Pair(stage::Ref<GameContent> content, const std::string& scene, int differenceCount);

    // Shows them as two prints with a line between them, from one height of the pictures to another.
    void frame(float from, float to);
    // Where both pictures stand.
    void setTop(float y);
    // They move there, one shortly after the other.
    void slideTo(float y, std::function<void()> then = {});
    static constexpr double SLIDE_TIME = 1.1; // of both

    // The player's finger was lifted there, in one of the pictures; `thing` is the difference that it hit.
    // The line and the borders hear a finger too, or it would mean the picture beside them.
    using Listener = std::function<void(std::optional<int> thing, stage::Point onStage)>;
    void onTap(const Listener& listener);
    void markFound(int thing);

private:
    std::vector<stage::Ref<PictureBoard>> _pictures;
};

} // namespace differences
