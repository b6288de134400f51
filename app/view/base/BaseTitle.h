#pragma once

#include "app/view/base/BaseScreen.h"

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

    // Draws the still, which stands on the line y = H / 4. What goes into `_screenshot` lies under the page's
    // light and shade, what is added to the page itself above them.
    virtual void initScreenShot() {}

    stage::Ref<stage::Node> _screenshot;

private:
    void initHighScore(stage::Rect area, double best);
    void initProgress(stage::Rect area, const std::vector<double>& scores);
};
