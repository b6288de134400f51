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

    // Called when the page has come in. Start what moves on it here.
    virtual void onTitleScreenReveal() {}

protected:
    void initView() override;
    void initUI() override;

    // Draws the still into `_screenshot`. A still that doesn't fit above the name is scaled down to stand
    // on the line y = height / 4. What is as wide as the screen (sky, wood, sea) goes into `_scenery`, which
    // also shows through the dark band behind the name.
    virtual void initScreenShot() {}
    // Adds the play screen's background as scenery: at the same place, or with its upper edge at `top`.
    void addBackground(std::optional<float> top = {});

    stage::Ref<stage::Node> _scenery, _screenshot;

private:
    void fitScreenShot();
    void initHighScore(stage::Rect area, double best);
    void initProgress(stage::Rect area, const std::vector<double>& scores);
};
