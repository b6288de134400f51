#pragma once

#include "app/activity/space/shared/Valley.h"
#include "app/kit/Actor.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace zeredodazadarad
{

// A valley with white areas in which the finger draws the way home. Then the piggy has one try.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    static constexpr int NO_LEVELS = 7;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override { _runKey->appear(); }

private:
    stage::Ref<stage::Button> addKey(const std::string& caption, const std::string& icon);
    void run();
    void finish(bool isHome);

    stage::Ref<stage::Node> _canvases, _map;
    stage::Ref<space::Valley> _valley;
    stage::Ref<Actor> _piggy; // shown while it stands; _valley has the one that rolls
    stage::Ref<stage::Button> _runKey, _retryKey;
    float _spin = 0;
};

} // namespace zeredodazadarad
