/*
 * Runs a puzzle in which the player picks a piece from the panel, lays it on the meadow and sends
 * the dog off. layOut() builds the level from _data and is used again after a loss. Touches on the
 * meadow go through onTapped(), which takes from the selected stock and notes the piece in
 * _history, from which onCancel() gives it back. The playground walks the dog by itself and
 * reports the end to onEnd().
 */
#include "app/activity/thinking/vadidadu/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

#include <algorithm>

using namespace stage;

namespace vadidadu
{

namespace
{

constexpr float DASHBOARD_HEIGHT = BaseDashBoard::BOARD_HEIGHT;
constexpr float HELP_HEIGHT = 100;

} // namespace

void Game::initViews()
{
    constexpr float KEY_X = 1186;
    // The middle of the space below the dashboard, around which the two keys are placed.
    const float height = Stage::get().height(), middleY = DASHBOARD_HEIGHT + (height - DASHBOARD_HEIGHT) / 2;
    // The playground asks this function before each step, so the dog halts once the game is over.
    _playground = add<PlayGround>(content(), [this] { return !isOver(); });
    _playground->onTapped([this](Cell cell) { onTapped(cell); });
    _playground->onEnd([this](bool isHome) { onEnd(isHome); });

    const auto addKey = [&](const char* icon, float y, void (Game::*onPress)())
    {
        const auto key = add<Button>(texture(icon));
        key->setPosition(KEY_X - key->width() / 2, y);
        key->onTriggered([this, onPress] { (this->*onPress)(); });
        return key;
    };
    _playKey = addKey("icon_play", middleY - 104, &Game::onPlay);
    _cancel = addKey("icon_cancel", middleY + 16, &Game::onCancel);
    _panel = add<Node>();
    _panel->onTouch(
        [this](const Touch& touch)
        {
            // Catches an attempt to drag a piece onto the meadow. Pieces are laid by touching the
            // piece and then the cell, so a touch that began on the panel and ends outside it
            // brings up the hint.
            const bool isOutside = !_panel->boundsIn(*_panel).contains(touch.in(*_panel));
            if (touch.ended() && isOutside)
                showHint();
        });

    _help = add<Node>();
    _help->setTouchable(false);
    _help->setY(height - HELP_HEIGHT);
    _help->add<Quad>(Stage::WIDTH, HELP_HEIGHT, SHADE, 0.5f);
    _message = _help->add<Text>("",
                                TextStyle{.size = 36,
                                          .width = Stage::WIDTH,
                                          .height = HELP_HEIGHT,
                                          .align = Align::CENTER,
                                          .alignY = AlignY::MIDDLE});
}

void Game::prepare(int level)
{
    // Kept so that layOut() can build the same level again after a loss.
    _data = document().level(level).json;
    layOut();
}

void Game::layOut()
{
    _playground->init(_data);
    // Needs the area of the new grid, so it has to follow init().
    fitPlayGround();
    _playKey->setEnabled(true);
    _help->setVisible(_data.has("help") && !isInstruction());
    _message->setText(_data["help"][1].text());

    _panel->removeChildren();
    _stuffs.clear();
    _history.clear();
    // The old pieces have just left the panel; a selection kept from them would take from a stock
    // that is no longer shown.
    _selected = nullptr;
    const auto& stuffs = _data["stuffs"].items();
    // Centres the column of pieces between the dashboard and the lower edge of the stage.
    float y =
        (DASHBOARD_HEIGHT + Stage::get().height() - Stuff::SIZE * static_cast<float>(stuffs.size())) / 2;
    for (const Json& stuff : stuffs)
    {
        addStuff(Tile::ofCode(stuff[0].integer()), stuff[1].integer(), y);
        y += Stuff::SIZE;
    }
}

// Fits the meadow between panel, keys and help, and keeps the dog's head below the dashboard.
void Game::fitPlayGround()
{
    constexpr float MAX_SCALE = 1.3f, MAX_WIDTH = 900, HEAD_HEIGHT = 60;
    const float height = Stage::get().height() - DASHBOARD_HEIGHT - HELP_HEIGHT;
    const Rect area = _playground->area();
    // The tightest limit wins: an area 1500 wide can't be scaled above 900 / 1500 = 0.6, however
    // low it is.
    _playground->setScale(
        std::min({MAX_SCALE, MAX_WIDTH / area.width, height / (area.height + HEAD_HEIGHT)}));
    // Half a head above the centre, so that the room kept for the head lies above the meadow and
    // not below it.
    _playground->setPivot(area.center().x, area.center().y - HEAD_HEIGHT / 2);
    _playground->setPosition(Stage::WIDTH / 2, DASHBOARD_HEIGHT + height / 2);
}

void Game::addStuff(Tile tile, int quantity, float y)
{
    // A stone has a single picture; arrows and escalators show the first one of their animation.
    const auto picture = texture(tile.kind == Tile::STONE ? "wall_tile" : animationOf(tile) + "01");
    const auto stuff = _panel->add<Stuff>(tile, picture, quantity);
    stuff->setY(y);
    stuff->onTriggered([this, &stuff = *stuff] { select(stuff); });
    _stuffs.push_back(stuff);
}

void Game::select(Stuff& stuff)
{
    play(SoundManager::SELECT);
    // Touching the selected piece again lets go of it.
    _selected = _selected.get() == &stuff ? nullptr : Ref(&stuff);
    for (const auto& other : _stuffs)
        other->setSelected(other == _selected);
}

// Lights up what to touch first: the pieces or, once all are laid, the key that takes them back.
void Game::showHint()
{
    constexpr double GLOW_TIME = 0.6;
    for (const auto& stuff : _stuffs)
        stuff->showHint();
    // While some piece is left, its glow is hint enough.
    if (std::ranges::any_of(_stuffs, [](const auto& stuff) { return stuff->quantity() > 0; }))
        return;
    setChosen(*_cancel, true);
    _cancel->after(GLOW_TIME, [this] { setChosen(*_cancel, false); });
}

void Game::onTapped(Cell cell)
{
    // Pieces may still be laid while the dog walks, but not between the end of a walk and the new
    // layout.
    if (_playground->hasWalkEnded())
        return;
    if (_playground->at(cell).kind != Tile::GROUND)
        return play(SoundManager::WRONG);
    // A used-up piece stays selected, so its quantity has to be tested as well.
    if (!_selected || _selected->quantity() == 0)
        return showHint();
    play(SoundManager::SHUFFLE);
    _playground->lay(_selected->tile(), cell);
    _selected->setQuantity(_selected->quantity() - 1);
    _history.push_back({_selected, cell});
}

void Game::onPlay()
{
    // Stays off until the dog is recalled or the level is laid out anew, so that a walk can't be
    // started twice.
    _playKey->setEnabled(false);
    _playground->sendOff();
}

// After a loss the level begins again; the clock goes on.
void Game::onEnd(bool isHome)
{
    constexpr double LOOK_TIME = 0.5;
    // The time in which the playground fades out the dog, so the result comes when it has
    // vanished.
    const double fadeTime = Walk::secondsOf(Walk::Step::WIN);
    if (isHome)
    {
        raise(STOP_TIMER);
        return raiseAfter(fadeTime, LEVEL_COMPLETE, true);
    }
    raiseAfter(fadeTime, UPDATE_SCORE, false);
    // The level is rebuilt with full stocks and an empty history, half a second after the loss is
    // reported.
    after(fadeTime + LOOK_TIME, [this] { layOut(); });
}

void Game::recallDog()
{
    // After the end of a walk, onEnd() has already arranged what follows, and a reset would get in
    // its way.
    if (!hasStarted() || _playground->hasWalkEnded())
        return;
    _playground->resetDog();
    _playKey->setEnabled(true);
}

void Game::onCancel()
{
    if (_playground->hasWalkEnded())
        return;
    // The dog goes back to its start before the meadow changes under it. With nothing laid, this
    // is all that the key does.
    recallDog();
    if (_history.empty())
        return;
    play(SoundManager::SELECT);
    // Pieces come back in the order in which they were laid: after an arrow and then a stone, the
    // arrow is returned first.
    const auto [stuff, cell] = _history.front();
    _history.erase(_history.begin());
    // Laying plain ground restores the cell and also takes away a stone that stood there.
    _playground->lay({Tile::GROUND}, cell);
    stuff->setQuantity(stuff->quantity() + 1);
}

} // namespace vadidadu
