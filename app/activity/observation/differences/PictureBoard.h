#pragma once

#include "app/activity/observation/differences/Puzzle.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

#include <optional>

namespace differences
{

// One of the two pictures of a Pair.
class PictureBoard : public GameNode
{
public:
    static constexpr float WIDTH = 640, HEIGHT = 720;

    PictureBoard(stage::Ref<GameContent> content, const std::string& scene,
                 const std::vector<ScenePart>& parts, std::vector<int> differences);

    // Frames the part of the picture from y = `from` to `to`, and hides the rest.
    void frame(float from, float to);
    // Returns whether `place`, in this node's coordinates, lies within the border.
    bool shows(stage::Point place) const { return _visiblePart.contains(place); }
    // The index of the thing to find at `place`, if any. Of several, the one whose middle is nearest.
    std::optional<int> differenceAt(stage::Point place) const;
    // Draws a ring around the thing, and counts it as found.
    void markFound(int thingIndex);

private:
    stage::Ref<stage::Node> _scene;
    stage::Rect _visiblePart;
    std::vector<stage::Ref<stage::Image>> _things;
    std::vector<int> _differences; // indices of the things still to be found
};

} // namespace differences
