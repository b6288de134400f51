#pragma once

#include "app/activity/attention/rarozuzi/Bunny.h"
#include "app/activity/attention/rarozuzi/Row.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace rarozuzi
{

// The bunny on its row of pillars, and the two keys that make it hop: onto the next pillar, or over that one.
// It reports points and gained time, and a level's end whenever the bunny was lost and is back.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    // Leaves only the key for that hop, or none for 0.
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
    void moveOn();

    stage::Ref<Row> _row;
    stage::Ref<Bunny> _bunny;
    stage::Ref<stage::Button> _shortHop, _longHop;
    bool _isStanding = true; // else no key does anything
};

} // namespace rarozuzi
