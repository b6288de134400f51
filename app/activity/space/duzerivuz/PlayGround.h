#pragma once

#include "app/activity/space/duzerivuz/Saucer.h"
#include "stage/controls/Button.h"

#include <functional>

namespace duzerivuz
{

// A saucer, and three that circle round it until one of them is touched. Positioned by its centre.
class PlayGround : public GameNode
{
public:
    using Listener = std::function<void(bool isRight)>;
    PlayGround(stage::Ref<GameContent> content, Listener onChosen);

    // The matching saucer is never the same one twice in a row.
    void layOut(const Puzzle& puzzle, bool isSpinning);

private:
    struct Satellite
    {
        stage::Ref<stage::Button> key;
        stage::Ref<Saucer> saucer;
        float angle; // on the orbit
    };
    void addSatellite(float angle);
    void choose(Saucer& saucer);
    void advance(float seconds);

    Listener _onChosen;
    stage::Ref<Saucer> _modelSaucer;
    std::vector<Satellite> _satellites; // the first one has the same pattern as the model
    bool _isOrbiting = false;
    bool _isSpinning = false;
    float _patternAngle = 0;
};

} // namespace duzerivuz
