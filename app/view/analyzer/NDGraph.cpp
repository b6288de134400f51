#include "app/view/analyzer/NDGraph.h"

#include "app/model/Numbers.h"
#include "app/view/analyzer/LevelCard.h"
#include "app/view/score/WorldStanding.h"
#include "stage/data/NumberText.h"

using namespace stage;

namespace analyzer
{

namespace
{

constexpr float PADDING = 10, KESTREL_SIZE = 54; // the bird has little room above the summit

} // namespace

NDGraph::NDGraph(float width, float height)
    : _width(width), _hill(add<score::Hill>(width, height,
                                            score::HillLook{.top = GOOD_COLOR,
                                                            .foot = EXCELLENT_COLOR,
                                                            .line = POOR_COLOR,
                                                            .thickness = 2,
                                                            .sunlight = 0.5f})),
      _kestrel(add<score::Kestrel>(KESTREL_SIZE)), _txtRank(add<Text>("", TextStyle{.hasShadow = true}))
{
    setTouchable(false);
}

void NDGraph::update(double bpi)
{
    constexpr double MEAN = 50, FLIGHT_TIME = 0.9;
    const score::WorldStanding world({}, MEAN);
    const double z = world.z(bpi);
    _hill->clearMarks();
    _hill->mark(z, POOR_COLOR, 4);
    _hill->seat(*_kestrel, -score::WorldStanding::MAX_Z);
    _hill->guide(*_kestrel, z, FLIGHT_TIME);

    const Text::Run numberStyle{.color = colors::TITLE, .size = 28};
    _txtRank->setText("My BPI ");
    _txtRank->append(numberText(roundHalfUp(bpi)), numberStyle);
    _txtRank->append(" is in the top ");
    _txtRank->append(world.topShare(bpi) + ".", numberStyle);
    // The text stands in the middle, or at the left if the kestrel would cover it.
    const float middle = (_width - _txtRank->width()) / 2;
    const Point feet = _hill->pointAt(z);
    const bool isInTheWay = feet.y - KESTREL_SIZE < PADDING + _txtRank->height();
    _txtRank->setPosition(isInTheWay ? PADDING : middle, PADDING);
}

} // namespace analyzer
