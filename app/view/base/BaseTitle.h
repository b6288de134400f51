#pragma once

#include "app/view/base/BaseScreen.h"
#include "stage/display/Node.h"

#include <optional>

// The first page of an activity: its name under a still of the game, the player's best score and progress,
// and the buttons Instructions ("submit") and Play ("cancel").
class BaseTitle : public BaseScreen
{
public:
    using BaseScreen::BaseScreen;

    // The page has arrived; a still that moves may start now.
    virtual void onTitleScreenReveal() {}

protected:
    void initView() override;
    void initUI() override;

    // Draws the still into `_screenshot`. Whatever its size, it is made to stand on the line y = H / 4, in
    // the room above the name. What is as wide as the screen (sky, wood, sea) goes into `_scenery` behind it.
    // That shows down to the name's lower edge, under its shade.
    virtual void initScreenShot() {}
    // The play screen's ground as scenery: as it lies there, or with its picture's upper edge at a height.
    void addGround(std::optional<float> top = {});

    stage::Ref<stage::Node> _scenery, _screenshot;

private:
    void fitScreenShot();
    void initHighScore(stage::Rect area, double best);
    void initProgress(stage::Rect area, const std::vector<double>& scores);
};
