#pragma once

#include "app/view/base/BaseScreen.h"

// A countdown before a level: 3, 2, 1 and 0, a second each, then "countdown_finish". No game shows it yet.
class BaseLevelIn : public BaseScreen
{
public:
    static constexpr const char* COUNTDOWN_FINISH = "countdown_finish";

    using BaseScreen::BaseScreen;
    void play();
    using GameNode::play; // for sounds

protected:
    void initView() override;

private:
    void show(int countdown);

    stage::Ref<stage::Text> _number;
    stage::Steps::Handle _numberTimer;
};
