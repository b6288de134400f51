/*
 * Runs each level as a chain of states. The figures are shown and faded out, then the player's
 * touch is scored by its distance from the condor, and if there is a symbol it has to be picked
 * from a ring of keys. prepare() clears the previous level, init() starts the timing, and
 * endLevel() raises the result. The input handlers check _state first, so a touch outside its own
 * phase has no effect. Faded figures stay in _figures, because their positions and pictures are
 * still needed to judge the answer.
 */
#include "app/activity/space/dozaderidura/Game.h"

#include "app/kit/PieceGrid.h"
#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"

using namespace stage;

namespace dozaderidura
{

namespace
{

constexpr double REVEAL_TIME = 1;                             // until the figures appear
// Counted from the start of revealFigures(). The figures are fully visible after 1.5 seconds, the
// delay plus a fade of 0.5, so they can be studied for 0.5 seconds in a game and for 2.5 in
// practice.
constexpr double CONCEAL_TIME = 2, PRACTICE_CONCEAL_TIME = 4; // until the figures vanish again
constexpr double RESULT_TIME = 2;

} // namespace

Game::Game(Ref<GameContent> content)
    : BaseGame(std::move(content)), _sightings(Stage::get().random()), _dummyPictures(textures("icon_dummy"))
{
    const int symbolCount = static_cast<int>(textures("icon_fruit").size());
    _symbolKinds = Ring(shuffledKinds(2 * symbolCount, symbolCount, Stage::get().random()));
}

void Game::initViews()
{
    const float height = Stage::get().height(), top = BaseDashBoard::BOARD_HEIGHT;
    // An invisible area as large as the stage takes the aiming touches. It is added before the
    // view, so the keys lie above it.
    add<Quad>(Stage::WIDTH, height, BLACK, 0.f)->onTouch([this](const Touch& touch) { onTouch(touch); });

    const auto view = add<Node>();
    view->setPosition(Stage::WIDTH / 2, top + (height - top) / 2);
    // The top edge of the landscape when it is centred vertically on the stage. Subtracting it
    // turns a stage position into one in the picture: with a stage of 1000 and a picture of 1200
    // it is -100, so stage height 540 is picture height 640. The x is used unchanged, which takes
    // the picture to begin at the stage's left edge.
    const float landscapeY = (height - texture("main_bg")->height()) / 2;
    _spyglass = view->add<Spyglass>(content(), view->position() - Point{0, landscapeY});
    _figures = view->add<Node>();
    _figures->setTouchable(false);
    _crosshair = view->add<Image>(texture("icon_scope"));
    _crosshair->alignPivot();
    _crosshair->setTouchable(false);
    _keys = view->add<Node>();
    addKeys();
}

void Game::addKeys()
{
    constexpr float KEY_RADIUS = 40, RING_RADIUS = 80;
    const auto symbols = textures("icon_fruit");
    for (int i = 0; i < static_cast<int>(symbols.size()); ++i)
    {
        // The last symbol is at the top.
        const float angle = 2 * PI * static_cast<float>(i + 1) / static_cast<float>(symbols.size());
        const auto key = _keys->add<Button>(make<Symbol>(symbols[i], KEY_RADIUS));
        // The angle runs clockwise from the top. With four symbols the first is at a quarter turn,
        // which gives (80, 0), to the right of the middle.
        key->setPosition(RING_RADIUS * std::sin(angle), -RING_RADIUS * std::cos(angle));
        // Keys are told apart by texture name, the same name that selectSymbol() compares with the
        // picture of the hidden symbol.
        key->onTriggered([this, name = symbols[i]->name()] { selectSymbol(name); });
    }
}

Ref<Image> Game::makeNight(const GameNode& game)
{
    const auto night = make<Image>(game.texture("night"));
    night->alignPivot();
    night->setPosition(Stage::WIDTH / 2, Stage::get().height() / 2);
    night->setAlpha(0.9f);
    night->setTouchable(false);
    return night;
}

void Game::prepare(int)
{
    _figures->removeChildren();
    // A null _condor tells init() that nothing has been revealed yet, and a null _symbol tells
    // selectPlace() that there is nothing more to ask. Both must be cleared along with the
    // children.
    _condor = nullptr;
    _symbol = nullptr;
    _spyglass->hide();
    _crosshair->hide();
    _keys->hide();
    _state = State::SHOW;
}

void Game::revealFigures()
{
    play(SoundManager::SHUFFLE);
    _spyglass->open(Sightings::lensRadius(level()));
    const auto places = _sightings.nextPlaces(level());
    // The first place belongs to the condor, the others to the dummies. The symbol needs none: it
    // sits in the middle, which the places leave free.
    _condor = addFigure(make<Image>(texture("icon_condor")), places.front());
    if (Sightings::hasSymbol(level()))
    {
        _symbol = make<Symbol>(textures("icon_fruit")[_symbolKinds.next()], 50.f);
        addFigure(_symbol, {});
    }
    for (std::size_t i = 1; i < places.size(); ++i)
        addFigure(make<Image>(_dummyPictures.next()), places[i]);
}

Ref<Node> Game::addFigure(Ref<Node> figure, Point place)
{
    _figures->add(figure);
    figure->alignPivot();
    figure->setPosition(place);
    figure->setAlpha(0);
    figure->tween(0.5, {.alpha = 1, .delay = REVEAL_TIME});
    return figure;
}

// Called after revealFigures(), it skips the wait and hides the figures at once. Otherwise it
// reveals them itself and hides them after the set time.
void Game::init(int)
{
    if (_condor) // the figures were revealed before the level began
        return conceal();
    revealFigures();
    after(isInstruction() ? PRACTICE_CONCEAL_TIME : CONCEAL_TIME, [this] { conceal(); });
}

void Game::conceal()
{
    constexpr double FADE_TIME = 0.2;
    for (const auto& figure : _figures->children())
        figure->tween(FADE_TIME, {.alpha = 0});
    // The state changes when the fade is over, so the player can't aim while the condor is still
    // visible.
    after(FADE_TIME,
          [this]
          {
              _state = State::SELECT_BIRD;
              _crosshair->setPosition(0, 0);
              _crosshair->setAlpha(0.6f);
              _crosshair->appear(); // it is the player's turn
          });
}

// The crosshair follows the finger. The place where it is lifted counts.
void Game::onTouch(const Touch& touch)
{
    if (_state != State::SELECT_BIRD)
        return;
    // Measured in the coordinates of _figures, so that the place can be compared directly with the
    // condor's position.
    _crosshair->setPosition(touch.in(*_figures));
    _crosshair->setAlpha(1);
    if (touch.ended())
        selectPlace(_crosshair->position());
}

void Game::selectPlace(Point place)
{
    constexpr double LOOK_TIME = 1;
    const Point offset = place - _condor->position();
    // An offset of (18, 24) is a distance of 30 and scores 4. The integer division makes 45 the
    // largest distance that still scores, with 1 point; 46 already gives 0.
    _score = Sightings::scoreFor(static_cast<int>(std::lround(std::hypot(offset.x, offset.y))));
    play(_score > 0 ? SoundManager::CORRECT : SoundManager::WRONG);

    _condor->setAlpha(1);
    const auto digits = make<Text>(std::to_string(_score), TextStyle{.size = 96, .font = "Playtime"});
    if (_score == 0)
        digits->setFilter(Filter::grey());
    _figures->add<RisingMark>(digits, 100.f)->setPosition(place);
    _condor->tween(0.5, {.alpha = 0.5f, .delay = LOOK_TIME});
    _crosshair->tween(0.5, {.alpha = 0.8f, .delay = LOOK_TIME});

    // A miss ends the level even if there is a symbol to ask for. Without a symbol, a hit is
    // enough for success.
    if (!_symbol || _score == 0)
        return endLevel(_score > 0);
    // Set at once, so that a second touch can't replace the score while the ring is still on its
    // way. The keys come when the condor and crosshair have finished fading, after 1.5 seconds.
    _state = State::SELECT_SYMBOL;
    after(LOOK_TIME + 0.5,
          [this]
          {
              _keys->show();
              _keys->setAlpha(0);
              _keys->setRotation(-PI);
              _keys->tween(0.5, {.alpha = 1, .rotation = 0});
          });
}

void Game::selectSymbol(const std::string& name)
{
    // Ignores further keys while the ring fades out after the first choice.
    if (_state != State::SELECT_SYMBOL)
        return;
    const bool isRight = name == _symbol->pictureName();
    play(isRight ? SoundManager::CORRECT : SoundManager::WRONG);
    // A wrong choice also brings the symbol back into view, but it stays a black silhouette.
    if (isRight)
        _symbol->showColors();
    _symbol->setRotation(-PI);
    _symbol->tween(0.5, {.alpha = 1, .rotation = 0});
    _keys->tween(0.5, {.alpha = 0, .then = [this] { _keys->hide(); }});
    _condor->tween(0.5, {.alpha = 1});
    _crosshair->tween(0.5, {.alpha = 1});
    endLevel(isRight);
}

void Game::endLevel(bool isRight)
{
    // Blocks input until prepare() starts the next level. The touch's score is sent even when the
    // symbol was wrong, so the receiver has to look at the result before using it.
    _state = State::WAIT;
    raiseAfter(RESULT_TIME, LEVEL_COMPLETE, {{"result", isRight ? SUCCESS : FAIL}, {"score", _score}});
}

} // namespace dozaderidura
