#pragma once

#include "app/activity/space/shared/Valley.h"
#include "app/view/base/BaseGame.h"

namespace physicstest
{

extern const space::Obstacles OBSTACLES;

// A valley with a floor, to draw lines in. The piggy's home lies at a random height.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;

private:
    void addBoulders();
    void addKey(const std::string& caption, float x, std::function<void()> action);

    stage::Ref<stage::Node> _map;
    stage::Ref<space::Valley> _valley;
    bool _canDraw = false; // true from the deal until the piggy rolls
};

} // namespace physicstest
