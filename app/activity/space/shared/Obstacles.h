#pragma once

#include "stage/physics/World.h"

#include <map>
#include <string>
#include <vector>

namespace space
{

// The outlines of things that stand in the way, by the names of their pictures.
class Obstacles
{
public:
    // Convex parts, in the picture's own coordinates. Together they are as wide and as high as the picture.
    using Outline = std::vector<std::vector<stage::Point>>;

    explicit Obstacles(std::map<std::string, Outline> outlines) : _outlines(std::move(outlines)) {}

    stage::Size sizeOf(const std::string& name) const;
    // Adds an immovable body to the world. `place` is its picture's upper left corner.
    stage::Ref<stage::Body> createBody(const std::string& name, stage::World& world,
                                       stage::Point place) const;

private:
    const Outline& outlineOf(const std::string& name) const;

    std::map<std::string, Outline> _outlines;
};

} // namespace space
