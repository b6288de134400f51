#include "app/view/base/BaseGame.h"

#include "app/view/base/Notice.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"

#include <algorithm>

using namespace stage;

struct BaseGame::News
{
    double seenAt;
    std::function<void()> tell;
};

namespace
{

constexpr double LONGEST_MOVE = 1; // seconds; a run's end waits for none that takes longer

// Collects the visible pieces on `node`.
template <class Piece> void collect(const Node& node, std::vector<Ref<Node>>& pieces)
{
    for (const Ref<Node>& child : node.children())
        if (child->isVisible())
        {
            if (dynamic_cast<Piece*>(child.get()))
                pieces.push_back(child);
            collect<Piece>(*child, pieces);
        }
}

} // namespace

void BaseGame::create()
{
    setTouchable(false);
    initVariables();
    initViews();
    initControllers();
}

void BaseGame::deal(int level)
{
    Stage::get().cancelTouch(*this);
    steps().clear();
    _news.clear();
    resume(); // from the end of the last run
    setTouchable(false);
    _level = level;
    _hasStarted = _isOver = _bringsPiecesIn = false;
    content()->document.drawVariants(Stage::get().random());
    prepare(level);
}

void BaseGame::arriveIn(double seconds)
{
    _bringsPiecesIn = true;
    _arrival = after(seconds, [] {});
}

void BaseGame::movesFor(double seconds)
{
    tellAfter(seconds, [] {});
}

void BaseGame::start()
{
    if (!hasArrived())
    {
        _opening.cancel();
        _opening = steps().when([this] { return hasArrived(); }, [this] { start(); });
        return;
    }
    setTouchable(true);
    if (!std::exchange(_hasStarted, true))
        init(_level);
    if (isLed())
        Stage::get().touchAnew(*this);
}

void BaseGame::close()
{
    _opening.cancel();
    setTouchable(false);
}

void BaseGame::halt()
{
    const auto patience = std::make_shared<double>(LONGEST_MOVE);
    close();
    _isOver = true;
    after(0, // not from within the touch that may have ended the run
          [this, patience]
          {
              Stage::get().cancelTouch(*this); // nothing stays in the hand
              everyFrame([patience](double elapsed) { *patience -= elapsed; }); // a pause takes none of it
              steps().when([this, patience]
                           { return !isBusy() && !steps().anyArrivesWithin(*patience, LONGEST_MOVE); },
                           [this] { standStill(); });
          });
}

// Stops all but the marks, which rise to their end.
void BaseGame::standStill()
{
    std::vector<Ref<Node>> marks;
    collect<RisingMark>(*this, marks);
    for (const Ref<Node>& mark : marks)
        mark->changeParent(*parent());
    hold();
}

bool BaseGame::showsNotice() const
{
    std::vector<Ref<Node>> notices;
    collect<Notice>(*this, notices);
    return !notices.empty();
}

void BaseGame::clear()
{
    steps().clear();
    _news.clear();
    setTouchable(false);
    clearGame();
}

// --- What the board says

void BaseGame::raise(const char* event, bool isRight)
{
    raise(event, {{"result", isRight ? SUCCESS : FAIL}});
}

void BaseGame::raiseAfter(double seconds, const char* event, bool isRight)
{
    tellAfter(seconds, [this, event, isRight] { raise(event, isRight); });
}

void BaseGame::raiseAfter(double seconds, const char* event, Json data)
{
    tellAfter(seconds, [this, event, data = std::move(data)] { raise(event, data); });
}

void BaseGame::reportAfter(double seconds, const char* event, bool isRight, std::optional<Point> place)
{
    tellAfter(seconds, [this, event, isRight, place] { report(event, isRight, place); });
}

void BaseGame::tellAfter(double seconds, std::function<void()> tell)
{
    const double seenAt = Stage::get().now() + seconds;
    const auto news = std::make_shared<News>(seenAt, std::move(tell));
    _news.insert(std::ranges::upper_bound(_news, seenAt, {}, [](const auto& it) { return it->seenAt; }),
                 news);
    const auto sight = after(seconds,
                             [this, news]
                             {
                                 if (std::erase(_news, news) > 0)
                                     news->tell();
                             });
    if (_lastSight.isWaiting() && seenAt < _allSeenAt)
        return;
    _lastSight = sight;
    _allSeenAt = seenAt;
}

void BaseGame::tell()
{
    if (!_news.empty())
        _toldSight = _lastSight;
    for (const auto& news : std::exchange(_news, {}))
        news->tell();
}
