#pragma once

#include "app/activity/attention/rarozuzi/Bunny.h"
#include "app/activity/attention/rarozuzi/Row.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace rarozuzi
{

// The bunny on its row of pillars, and the two keys that make it hop, by one tile or by two.
// The game reports points and gained time, and the end of a level whenever the bunny falls or burns.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    // Shows only the key for a hop of `tiles`, or none for 0.
    void offerHop(int tiles);

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;
    bool isLanding() const override { return !_isStanding; }

private:
    stage::Ref<stage::Button> addKey(const char* picture, int tiles);
    void hop(int tiles);
    void land(Track::Tile tile);
    void bringBunnyBack();

    stage::Ref<Row> _row;
    stage::Ref<Bunny> _bunny;
    stage::Ref<stage::Button> _shortHopKey, _longHopKey;
    bool _isStanding = true; // the keys work only while the bunny stands
};

} // namespace rarozuzi
