/*
 * Finds objects in the stage's tree and touches them at the middle of what can be seen of them.
 * Searches walk the shown nodes from the lowest to the topmost and measure them with VisibleParts,
 * which cuts each node to its parents' visible parts. Waiting and dragging move the stage's clock
 * through step(), which throws once the app has ended. Measurements hold only while nothing moves,
 * so each search starts with a fresh VisibleParts.
 */
#include "tools/drive/Player.h"

#include "stage/Stage.h"
#include "stage/display/Card.h"
#include "stage/text/Text.h"

#include <algorithm>
#include <cctype>
#include <set>
#include <stdexcept>
#include <unordered_map>

using namespace stage;

namespace
{

constexpr double FRAME_TIME = 1 / 60.;
constexpr std::size_t MAX_LISTED_WORDS = 40;

// Of a card's children, only the side that faces the viewer counts as shown. A node without a
// parent, or whose parent is no card, is never turned away, because the cast then gives null.
bool isTurnedAway(const Node& node)
{
    const auto* const card = dynamic_cast<const Card*>(node.parent());
    return card && &node != &(card->isFlipped() ? card->back() : card->front());
}

bool isShown(const Node& node)
{
    return node.alpha() > 0 && node.isVisible() && !isTurnedAway(node);
}

// Calls `visit` for each object that is shown, from the lowest to the topmost.
void visitShown(Node& node, const std::function<void(Node&)>& visit)
{
    if (!isShown(node))
        return;
    visit(node);
    for (const Ref<Node>& child : node.children())
        visitShown(*child, visit);
}

// A lone "*" is too short to be a prefix pattern and matches only itself.
bool matches(const Node& node, std::string_view pattern)
{
    const bool isPrefix = pattern.size() > 1 && pattern.ends_with('*');
    const auto fits = [&](const std::string& name)
    { return isPrefix ? name.starts_with(pattern.substr(0, pattern.size() - 1)) : name == pattern; };
    return fits(node.text()) || fits(node.name()) || fits(node.pictureName());
}

// Measures the visible parts of objects. Remembers them, so that each parent is measured only once.
class VisibleParts
{
public:
    // Works up to the root first, so a hidden parent leaves nothing for its children. The result
    // is remembered by address and goes stale as soon as the stage advances.
    Rect of(const Node& node)
    {
        if (const auto known = _parts.find(&node); known != _parts.end())
            return known->second;
        Stage& stage = Stage::get();
        const Rect parentPart = node.parent() ? of(*node.parent()) : Rect{0, 0, Stage::WIDTH, stage.height()};
        // The bounds of a clipped object end at its clip, so its children are cut off there, too.
        const Rect part = isShown(node) ? parentPart.intersection(node.boundsIn(stage.root())) : Rect{};
        return _parts.emplace(&node, part).first->second;
    }

private:
    std::unordered_map<const Node*, Rect> _parts;
};

// The text in lower case, without punctuation, and with one space between the words and around them.
std::string plainWords(std::string_view text)
{
    // The spaces at both ends make a search for whole words possible. "Level 2, go!" becomes "
    // level 2 go ", which contains " level 2 " but not " lev ".
    std::string plainText = " ";
    for (const char character : text)
        if (std::string_view(" \t\n.,:;!?").find(character) == std::string_view::npos)
            plainText += static_cast<char>(std::tolower(static_cast<unsigned char>(character)));
        else if (plainText.back() != ' ')
            plainText += ' ';
    return plainText.back() == ' ' ? plainText : plainText + ' ';
}

// A text may be turned or scaled, so all four corners are converted to the stage, and the box
// spans their smallest and largest coordinates.
Rect boxOf(const Text& text)
{
    const Rect bounds = text.textBounds();
    Point topLeft = text.toStage({bounds.left(), bounds.top()}), bottomRight = topLeft;
    for (const Point corner : {Point{bounds.right(), bounds.top()}, Point{bounds.left(), bounds.bottom()},
                               Point{bounds.right(), bounds.bottom()}})
    {
        const Point place = text.toStage(corner);
        topLeft = {std::min(topLeft.x, place.x), std::min(topLeft.y, place.y)};
        bottomRight = {std::max(bottomRight.x, place.x), std::max(bottomRight.y, place.y)};
    }
    return {topLeft.x, topLeft.y, bottomRight.x - topLeft.x, bottomRight.y - topLeft.y};
}

} // namespace

Player::Player() : _stage(Stage::get()) {}

void Player::step(double seconds)
{
    if (_stage.hasExited())
        throw std::runtime_error("The app has ended.");
    _stage.advance(seconds);
}

void Player::wait(double seconds)
{
    // Subtracting 1/60 again and again leaves a rounding error, and the limit of 1e-6 keeps that
    // from becoming an extra step. 0.04 seconds take two full steps and one of about 0.0067.
    for (; seconds > 1e-6; seconds -= FRAME_TIME)
        step(std::min(seconds, FRAME_TIME));
}

void Player::until(std::string_view what, double seconds)
{
    if (!waitFor([&] { return sees(what); }, seconds))
        throw std::runtime_error("\"" + std::string(what) + "\" did not appear. " + listWhatIsThere());
}

// The condition is tested before the time, so it is tested once even for 0 seconds, and again
// after the last step.
bool Player::waitFor(const std::function<bool()>& condition, double seconds)
{
    for (; !condition(); seconds -= FRAME_TIME)
    {
        if (seconds <= 0)
            return false;
        step(FRAME_TIME);
    }
    return true;
}

void Player::tap(Point place)
{
    _stage.press(place);
    _stage.release();
}

Point Player::placeOf(std::string_view what) const
{
    const Node* const node = find(what);
    if (!node)
        throw std::runtime_error("There is no \"" + std::string(what) + "\" to touch. " + listWhatIsThere());
    // An object that is half scrolled out is touched on the half that remains: if it reaches from
    // -40 to 60 across, the place is at 30, not at 10.
    return visiblePart(*node).center();
}

void Player::drag(Point from, Point to, double seconds)
{
    constexpr double REST_TIME = 0.1;
    _stage.press(from);
    // For a time of one frame or less the loop doesn't run, so there is no division by 0 and the
    // finger jumps straight to `to`.
    for (double time = FRAME_TIME; time < seconds; time += FRAME_TIME)
    {
        _stage.move(from + (to - from) * static_cast<float>(time / seconds));
        step(FRAME_TIME);
    }
    _stage.move(to);
    wait(REST_TIME);
    _stage.release();
}

void Player::touchSomething()
{
    constexpr double SHORT_PAUSE = 0.2;
    Random& random = _stage.random();
    std::vector<const Node*> targets{nullptr}; // null stands for a random place
    VisibleParts visibleParts;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   const Rect part = visibleParts.of(node);
                   // Leaves out whatever fills half the width of the stage or more, such as a
                   // full-width background.
                   const bool isTarget = !part.isEmpty() && part.width < Stage::WIDTH / 2;
                   // Keeps only nodes that would receive a touch at their middle themselves, not
                   // those covered by another or whose touches go elsewhere.
                   if (isTarget && _stage.root().hit(part.center()) == &node)
                       targets.push_back(&node);
               });
    const auto placeOf = [&](const Node* target)
    {
        return target ? visibleParts.of(*target).center()
                      : Point{Stage::WIDTH * static_cast<float>(random.next()),
                              _stage.height() * static_cast<float>(random.next())};
    };
    // Null is in the list from the start, so a random place counts as still there, as it does
    // before the first touch.
    const bool isStillThere = std::ranges::find(targets, _lastTouched.get()) != targets.end();
    if (!isStillThere || random.below(2) == 0)
        _lastTouched = Ref(random.pick(targets));
    // Both places are fixed before the clock moves, while the measurements still hold.
    const Point place = placeOf(_lastTouched.get());
    const Point otherPlace = placeOf(random.pick(targets));
    // Of six equal chances, two drag, one uses both thumbs and three tap.
    switch (random.below(6))
    {
    case 0:
    case 1:
        drag(place, otherPlace, random.between(0.05, 0.5));
        break;
    case 2:
        _stage.press(place);
        wait(random.between(0, 0.8));
        _stage.press(otherPlace, 0, 1);
        _stage.release();
        _stage.release(0, 1);
        break;
    default:
        tap(place);
    }
    wait(random.below(2) == 0 ? random.between(0, SHORT_PAUSE) : random.between(0.05, 0.8));
}

void Player::leaveApp(double seconds)
{
    _stage.deactivate();
    // The whole absence is one long step, not many frames.
    step(seconds);
    _stage.activate();
}

Node* Player::find(std::string_view what) const
{
    // An empty pattern would equal the empty name or text of any node that lacks one.
    if (what.empty())
        return nullptr;
    const std::string words = plainWords(what);
    Node* exactMatch = nullptr;
    Node* similarMatch = nullptr;
    VisibleParts visibleParts;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   const bool isExact = matches(node, what);
                   const bool isSimilar = isExact || plainWords(node.text()).find(words) != std::string::npos;
                   if (!isSimilar || visibleParts.of(node).isEmpty())
                       return;
                   (isExact ? exactMatch : similarMatch) = &node;
               });
    return exactMatch ? exactMatch : similarMatch;
}

std::vector<Node*> Player::findAll(std::string_view what) const
{
    std::vector<Node*> found;
    VisibleParts visibleParts;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   if (matches(node, what) && !visibleParts.of(node).isEmpty())
                       found.push_back(&node);
               });
    return found;
}

std::vector<Player::VisibleText> Player::texts() const
{
    std::vector<VisibleText> texts;
    VisibleParts visibleParts;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   const auto* const text = dynamic_cast<const Text*>(&node);
                   if (text && !text->text().empty() && !visibleParts.of(node).isEmpty())
                       texts.push_back({text->text(), boxOf(*text)});
               });
    return texts;
}

// Looks only at switches and card sides, not at transparency, clipping or the edge of the screen,
// which visiblePart() takes into account.
bool Player::isVisible(const Node& node)
{
    for (const Node* ancestor = &node; ancestor; ancestor = ancestor->parent())
        if (!ancestor->isVisible() || isTurnedAway(*ancestor))
            return false;
    return true;
}

Rect Player::visiblePart(const Node& node) const
{
    return VisibleParts().of(node);
}

std::string Player::listWhatIsThere() const
{
    std::string list;
    std::set<std::string> listedWords;
    VisibleParts visibleParts;
    const auto mention = [&](const std::string& word)
    {
        // Each word is listed once, and after 40 different ones the rest are dropped. Texts are
        // mentioned first, so names and pictures get the places that remain.
        if (!word.empty() && listedWords.size() < MAX_LISTED_WORDS && listedWords.insert(word).second)
            list += (list.empty() ? "\"" : ", \"") + word + "\"";
    };
    for (const VisibleText& visibleText : texts())
        mention(visibleText.text);
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   if (visibleParts.of(node).isEmpty())
                       return;
                   mention(node.name());
                   mention(node.pictureName());
               });
    return list.empty() ? "Nothing is there." : "There is: " + list + ".";
}
