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
constexpr std::size_t MAX_LISTED = 40;

bool isTurnedAway(const Node& node)
{
    const auto* const card = dynamic_cast<const Card*>(node.parent());
    return card && &node != &(card->isFlipped() ? card->back() : card->front());
}

bool isShown(const Node& node)
{
    return node.alpha() > 0 && node.isVisible() && !isTurnedAway(node);
}

// Visits what is shown, from the lowest to the topmost.
void visitShown(Node& node, const std::function<void(Node&)>& visit)
{
    if (!isShown(node))
        return;
    visit(node);
    for (const Ref<Node>& child : node.children())
        visitShown(*child, visit);
}

bool isCalled(const Node& node, std::string_view what)
{
    const bool isPrefix = what.size() > 1 && what.ends_with('*');
    const auto fits = [&](const std::string& name)
    { return isPrefix ? name.starts_with(what.substr(0, what.size() - 1)) : name == what; };
    return fits(node.text()) || fits(node.name()) || fits(node.pictureName());
}

// Measures the visible parts of objects. Remembers them, so that each parent is measured only once.
class VisibleParts
{
public:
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
    std::string plain = " ";
    for (const char character : text)
        if (std::string_view(" \t\n.,:;!?").find(character) == std::string_view::npos)
            plain += static_cast<char>(std::tolower(static_cast<unsigned char>(character)));
        else if (plain.back() != ' ')
            plain += ' ';
    return plain.back() == ' ' ? plain : plain + ' ';
}

Rect boxOf(const Text& text)
{
    const Rect letters = text.textBounds();
    Point low = text.toStage({letters.left(), letters.top()}), high = low;
    for (const Point corner : {Point{letters.right(), letters.top()}, Point{letters.left(), letters.bottom()},
                               Point{letters.right(), letters.bottom()}})
    {
        const Point place = text.toStage(corner);
        low = {std::min(low.x, place.x), std::min(low.y, place.y)};
        high = {std::max(high.x, place.x), std::max(high.y, place.y)};
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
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
    for (; seconds > 1e-6; seconds -= FRAME_TIME)
        step(std::min(seconds, FRAME_TIME));
}

void Player::until(std::string_view what, double seconds)
{
    if (!waitFor([&] { return sees(what); }, seconds))
        throw std::runtime_error("\"" + std::string(what) + "\" did not appear. " + listWhatIsThere());
}

bool Player::waitFor(const std::function<bool()>& isSo, double seconds)
{
    for (; !isSo(); seconds -= FRAME_TIME)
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
    return seenPart(*node).center();
}

void Player::drag(Point from, Point to, double seconds)
{
    constexpr double REST_TIME = 0.1;
    _stage.press(from);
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
    std::vector<const Node*> pieces{nullptr}; // null means anywhere: backgrounds are played on, too
    VisibleParts visible;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   const Rect part = visible.of(node);
                   const bool isPiece = !part.isEmpty() && part.width < Stage::WIDTH / 2;
                   if (isPiece && _stage.root().hit(part.center()) == &node)
                       pieces.push_back(&node);
               });
    const auto placeOf = [&](const Node* piece)
    {
        return piece ? visible.of(*piece).center()
                     : Point{Stage::WIDTH * static_cast<float>(random.next()),
                             _stage.height() * static_cast<float>(random.next())};
    };
    const bool isStillThere = std::ranges::find(pieces, _lastTouched.get()) != pieces.end();
    if (!isStillThere || random.below(2) == 0)
        _lastTouched = Ref(random.pick(pieces));
    const Point place = placeOf(_lastTouched.get());
    const Point otherPlace = placeOf(random.pick(pieces));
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
    step(seconds);
    _stage.activate();
}

Node* Player::find(std::string_view what) const
{
    if (what.empty())
        return nullptr;
    const std::string words = plainWords(what);
    Node* exact = nullptr;
    Node* similar = nullptr;
    VisibleParts visible;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   const bool isExact = isCalled(node, what);
                   const bool isSimilar = isExact || plainWords(node.text()).find(words) != std::string::npos;
                   if (!isSimilar || visible.of(node).isEmpty())
                       return;
                   (isExact ? exact : similar) = &node;
               });
    return exact ? exact : similar;
}

std::vector<Node*> Player::findAll(std::string_view what) const
{
    std::vector<Node*> all;
    VisibleParts visible;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   if (isCalled(node, what) && !visible.of(node).isEmpty())
                       all.push_back(&node);
               });
    return all;
}

std::vector<Player::Writing> Player::texts() const
{
    std::vector<Writing> texts;
    VisibleParts visible;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   const auto* const text = dynamic_cast<const Text*>(&node);
                   if (text && !text->text().empty() && !visible.of(node).isEmpty())
                       texts.push_back({text->text(), boxOf(*text)});
               });
    return texts;
}

bool Player::isVisible(const Node& node)
{
    for (const Node* above = &node; above; above = above->parent())
        if (!above->isVisible() || isTurnedAway(*above))
            return false;
    return true;
}

Rect Player::seenPart(const Node& node) const
{
    return VisibleParts().of(node);
}

std::string Player::listWhatIsThere() const
{
    std::string list;
    std::set<std::string> listed;
    VisibleParts visible;
    const auto mention = [&](const std::string& word)
    {
        if (!word.empty() && listed.size() < MAX_LISTED && listed.insert(word).second)
            list += (list.empty() ? "\"" : ", \"") + word + "\"";
    };
    for (const Writing& writing : texts())
        mention(writing.text);
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   if (visible.of(node).isEmpty())
                       return;
                   mention(node.name());
                   mention(node.pictureName());
               });
    return list.empty() ? "Nothing is there." : "There is: " + list + ".";
}
