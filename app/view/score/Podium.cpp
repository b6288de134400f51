/*
 * Shows the three best scores as metal blocks with medals, and plays the change when a new score
 * gets among them. award() first hands the scores below the new one down by a place, then lets the
 * block that was won sink and rise again. A block whose score is 0 or less counts as empty: its
 * metal is sunk and its medal hidden. Metal and numbers move behind clipped areas, so they seem to
 * slide out of the ground. The steps are tied together by shared durations: sink 0.3 seconds, rise
 * 0.5, medal drop 0.3.
 */
#include "app/view/score/Podium.h"

#include "app/AppState.h"
#include "app/model/Numbers.h"
#include "app/view/base/Colors.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <cmath>

using namespace stage;

namespace score
{

namespace
{

constexpr float WIDTH = 150, SCORE_HEIGHT = 60, CORNER_RADIUS = 10;
constexpr float MEDAL_SCALE = 0.8f; // keeps the medals below the heading
constexpr double STEP_TIME = 0.3, RISE_TIME = 0.5, DROP_TIME = 0.3;

struct Place
{
    float x; // of its middle
    const char* medalPictureName;
    float height;
    Color color, footColor;
};
// In order of rank, which is also the index of the blocks: gold in the middle, silver on the
// right, bronze on the left.
constexpr Place PLACES[] = {{0, "icon_gold_small", 80, 0xF7C33A, 0xB06F06},
                            {WIDTH, "icon_silver_small", 70, 0xB3BEC8, 0x66737F},
                            {-WIDTH, "icon_bronze_small", 60, 0xD98A57, 0x9A5226}};

Ref<Texture> sharedTexture(const char* name)
{
    return AppState::get().assets->texture(name);
}

} // namespace

// One place: a recess in the ground, the metal that rises out of it, and the medal on top.
class Podium::Block : public Node
{
public:
    Block(const Place& place, double score) : _place(place)
    {
        setX(place.x);
        addRecess();
        _metalArea = add<Node>();
        // The clip ends at the ground, y = 0, so metal that is moved down vanishes there.
        _metalArea->setClip(Rect{-WIDTH / 2, -place.height, WIDTH, place.height});
        addMetal();
        _numbers = add<Node>();
        _numbers->setClip(Rect{-WIDTH / 2, -SCORE_HEIGHT, WIDTH, SCORE_HEIGHT});
        _medal = add<Image>(sharedTexture(place.medalPictureName));
        _medal->alignPivot(0.5f, 1);
        _medal->setScale(MEDAL_SCALE);
        _medal->setPosition(0, 3 - place.height);

        _score = score;
        _number = addNumber(score);
        if (score <= 0)
        {
            _metal->setY(sunkY());
            _medal->hide();
        }
    }

    double score() const { return _score; }

    // Replaces the block's score by the one that was a place higher.
    void takeOver(double score)
    {
        // Also covers an empty place below another empty one, where both scores are 0.
        if (score == _score)
            return;
        const bool wasEmpty = _score <= 0;
        _score = score;
        // The metal is still sunk here, so the block has to come up; rise() replaces the number
        // itself.
        if (wasEmpty)
            return rise();
        // The old number slides from -30 to 30, just out of the clip, while the new one follows
        // from -90. The callback holds the old text itself, because _number already means the new
        // one when it runs.
        _number->tween(STEP_TIME,
                       {.y = SCORE_HEIGHT / 2, .then = [&gone = *_number] { gone.removeFromParent(); }});
        _number = addNumber(score);
        _number->setY(-1.5f * SCORE_HEIGHT);
        _number->tween(STEP_TIME, {.y = -SCORE_HEIGHT / 2});
    }

    // The block goes down and comes up again with a score that has just been won.
    void win(double score)
    {
        // Set before the animation, because rise() reads it when the block has gone down.
        _score = score;
        _medal->tween(STEP_TIME, {.dy = -30, .alpha = 0});
        _number->tween(STEP_TIME, {.alpha = 0});
        _metal->tween(STEP_TIME, {.y = sunkY(), .ease = Ease::QUAD_IN});
        after(STEP_TIME, [this] { rise(); });
    }

    // Seconds from rise() until the medal has landed.
    static constexpr double LANDING_TIME = RISE_TIME + DROP_TIME;

private:
    // For gold this is 88. The shadow's upper edge moves from -84 to 4, which is below the clip's
    // edge.
    float sunkY() const { return _place.height + 8; } // low enough to hide the medal's shadow, too

    void addRecess()
    {
        const auto recess = add<Shape>();
        const float left = -WIDTH / 2 + 1, top = -_place.height;
        const Radii corners = {.topLeft = CORNER_RADIUS, .topRight = CORNER_RADIUS};
        recess->rect({left, top, WIDTH - 2, _place.height}, {.color = SHADE, .alpha = 0.3f}, corners);
        recess->rect({left, top, WIDTH - 2, 12}, {.color = BLACK, .alpha = 0.35f, .toAlpha = 0}, corners);
        recess->line({WIDTH / 2 - 0.5f, top + CORNER_RADIUS}, {WIDTH / 2 - 0.5f, 0},
                     {.color = LIGHT, .alpha = 0.2f});
    }

    void addMetal()
    {
        _metal = _metalArea->add<Node>();
        const auto plate = _metal->add<Shape>();
        const Radii corners = {.topLeft = CORNER_RADIUS, .topRight = CORNER_RADIUS};
        const float left = -WIDTH / 2 + 1, top = -_place.height;
        plate->rect({left, top, WIDTH - 2, _place.height},
                    {.color = _place.color, .toColor = _place.footColor}, corners);
        // Reaches 9 below the ground, so that the clip cuts off the lower edge and the outline
        // stays open at the foot.
        plate->rectLine({left + 1, top + 1, WIDTH - 4, _place.height + 8},
                        {.thickness = 2, .color = LIGHT, .alpha = 0.45f}, corners);
        plate->ellipse({-20, top - 4, 40, 8}, {.color = BLACK, .alpha = 0.3f}); // the medal's shadow
    }

    Ref<Text> addNumber(double score)
    {
        const bool hasScore = score > 0;
        const auto number = _numbers->add<Text>(groupedText(score, Stage::get().language()),
                                                TextStyle{.size = 36,
                                                          .color = hasScore ? WHITE : 0xCFD6B4,
                                                          .width = WIDTH - 8,
                                                          .height = SCORE_HEIGHT,
                                                          .align = Align::CENTER,
                                                          .alignY = AlignY::MIDDLE,
                                                          .hasShadow = hasScore,
                                                          .shrinksToFit = true});
        number->alignPivot();
        number->setPosition(0, -SCORE_HEIGHT / 2);
        number->setAlpha(hasScore ? 1 : 0.4f);
        return number;
    }

    void rise()
    {
        _metal->tween(RISE_TIME, {.y = 0, .ease = Ease::CUBIC_OUT});
        // The old number may have been faded out by win(), or have the pale look of an empty
        // place, so a new one is made.
        _number->removeFromParent();
        _number = addNumber(_score);
        // Counts up while the metal rises: a score of 1200 shows 600 at half the progress.
        steps().animate(
            RISE_TIME,
            [this](float progress)
            { _number->setText(groupedText(std::round(_score * progress), Stage::get().language())); });

        const float medalY = 3 - _place.height;
        _medal->show();
        // Ends what win() may have left running on the medal, which would work against the values
        // set next.
        _medal->stopTweens();
        _medal->setAlpha(0);
        _medal->setY(medalY - 90);
        _medal->timeline()
            .wait(RISE_TIME)
            .move(*_medal, DROP_TIME, {.y = medalY, .alpha = 1, .ease = Ease::CUBIC_IN})
            .call([this] { _medal->setScale(1.2f * MEDAL_SCALE, 0.75f * MEDAL_SCALE); })
            .move(*_medal, 0.5, {.scale = MEDAL_SCALE, .ease = Ease::ELASTIC_OUT});
        after(LANDING_TIME, [this] { glint(); });
    }

    // Lets a light run over the metal.
    void glint()
    {
        constexpr float LEAN = 26, LIGHT_WIDTH = 24;
        const auto light = _metalArea->add<Shape>();
        const float top = 2 - _place.height;
        light->polygon({{LEAN, top}, {LEAN + LIGHT_WIDTH, top}, {LIGHT_WIDTH, 0}, {0, 0}},
                       {.color = LIGHT, .alpha = 0.4f});
        // The light is 50 wide and starts at -125, so its right edge touches the left edge of the
        // block; at 75 it has left on the other side. It hangs in the clipped area, so it doesn't
        // show beside the block.
        light->setX(-WIDTH / 2 - LEAN - LIGHT_WIDTH);
        light->tween(0.6, {.x = WIDTH / 2, .ease = Ease::LINEAR, .then = [&light = *light] {
                               light.removeFromParent();
                           }});
    }

    // Refers to an entry of PLACES, which lasts as long as the program.
    const Place& _place;
    double _score = 0;
    Ref<Node> _metalArea, _metal, _numbers;
    Ref<Image> _medal;
    Ref<Text> _number;
};

Podium::Podium(const std::vector<double>& scores)
{
    setTouchable(false);
    for (std::size_t place = 0; place < _blocks.size(); ++place)
        _blocks[place] = add<Block>(PLACES[place], place < scores.size() ? scores[place] : 0);
}

void Podium::award(double score, int place)
{
    // `place` counts from 0 and must not be negative; a score below the third place changes
    // nothing.
    if (place >= static_cast<int>(_blocks.size()))
        return;
    // Starts at the last place, so that a score is read before it is replaced. With 900, 700, 500
    // and a new 800 at place 1, the third block takes over 700, then the second wins 800; 500
    // drops out.
    for (int i = static_cast<int>(_blocks.size()) - 1; i > place; --i)
        _blocks[i]->takeOver(_blocks[i - 1]->score());
    _blocks[place]->win(score);
    if (place > 0)
        return;

    // Four stars rise around the gold medal, as far as the heading.
    constexpr double STAY_TIME = 1;
    const float top = -PLACES[0].height;
    for (const Point& offset : {Point{-116, -38}, {-78, -24}, {76, -30}, {110, -16}})
    {
        const auto star = add<Image>(sharedTexture("icon_stars_indicator"));
        star->alignPivot();
        // The stars start close together behind one another's final places, at a quarter of their
        // distance: -116 begins at -29.
        star->setPosition(offset.x / 4, top);
        star->setScale(0);
        const float scale = std::abs(offset.x) < 100 ? 0.9f : 0.6f;
        // Waits 0.3 + 0.8 seconds, the time win() needs until the medal has landed.
        star->timeline()
            .wait(STEP_TIME + Block::LANDING_TIME)
            .move(*star, 0.5,
                  {.x = offset.x,
                   .y = top + offset.y,
                   .scale = scale,
                   .spin = offset.x / 200,
                   .ease = Ease::CUBIC_OUT})
            .wait(STAY_TIME)
            .move(*star, 0.4, {.alpha = 0, .scale = 0, .then = [&star = *star] { star.removeFromParent(); }});
    }
}

} // namespace score
