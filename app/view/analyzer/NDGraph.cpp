/*
 * Shows where a BPI stands on the hill. WorldStanding turns the BPI into a z value, which places
 * the mark and the kestrel's goal, and into the percentage for the text. An update can be
 * repeated: it clears the old marks, reseats the kestrel and replaces the text. The text is placed
 * last because its position depends on its own width and on where the kestrel lands.
 */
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

constexpr float PADDING = 10, KESTREL_SIZE = 54; // a larger kestrel wouldn't fit above the hill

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
    constexpr double MEAN_BPI = 50, FLIGHT_TIME = 0.9;
    const score::WorldStanding worldStanding({}, MEAN_BPI);
    const double z = worldStanding.z(bpi);
    _hill->clearMarks();
    _hill->mark(z, POOR_COLOR, 4);
    // Each flight starts from -MAX_Z, not from where the previous one ended.
    _hill->seat(*_kestrel, -score::WorldStanding::MAX_Z);
    _hill->guide(*_kestrel, z, FLIGHT_TIME);

    const Text::Run numberStyle{.color = colors::TITLE, .size = 28};
    _txtRank->setText("My BPI ");
    _txtRank->append(numberText(roundHalfUp(bpi)), numberStyle);
    _txtRank->append(" is in the top ");
    _txtRank->append(worldStanding.topPercentageText(bpi) + ".", numberStyle);
    // The text stands in the middle, or on the side away from the kestrel if that would cover it.
    const float rightX = _width - _txtRank->width() - PADDING;
    const Point kestrelFeet = _hill->pointAt(z);
    float x = _width / 2 - _txtRank->width() / 2;
    // The kestrel reaches KESTREL_SIZE above its feet. With a text 30 high, the text gives way if
    // the feet are above y 94 (10 + 30 + 54): to the right edge if they are in the left half,
    // otherwise to the left edge.
    if (kestrelFeet.y - KESTREL_SIZE < PADDING + _txtRank->height())
        x = kestrelFeet.x < _width / 2 ? rightX : PADDING;
    _txtRank->setPosition(x, PADDING);
}

} // namespace analyzer
