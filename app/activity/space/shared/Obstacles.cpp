/*
 * Looks up outlines by picture name, to measure a thing or to give it a solid body made of its
 * convex parts.
 */
#include "app/activity/space/shared/Obstacles.h"

#include "stage/base/Log.h"

#include <algorithm>

using namespace stage;

namespace space
{

const Obstacles::Outline& Obstacles::outlineOf(const std::string& name) const
{
    // Static, because the function returns a reference that must outlive the call. With an unknown
    // name, createBody() still returns a body, but one without polygons.
    static const Outline NO_OUTLINE;
    const auto outline = _outlines.find(name);
    if (outline != _outlines.end())
        return outline->second;
    logLine("Error: Body with name '" + name + "' does not exist");
    return NO_OUTLINE;
}

Size Obstacles::sizeOf(const std::string& name) const
{
    Size size;
    for (const std::vector<Point>& part : outlineOf(name))
        for (const Point corner : part)
            size = {std::max(size.width, corner.x), std::max(size.height, corner.y)};
    return size;
}

Ref<Body> Obstacles::createBody(const std::string& name, World& world, Point place) const
{
    const auto body = world.add(Body::Kind::STATIC, place);
    for (const std::vector<Point>& part : outlineOf(name))
        body->addPolygon(part);
    return body;
}

} // namespace space
