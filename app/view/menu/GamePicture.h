#pragma once

#include "stage/display/Node.h"
#include "stage/time/Steps.h"

#include <string>

namespace menu
{

// A scene from a game, which stands for the game on the home screens. Until it is loaded, a bird is shown.
class GamePicture : public stage::Node
{
public:
    static constexpr float WIDTH = 240;
    static constexpr float HEIGHT = 135;

    explicit GamePicture(const std::string& gameNumber);

    void setTint(stage::Color tint);

private:
    bool showScene(); // returns false while the scene isn't loaded
    void showBird();

    const std::string _sceneName;
    stage::Color _tint = stage::WHITE;
    stage::Steps::Handle _loadingCheck;
};

} // namespace menu
