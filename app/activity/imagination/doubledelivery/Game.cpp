/*
 * Runs a level for two riders. prepare() loads the town into Streets, lays out fresh signs and
 * rebuilds the playground from that state. GO starts runProgramFrom(), which reads one sign, moves
 * the riders in Streets at once, lets the pictures follow, and schedules itself for the next sign.
 * After the last sign it reports whether both riders are parked; Retry reports a failure straight
 * away. The pictures in _riders and _bumpers are matched with those in Streets by index, so their
 * order must stay the same.
 */
#include "app/activity/imagination/doubledelivery/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/Sheet.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace doubledelivery
{

void Game::initViews()
{
    constexpr float MARGIN = 20;
    const float top = BaseDashBoard::BOARD_HEIGHT, height = Stage::get().height() - top;
    _carPictures = Ring(textures("car_"));
    _program = add<Program>(content());
    _program->setPosition(MARGIN, top + (height - _program->height()) / 2);
    _program->on(Program::PLAY,
                 [this](const Event&)
                 {
                     _help->removeChildren();
                     runProgramFrom(0);
                 });
    _program->on(Program::REPLAY, [this](const Event&) { report(LEVEL_COMPLETE, false); });
    _playground = add<Node>();
    _playground->setPosition((_program->bounds().right() + Stage::WIDTH) / 2, top + height / 2);
    _help = add<Node>();
}

void Game::prepare(int level)
{
    const LevelData data = document().level(level);
    // Replaces the town as a whole, so no ridden step or counted hit of an earlier attempt
    // remains. It has to come before layStreets(), which reads it.
    _streets.emplace(data.json);
    _program->init(data["instructions"].integer());
    layStreets();
    _help->removeChildren();
    if (data.has("help"))
        showHelp(data["help"].text());
}

void Game::layStreets()
{
    constexpr float STALLS_DISTANCE = 66;
    const GridSize size = _streets->size();
    const float width = TILE_SIZE * static_cast<float>(size.cols),
                height = TILE_SIZE * static_cast<float>(size.rows);
    const auto put = [this](const Ref<Texture>& picture, Cell cell)
    {
        const auto image = _playground->add<Image>(picture);
        image->alignPivot();
        image->setPosition(Rider::middleOf(cell));
    };
    _playground->removeChildren();
    // With the pivot in the middle of the town, the playground stays centred on the point set in
    // initViews(), whatever the size of the level.
    _playground->setPivot(width / 2, height / 2);
    for (const bool isLeft : {true, false})
    {
        const auto stalls = _playground->add<Image>(texture(isLeft ? "stalls_left" : "stalls_right"));
        stalls->alignPivot();
        stalls->setPosition(isLeft ? -STALLS_DISTANCE : width + STALLS_DISTANCE, height / 2);
    }
    _playground->add<Sheet>(width, height, Fill{.color = 0xFFFBE8});
    _playground->add<TiledImage>(texture("tile_road"), width, height);
    // Row 0 is the row of cars. A car is drawn in just those columns that Streets closes to the
    // riders.
    for (int col = 0; col < size.cols; ++col)
    {
        const bool isParkingSpace = _streets->isParkingSpace({col, 0});
        put(texture(isParkingSpace ? "tile_empty" : "tile_occupied"), {col, 0});
        if (!isParkingSpace)
            put(_carPictures.next(), {col, 0});
    }
    _riders.clear();
    for (const Streets::Rider& rider : _streets->riders())
    {
        // The size is read before the push, so the first rider gets number 0 + 1 and the second 1
        // + 1.
        _riders.push_back(_playground->add<Rider>(content(), static_cast<int>(_riders.size()) + 1));
        _riders.back()->putAt(rider);
    }
    _bumpers.clear();
    for (const Streets::Bumper& bumper : _streets->bumpers())
        _bumpers.push_back(_playground->add<Bumper>(*content(), bumper));
}

// Shows `words` across the board until the player taps OK or starts the riders.
void Game::showHelp(const std::string& words)
{
    constexpr float HEIGHT = 100, KEY_WIDTH = 100, KEY_HEIGHT = 72, MARGIN = 20;
    _help->setPosition(0, (Stage::get().height() - HEIGHT) / 2);
    _help->add<Quad>(Stage::WIDTH, HEIGHT, SHADE, 0.85f);
    _help->add<Text>(words,
                     TextStyle{.size = 36,
                               .width = Stage::WIDTH,
                               .height = HEIGHT,
                               .align = Align::CENTER,
                               .alignY = AlignY::MIDDLE});
    const auto key = _help->add<Button>(KEY_WIDTH, KEY_HEIGHT, colors::MAIN_KEY);
    key->setCaption("OK", {.size = 36});
    key->setPosition(Stage::WIDTH - MARGIN - KEY_WIDTH, (HEIGHT - KEY_HEIGHT) / 2);
    key->onTriggered([this] { _help->removeChildren(); });
}

void Game::runProgramFrom(int signIndex)
{
    constexpr double STEP_TIME = 1, HIT_DELAY = 0.15;
    // The steps are chained by timers, so the game may end between two of them. The chain then
    // stops here, without another move or report.
    if (isOver())
        return;
    if (_streets->move(_program->readSign(signIndex)))
        play(SoundManager::SHUFFLE);
    // A rider that was blocked is included: its place is unchanged, which makes rideTo() show a
    // bump in the new direction.
    for (std::size_t i = 0; i < _riders.size(); ++i)
        _riders[i]->rideTo(_streets->riders()[i], STEP_TIME);
    // Streets has already counted the hits. The numbers wait 0.15 s, the time rideTo() takes to
    // push a blocked rider forward, so they change at the moment of impact.
    after(HIT_DELAY,
          [this]
          {
              for (std::size_t i = 0; i < _bumpers.size(); ++i)
                  _bumpers[i]->setHitsLeft(_streets->bumpers()[i].hitsLeft);
          });
    // The result is final as soon as the last sign has been carried out; only the report waits for
    // the ride to end. A program needs at least one sign, since sign 0 is read before the count is
    // compared.
    if (signIndex + 1 == _program->signCount())
        reportAfter(STEP_TIME, LEVEL_COMPLETE, _streets->areRidersParked());
    else
        after(STEP_TIME, [this, signIndex] { runProgramFrom(signIndex + 1); });
}

} // namespace doubledelivery
