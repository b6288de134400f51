/*
 * Draws a bar whose filled part ends at an indicator, with medals along it that gain their colours
 * when the indicator reaches them. The indicator's x is the one measure for everything: show()
 * sets it at once, grow() moves it over time, and after either, fillToIndicator() cuts the bar
 * there and the medals are compared with it. grow() starts from where the indicator stands, so
 * show() should have set the earlier stars before. A medal reached in grow() goes through win(),
 * which sends a light round it first.
 */
#include "app/view/challenge/Gauge.h"

#include "app/AppState.h"
#include "app/model/ChallengeCalendar.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/sound/Sound.h"

using namespace stage;

namespace challenge
{

namespace
{

constexpr Color BORDER_COLOR = 0x91982C;
constexpr double GROW_TIME = 0.5;
constexpr double TWINKLE_TIME = 2; // seconds for one circle round the medal
constexpr float MEDAL_SCALE = 0.75f;
constexpr Color DIM_COLOR = 0x808080; // darkens a medal not yet won, or its grey would shine like silver

// The insets of 12 are half the bar's height, so the round ends keep their shape while the middle
// is stretched.
Ref<SlicedImage> makeBar(const char* pictureName)
{
    return make<SlicedImage>(AppState::get().assets->texture(pictureName), Insets{.left = 12, .right = 12},
                             Gauge::GUAGE_WIDTH, Gauge::GUAGE_HEIGHT);
}

void restoreColors(Image& medal)
{
    medal.clearFilter();
    medal.setTint(WHITE);
}

} // namespace

Gauge::Gauge()
{
    // The three bars lie on one another, the empty one at the bottom. fillToIndicator() picks
    // which of the upper two is seen, and the border covers their edges.
    add(makeBar("guage_back"));
    _bar = add(makeBar("guage_normal"));
    _fullBar = add(makeBar("guage_full"));
    add<Shape>()->rectLine({0, 0, GUAGE_WIDTH, GUAGE_HEIGHT}, {.thickness = 2, .color = BORDER_COLOR},
                           Radii::all(GUAGE_HEIGHT / 2));
    addMedals();
    addIndicator();
    _twinkle = add<Clip>(AppState::get().assets->textures("twinkle_"), 30.f);
    _twinkle->alignPivot();
    _twinkle->stop();
    _twinkle->hide();
}

void Gauge::addMedals()
{
    for (const auto& [prize, requiredShare] : ChallengeCalendar::MEDALS)
    {
        // A share of 0.5 puts the medal at 400. The mark below it is 4 wide, so it starts 2 to the
        // left.
        const float x = std::round(GUAGE_WIDTH * static_cast<float>(requiredShare));
        add<Quad>(4.f, GUAGE_HEIGHT, WHITE, 0.5f)->setPosition(x - 2, 0);
        const auto medal =
            add<Image>(AppState::get().assets->texture(std::string("icon_") + prize + "_small"));
        // Held by the middle of its lower edge, so the medal stands on top of the bar.
        medal->alignPivot(0.5f, 1);
        medal->setScale(MEDAL_SCALE);
        medal->setX(x);
        medal->setFilter(Filter::grey());
        medal->setTint(DIM_COLOR);
        _medals.push_back({static_cast<float>(requiredShare), medal});
    }
}

void Gauge::addIndicator()
{
    // The star and the line hang on one node, so that moving its x moves both. The line is 2 wide
    // and starts at -1 to be centred on that x.
    _indicator = add<Node>();
    const auto star = _indicator->add<Image>(AppState::get().assets->texture("icon_stars_indicator"));
    star->alignPivot(0.5f, 0);
    star->setY(GUAGE_HEIGHT / 2);
    _indicator->add<Quad>(2.f, GUAGE_HEIGHT, 0xFFFF00)->setX(-1);
}

void Gauge::show(int stars, int possibleStars)
{
    // 30 of 150 stars give 800 * 30 / 150 = 160. The lower limit of 1 avoids a division by zero
    // when no stars are possible.
    _indicator->setX(GUAGE_WIDTH * stars / std::max(possibleStars, 1));
    fillToIndicator();
    for (Medal& medal : _medals)
        if (_indicator->x() >= GUAGE_WIDTH * medal.requiredShare)
        {
            // Marked as won without a celebration, so that a later grow() doesn't celebrate it
            // again.
            medal.isWon = true;
            restoreColors(*medal.picture);
        }
}

void Gauge::grow(int stars, int possibleStars)
{
    _indicator->tween(GROW_TIME,
                      {.x = GUAGE_WIDTH * stars / std::max(possibleStars, 1),
                       .onUpdate = [this]
                       {
                           fillToIndicator();
                           // This runs at each step of the growth. Without isWon, a medal once
                           // passed would start its celebration again at every step.
                           for (Medal& medal : _medals)
                               if (!medal.isWon && _indicator->x() >= GUAGE_WIDTH * medal.requiredShare)
                                   win(medal);
                       }});
}

void Gauge::fillToIndicator()
{
    // At the full width of 800 a different picture takes over; below that, the normal bar is cut
    // off at the indicator.
    const bool isFull = _indicator->x() >= GUAGE_WIDTH;
    _fullBar->setVisible(isFull);
    _bar->setVisible(!isFull);
    _bar->setClip(Rect{0, 0, _indicator->x(), GUAGE_HEIGHT});
}

// A light circles the medal; then the medal gets its colours.
void Gauge::win(Medal& medal)
{
    // Set at once and not when the light has finished, because the next step of the growth already
    // checks it.
    medal.isWon = true;
    Stage::get().speaker().play(steps(), AppState::get().assets->sound("magic_star_vibrate"));
    Image& picture = *medal.picture;
    // The whole height, not half of it, so the light circles outside the medal.
    const float radius = picture.height();
    _twinkle->appear();
    _twinkle->play();
    _twinkle->tween(TWINKLE_TIME,
                    {.arc = Arc{.center = picture.bounds().center(), .radius = radius, .to = 2 * PI},
                     .ease = Ease::LINEAR,
                     .then = [this, &picture]
                     {
                         // The colours wait until the circle is closed. The medal then jumps to
                         // 0.75 * 1.4 = 1.05 and springs back to 0.75.
                         _twinkle->stop();
                         _twinkle->hide();
                         restoreColors(picture);
                         picture.setScale(MEDAL_SCALE * 1.4f);
                         picture.tween(0.6, {.scale = MEDAL_SCALE, .ease = Ease::ELASTIC_OUT});
                     }});
}

} // namespace challenge
