#pragma once

#include "app/view/base/BaseScreen.h"

// The page between two levels: it says which level is completed, and its key to the next level raises
// "submit".
class BaseLevelOut : public BaseScreen
{
public:
    BaseLevelOut(stage::Ref<GameContent> content, int completedLevel)
        : BaseScreen(std::move(content)), _completedLevel(completedLevel)
    {
    }

protected:
    void initView() override;

private:
    int _completedLevel;
};
