#pragma once

#include "app/activity/attention/shared/MovingGame.h"
#include "app/activity/attention/vizazirizuv/Banks.h"
#include "app/activity/attention/vizazirizuv/River.h"
#include "stage/display/Image.h"

namespace vizazirizuv
{

// A boat on its river; a tap sends it to the other lane. The game reports tiles passed, new levels and
// crashes. New levels make the river faster. After a crash the boat comes back by itself.
class Game : public attention::MovingGame
{
public:
    using MovingGame::MovingGame;

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;

private:
    stage::Ref<stage::Node> addBoat(const stage::Ref<stage::Texture>& picture);
    void addHull(stage::Node& boat, const stage::Ref<stage::Texture>& picture, float heading);
    void addHero();
    void step() override;
    void show(float stepProgress) override;
    void crash();
    void explode(stage::Point place);
    void slideInHero();

    std::unique_ptr<River> _river;
    stage::Ref<Banks> _banks;
    stage::Ref<stage::Node> _traffic;            // the other boats
    std::vector<stage::Ref<stage::Node>> _boats; // two of each kind
    stage::Ref<stage::Node> _hero;
};

} // namespace vizazirizuv
