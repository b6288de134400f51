#include "tools/drive/Player.h"

#include "stage/Stage.h"
#include "stage/display/Card.h"
#include "stage/text/Text.h"

#include <algorithm>
#include <cctype>
#include <set>
#include <stdexcept>

using namespace stage;

namespace
{

constexpr double PICTURE = 1 / 60.;
constexpr std::size_t MOST_LISTED = 40;

bool isShown(const Node& node)
{
    return node.alpha() > 0 && Player::isVisible(node);
}

// From the lowest to the topmost.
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
    return node.text() == what || node.name() == what || node.pictureName() == what;
}

// Small letters, with one blank between the words and around them; where a sentence ends doesn't matter.
std::string plainWords(std::string_view text)
{
    std::string plain = " ";
    for (const char letter : text)
        if (std::string_view(" \t\n.,:;!?").find(letter) == std::string_view::npos)
            plain += static_cast<char>(std::tolower(static_cast<unsigned char>(letter)));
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
    for (; seconds > 1e-6; seconds -= PICTURE)
        step(std::min(seconds, PICTURE));
}

void Player::until(std::string_view what, double seconds)
{
    if (!waitFor([&] { return sees(what); }, seconds))
        throw std::runtime_error("\"" + std::string(what) + "\" did not appear. " + listWhatIsThere());
}

bool Player::waitFor(const std::function<bool()>& isSo, double seconds)
{
    for (; !isSo(); seconds -= PICTURE)
    {
        if (seconds <= 0)
            return false;
        step(PICTURE);
    }
    return true;
}

void Player::tap(Point place)
{
    _stage.press(place);
    _stage.release();
}

void Player::tap(std::string_view what)
{
    const Node* const node = find(what);
    if (!node)
        throw std::runtime_error("There is no \"" + std::string(what) + "\" to tap. " + listWhatIsThere());
    tap(seenPart(*node).center());
}

Node* Player::find(std::string_view what) const
{
    if (what.empty())
        return nullptr;
    const std::string words = plainWords(what);
    Node* exact = nullptr;
    Node* similar = nullptr;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   const bool isExact = isCalled(node, what);
                   const bool isSimilar = isExact || plainWords(node.text()).find(words) != std::string::npos;
                   if (!isSimilar || seenPart(node).isEmpty())
                       return;
                   (isExact ? exact : similar) = &node;
               });
    return exact ? exact : similar;
}

std::vector<Node*> Player::findAll(std::string_view what) const
{
    std::vector<Node*> all;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   if (isCalled(node, what) && !seenPart(node).isEmpty())
                       all.push_back(&node);
               });
    return all;
}

std::vector<Player::Writing> Player::texts() const
{
    std::vector<Writing> texts;
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   const auto* const text = dynamic_cast<const Text*>(&node);
                   if (text && !text->text().empty() && !seenPart(node).isEmpty())
                       texts.push_back({text->text(), boxOf(*text)});
               });
    return texts;
}

bool Player::isVisible(const Node& node)
{
    const auto* const card = dynamic_cast<const Card*>(node.parent());
    return node.isVisible() && (!card || &node == &(card->isFlipped() ? card->back() : card->front()));
}

Rect Player::seenPart(const Node& node) const
{
    Rect part{0, 0, Stage::WIDTH, _stage.height()};
    // A window that cuts its content away is as large as what it shows.
    for (const Node* above = &node; above; above = above->parent())
        part = isShown(*above) ? part.common(above->boundsIn(_stage.root())) : Rect{};
    return part;
}

std::string Player::listWhatIsThere() const
{
    std::string list;
    std::set<std::string> listed;
    const auto mention = [&](const std::string& word)
    {
        if (!word.empty() && listed.size() < MOST_LISTED && listed.insert(word).second)
            list += (list.empty() ? "\"" : ", \"") + word + "\"";
    };
    for (const Writing& writing : texts())
        mention(writing.text);
    visitShown(_stage.root(),
               [&](Node& node)
               {
                   if (seenPart(node).isEmpty())
                       return;
                   mention(node.name());
                   mention(node.pictureName());
               });
    return list.empty() ? "Nothing is there." : "There is: " + list + ".";
}
