#pragma once

#include "app/view/base/BaseScreen.h"

// The page between two levels: what has been achieved, and a key for the next one ("submit").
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
