#pragma once

#include "stage/display/Node.h"

#include <string>

namespace menu
{

// A scene from a game, by which the home screens show it; until there is one, the house bird keeps its place.
class GamePicture : public stage::Node
{
public:
    static constexpr float WIDTH = 240;
    static constexpr float HEIGHT = 135;

    explicit GamePicture(const std::string& no);

    void setTint(stage::Color tint);
};

} // namespace menu
