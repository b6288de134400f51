/*
 * Keeps the tree of display objects: parents hold their children by Ref, while children point back
 * with a plain pointer. Transforms, bounds, touches and events all walk this tree; rarer settings
 * sit in Extras, made on first need. Touches undo a turn in true perspective through Turn, while
 * matrixToParent() only narrows the object. When an object enters or leaves the stage,
 * updateSteps() carries the new state down to the steps below it.
 */
#include "stage/display/Node.h"

#include "stage/Stage.h"
#include "stage/display/NodeExtras.h"
#include "stage/draw/Turn.h"
#include "stage/time/Tween.h"

#include <algorithm>
#include <cmath>
#include <deque>
#include <stdexcept>

namespace stage
{

Node::Node() = default;

Node::~Node()
{
    if (_extras)
        _extras->self.reset();
    // A child may outlive its parent through another Ref, and must not keep a pointer to it.
    for (const Ref<Node>& child : _children)
        child->_parent = nullptr;
}

Node::Extras& Node::extras()
{
    if (!_extras)
    {
        _extras = std::make_unique<Extras>();
        // The deleter does nothing, so `self` never ends the node's life. Weak pointers made from
        // it expire when the destructor resets it.
        _extras->self = std::shared_ptr<Node>(this, [](Node*) {});
    }
    return *_extras;
}

// --- Children

void Node::insert(Node* child, int index)
{
    // contains() is also true for the object itself, so one test rules out both a self-insert and
    // a loop in the tree.
    if (!child || child->contains(*this))
        throw std::logic_error("A display object can hold neither nothing, nor itself, nor what holds it.");
    if (child->_parent == this)
    {
        child->setIndex(index);
        return;
    }
    // detach() erases the old parent's Ref, which may be the last one.
    const Ref<Node> keptAlive(child);
    // Must be read before detaching, while the old parents can still be reached. Steps hear only
    // of a real difference, so a move between two running parents leaves them undisturbed; going
    // through removeFromParent() would report OFF_STAGE in between.
    const Steps::State stateBefore = child->stateAbove();
    if (child->_parent)
        child->detach();
    _children.insert(_children.begin() + std::clamp(index, 0, childCount()), keptAlive);
    child->_parent = this;
    if (const Steps::State stateNow = child->stateAbove(); stateNow != stateBefore)
        child->updateSteps(stateNow);
    markChanged();
}

// Keeps the object's place, angle and size in the root's coordinates by splitting the matrix from
// the old parent to the new one into a rotation and a stretch per axis; a skew between the parents
// isn't carried over. With an old parent scaled by 2 and a new one by 1, both at the origin, an
// object at x = 10 with scale 1 ends at x = 20 with scale 2. Without an old parent, or if the new
// one is flattened to nothing, the numbers stay as they are.
void Node::changeParent(Node& parent)
{
    const Matrix parentToRoot = parent.matrixToRoot();
    if (parentToRoot.isInvertible() && _parent)
    {
        const Matrix oldToNewParent = parentToRoot.inverse() * _parent->matrixToRoot();
        const float stretchX = std::hypot(oldToNewParent.a, oldToNewParent.b);
        const float stretchY =
            (oldToNewParent.a * oldToNewParent.d - oldToNewParent.b * oldToNewParent.c) / stretchX;
        setPosition(oldToNewParent.apply(position()));
        // A negative stretch means that one parent is mirrored against the other, which reverses
        // the sense of rotation.
        setRotation(std::atan2(oldToNewParent.b, oldToNewParent.a) + (stretchY < 0 ? -_rotation : _rotation));
        setScale(_scaleX * stretchX, _scaleY * stretchY);
    }
    parent.add(Ref<Node>(this));
}

// Needs a parent, and a Ref held by the caller, since erasing the entry may otherwise release this
// object before `_parent` is cleared. Steps and the change mark are left to the caller.
void Node::detach()
{
    _parent->_children.erase(_parent->_children.begin() + index());
    _parent = nullptr;
}

void Node::removeFromParent()
{
    if (!_parent)
        return;
    const Ref<Node> keptAlive(this);
    detach();
    updateSteps(Steps::State::OFF_STAGE);
    markChanged();
}

void Node::removeChildren()
{
    // Empties the list before telling the children, so that code run by updateSteps() finds them
    // gone already; `removed` keeps them alive until the end.
    const std::vector<Ref<Node>> removed = std::exchange(_children, {});
    for (const Ref<Node>& child : removed)
    {
        child->_parent = nullptr;
        child->updateSteps(Steps::State::OFF_STAGE);
    }
    markChanged();
}

void Node::toTop()
{
    if (_parent)
        setIndex(_parent->childCount() - 1);
}

void Node::toBack()
{
    setIndex(0);
}

// Rotates only the stretch between the old and the new place, so the siblings keep their order:
// moving A to index 2 in A B C D gives B C A D. An index out of range is clamped.
void Node::setIndex(int index)
{
    if (!_parent)
        return;
    const auto from = _parent->_children.begin() + this->index();
    const auto to = _parent->_children.begin() + std::clamp(index, 0, _parent->childCount() - 1);
    if (from < to)
        std::rotate(from, from + 1, to + 1);
    else if (to < from)
        std::rotate(to, from, from + 1);
    else
        return;
    markChanged();
}

int Node::index() const
{
    if (!_parent)
        return -1;
    const auto& siblings = _parent->_children;
    return static_cast<int>(std::ranges::find(siblings, this, &Ref<Node>::get) - siblings.begin());
}

// Searches level by level, so among objects of the same name one on the nearest level wins. The
// object itself isn't compared.
Node* Node::find(std::string_view name)
{
    std::deque<Node*> queue{this};
    while (!queue.empty())
    {
        for (const Ref<Node>& child : queue.front()->_children)
        {
            if (child->name() == name)
                return child.get();
            queue.push_back(child.get());
        }
        queue.pop_front();
    }
    return nullptr;
}

bool Node::contains(const Node& other) const
{
    const Node* node = &other;
    while (node && node != this)
        node = node->_parent;
    return node;
}

bool Node::isOnStage() const
{
    return Stage::exists() && Stage::get().root().contains(*this);
}

// --- Place

void Node::setPivot(float x, float y)
{
    _pivotX = x;
    _pivotY = y;
    markChanged();
}

// Measures the object with its children: bounds from x = -10 with a width of 40 and a fraction of
// 0.5 put the pivot at x = 10.
void Node::alignPivot(float fractionX, float fractionY)
{
    const Rect bounds = boundsIn(*this);
    setPivot(bounds.x + bounds.width * fractionX, bounds.y + bounds.height * fractionY);
}

void Node::setScale(float x, float y)
{
    if (x == _scaleX && y == _scaleY)
        return;
    _scaleX = x;
    _scaleY = y;
    markChanged();
}

float Node::skew() const
{
    return _extras ? _extras->skew : 0;
}

void Node::setSkew(float radians)
{
    if (radians == skew())
        return;
    extras().skew = radians;
    _isSkewed = radians != 0;
    markChanged();
}

float Node::turn() const
{
    return _extras ? _extras->turn : 0;
}

void Node::setTurn(float radians)
{
    if (radians == turn())
        return;
    extras().turn = radians;
    updateHasEffect();
}

// Adds up the turns of the object and its parents, so a card turned by PI within a parent turned
// by PI shows its front again.
bool Node::showsBack() const
{
    float angle = 0;
    for (const Node* node = this; node; node = node->_parent)
        angle += node->turn();
    return std::cos(angle) < 0;
}

const Node* Node::hiddenSide() const
{
    // `_hasEffect` is worked out from `_extras`, so when it is true, `_extras` exists.
    if (!_hasEffect || !_extras->front)
        return nullptr;
    return showsBack() ? _extras->front : _extras->back;
}

Matrix Node::flatMatrixUnder(const Matrix& parentMatrix) const
{
    // Mirrors the back side about its parent's origin. A half turn mirrors it once more, as -1 *
    // cos(PI) = 1, so the back reads the right way round when it shows.
    const bool isBack = _parent && _parent->_hasEffect && _parent->_extras->back == this;
    return matrixUnder(isBack ? parentMatrix * Matrix{.a = -1} : parentMatrix);
}

Matrix Node::flatMatrixToRoot() const
{
    return flatMatrixUnder(_parent ? _parent->flatMatrixToRoot() : Matrix{});
}

// Replaces the perspective of a turn by a flat narrowing about the pivot: at PI / 3 the object is
// half as wide. The pivot's place is taken before the narrowing, and `tx` and `ty` are then chosen
// to bring it back there.
Matrix Node::matrixToParent() const
{
    Matrix matrix = flatMatrixUnder({});
    if (const float angle = turn(); angle != 0)
    {
        const Point pivotInParent = matrix.apply(pivot());
        const float narrowing = std::cos(angle);
        matrix.a *= narrowing;
        matrix.b *= narrowing;
        matrix.tx = pivotInParent.x - matrix.a * _pivotX - matrix.c * _pivotY;
        matrix.ty = pivotInParent.y - matrix.b * _pivotX - matrix.d * _pivotY;
    }
    return matrix;
}

// --- Bounds

Matrix Node::matrixToRoot() const
{
    Matrix matrix;
    for (const Node* node = this; node; node = node->_parent)
        matrix = node->matrixToParent() * matrix;
    return matrix;
}

// Walks up until it meets `space`. If it never does, the matrix has reached the root, and the way
// down into `space` is the inverse of that object's own matrix; if there is no inverse, the result
// is an empty area.
Rect Node::boundsIn(const Node& space) const
{
    Matrix matrix;
    const Node* node = this;
    for (; node && node != &space; node = node->_parent)
        matrix = node->matrixToParent() * matrix;
    if (!node) // this object isn't within `space`
    {
        const Matrix spaceToRoot = space.matrixToRoot();
        if (!spaceToRoot.isInvertible())
            return {};
        matrix = spaceToRoot.inverse() * matrix;
    }
    return boundsUnder(matrix);
}

Rect Node::boundsUnder(const Matrix& matrix) const
{
    // The clip is given in the object's own coordinates, so the content is measured and cut there,
    // and only the rest is transformed.
    if (_hasEffect && _extras->clip)
        return matrix.apply(contentBoundsUnder({}).intersection(*_extras->clip));
    return contentBoundsUnder(matrix);
}

Rect Node::contentBoundsUnder(const Matrix& matrix) const
{
    // Hidden children count too, as do both sides of a card.
    Rect box = matrix.apply(ownBounds());
    for (const Ref<Node>& child : _children)
        box = box.united(child->boundsUnder(matrix * child->matrixToParent()));
    return box;
}

Size Node::unrotatedSize() const
{
    const Rect bounds = boundsIn(*this);
    return {bounds.width * std::abs(_scaleX), bounds.height * std::abs(_scaleY)};
}

// Chooses the scale from the unscaled bounds and keeps its sign, so a mirrored object stays
// mirrored: a width of 50 at scale -1, set to 100, gives -2. An axis without any extent keeps its
// scale, which avoids a division by zero.
void Node::setSize(float width, float height)
{
    const Rect bounds = boundsIn(*this);
    setScale(bounds.width > 0 ? std::copysign(width / bounds.width, _scaleX) : _scaleX,
             bounds.height > 0 ? std::copysign(height / bounds.height, _scaleY) : _scaleY);
}

// --- Perspective

// A point of the screen, moved to where it would be if no object were turned (see setTurn()). Drawing applies
// an object's own turn first, then those of its parents, so they are undone from the outermost parent inward.
struct Node::FlatPoint
{
    Matrix toRoot;       // from the object's own coordinates, as if nothing were turned
    Point point;         // in the root's coordinates
    bool isValid = true; // false if the object can't be seen at this point

    // Goes one level down, from a parent to its child `node`: extends the flat matrix, then undoes
    // the child's turn at the point. Once invalid, a point stays invalid further down. A matrix
    // without an inverse makes it invalid as well, so check `isValid` before calling ownPoint().
    FlatPoint into(const Node& node) const
    {
        FlatPoint flatPoint{node.flatMatrixUnder(toRoot), point, isValid};
        if (const float angle = node.turn(); angle != 0 && isValid)
        {
            const auto unprojected = Turn(flatPoint.toRoot, node.pivot(), angle).unproject(point);
            flatPoint.isValid = unprojected.has_value();
            flatPoint.point = unprojected.value_or(point);
        }
        flatPoint.isValid &= flatPoint.toRoot.isInvertible();
        return flatPoint;
    }
    Point ownPoint() const { return toRoot.inverse().apply(point); }
};

Node::FlatPoint Node::flatPointOf(Point stagePoint) const
{
    return (_parent ? _parent->flatPointOf(stagePoint) : FlatPoint{{}, stagePoint}).into(*this);
}

Point Node::fromStage(Point stagePoint) const
{
    const FlatPoint flatPoint = flatPointOf(stagePoint);
    // A point at which the object can't be seen gives a default Point.
    return flatPoint.isValid ? flatPoint.ownPoint() : Point{};
}

// The way back from fromStage(): places the point as if nothing were turned, then applies the
// turns from this object outward. The order matters, since each projection starts from the result
// of the one before.
Point Node::toStage(Point ownPoint) const
{
    Point point = flatMatrixToRoot().apply(ownPoint);
    for (const Node* node = this; node; node = node->_parent)
        if (const float angle = node->turn(); angle != 0)
            point = Turn(node->flatMatrixToRoot(), node->pivot(), angle).project(point);
    return point;
}

// Treats this object's coordinates as the root's, so only the turns of objects below it are
// undone.
Node* Node::hit(Point ownPoint)
{
    return hitAt({{}, ownPoint}, Targets::TOUCHABLE);
}

Node* Node::hitEvenUntouchable(Point ownPoint)
{
    return hitAt({{}, ownPoint}, Targets::LISTENING_TOO);
}

// Tries the children from the topmost down and itself last, and returns the first object that
// takes the point. `wanted` is passed down by value, so what one branch changes doesn't affect its
// siblings.
Node* Node::hitAt(const FlatPoint& flatPoint, Targets wanted)
{
    if (!_isVisible || !flatPoint.isValid || (!_isTouchable && wanted == Targets::TOUCHABLE))
        return nullptr;
    // Within an untouchable object, nothing counts until an object with a touch listener is met;
    // from there on, it and its children can be hit again, down to the next untouchable one.
    if (!_isTouchable)
        wanted = Targets::ONLY_LISTENING;
    if (wanted == Targets::ONLY_LISTENING && hasTouchListener())
        wanted = Targets::LISTENING_TOO;
    const Point ownPoint = flatPoint.ownPoint();
    // What the clip cuts away can't be touched, children included.
    if (_hasEffect && _extras->clip && !_extras->clip->contains(ownPoint))
        return nullptr;
    // The side of a card that faces away must not take touches meant for the other.
    const Node* hidden = hiddenSide();
    for (auto child = _children.rbegin(); child != _children.rend(); ++child)
        if (Node* target = *child == hidden ? nullptr : (*child)->hitAt(flatPoint.into(**child), wanted))
            return target;
    return wanted != Targets::ONLY_LISTENING && isTouchedAt(ownPoint) ? this : nullptr;
}

bool Node::hasTouchListener() const
{
    return _extras && !(_extras->touchListeners.empty() && _extras->swipeListeners.empty());
}

// --- Look

void Node::setAlpha(float alpha)
{
    alpha = std::clamp(alpha, 0.f, 1.f);
    if (alpha == _alpha)
        return;
    _alpha = alpha;
    markChanged();
}

void Node::setVisible(bool isVisible)
{
    if (isVisible == _isVisible)
        return;
    _isVisible = isVisible;
    markChanged();
}

// Looks only at the visible flags up to the outermost parent, so an object off the stage can count
// as shown too.
bool Node::isShown() const
{
    const Node* node = this;
    while (node && node->_isVisible)
        node = node->_parent;
    return !node;
}

void Node::appear(double seconds)
{
    constexpr float START_ALPHA = 0.1f;
    // A visible object goes on from its present alpha instead of jumping back.
    if (!_isVisible)
        setAlpha(START_ALPHA);
    show();
    tween(seconds, {.alpha = 1});
}

// Sums up the effects in one flag, so that bounds and touches can pass over `_extras` when there
// are none. Call it after changing any of these fields; `_extras` must exist by then.
void Node::updateHasEffect()
{
    _hasEffect = _extras->turn != 0 || _extras->filter || _extras->clip || _extras->mask || _extras->front;
    markChanged();
}

void Node::setFilter(const Filter& filter)
{
    if (extras().filter == filter)
        return;
    _extras->filter = filter;
    _extras->filteredPicture.reset();
    updateHasEffect();
}

void Node::clearFilter()
{
    if (!_extras || !_extras->filter)
        return;
    _extras->filter.reset();
    _extras->filteredPicture.reset();
    updateHasEffect();
}

void Node::setClip(std::optional<Rect> clip, float fadeAbove, float fadeBelow)
{
    // An empty `clip` removes the clipping.
    extras().clip = clip;
    _extras->fadeAbove = fadeAbove;
    _extras->fadeBelow = fadeBelow;
    updateHasEffect();
}

void Node::setCircularMask(Point center, float radius)
{
    extras().mask = {center, radius};
    updateHasEffect();
}

void Node::setSides(Node& front, Node& back)
{
    // These are plain pointers, so the sides must stay alive as long as they are set; Card holds a
    // Ref to each.
    extras().front = &front;
    extras().back = &back;
    updateHasEffect();
}

// --- Touch

void Node::onTouch(TouchListener listener)
{
    extras().touchListeners.push_back(std::make_shared<TouchListener>(std::move(listener)));
}

void Node::onSwipe(SwipeListener listener)
{
    extras().swipeListeners.push_back(std::make_shared<SwipeListener>(std::move(listener)));
}

// --- Events

void Node::on(std::string name, Listener listener)
{
    // The listener is shared so that raise() can watch it through a weak pointer while the list
    // changes.
    extras().listeners.emplace_back(std::move(name), std::make_shared<Listener>(std::move(listener)));
}

void Node::off(std::string_view name)
{
    if (_extras)
        std::erase_if(_extras->listeners, [&name](const auto& entry) { return entry.first == name; });
}

void Node::clearListeners()
{
    if (!_extras)
        return;
    _extras->listeners.clear();
    _extras->touchListeners.clear();
    _extras->swipeListeners.clear();
}

void Node::raise(std::string name, Json data, Bubbles bubbles)
{
    raise(Event{.name = std::move(name), .data = std::move(data)}, bubbles);
}

void Node::raise(Event event, Bubbles bubbles)
{
    event.target = this;
    // Collects all receivers first, since a listener may remove some of them from their parents.
    std::vector<Ref<Node>> receivers;
    for (Node* node = this; node; node = bubbles == Bubbles::YES ? node->_parent : nullptr)
        receivers.emplace_back(node);
    for (const Ref<Node>& receiver : receivers)
    {
        if (!receiver->_extras)
            continue;
        // A listener that an earlier one removes is no longer called, as its weak pointer has
        // expired, while lock() keeps a running listener alive even if it removes itself.
        // Listeners added to this receiver meanwhile wait for the next event.
        std::vector<std::weak_ptr<Listener>> listeners;
        for (const auto& [name, listener] : receiver->_extras->listeners)
            if (name == event.name)
                listeners.push_back(listener);
        for (const auto& weakListener : listeners)
            if (const auto listener = weakListener.lock())
                (*listener)(event);
    }
}

// --- Steps

Steps& Node::steps()
{
    // Made on first use, in the state handed down from above, so steps added to an object off the
    // stage begin as OFF_STAGE.
    if (!extras().steps)
        _extras->steps.reset(new Steps(*this, Stage::get()._scheduler, stateAbove()));
    return *_extras->steps;
}

void Node::stopTweens()
{
    if (!_extras)
        return;
    // Holds the tweens in a list of its own, since drop() may change `_extras->tweens` or release
    // a tween.
    std::vector<std::shared_ptr<Step>> stoppedTweens;
    for (Tween* tween : _extras->tweens)
        stoppedTweens.push_back(tween->shared_from_this());
    for (const auto& tween : stoppedTweens)
        tween->drop();
}

void Node::endTweens()
{
    // Looks at the list anew each round, so tweens that begin on this object meanwhile are ended
    // as well. The loop relies on end() taking the tween off the list.
    while (_extras && !_extras->tweens.empty())
        _extras->tweens.front()->end();
}

const Steps* Node::stepsAbove() const
{
    for (const Node* node = _parent; node; node = node->_parent)
        if (node->_extras && node->_extras->steps)
            return node->_extras->steps.get();
    return nullptr;
}

// The nearest Steps among the parents decides; only without one does being on the stage settle it.
// The object's own steps are left out, as they take their state from this result.
Steps::State Node::stateAbove() const
{
    if (const Steps* above = stepsAbove())
        return above->_state;
    return isOnStage() ? Steps::State::RUNNING : Steps::State::OFF_STAGE;
}

bool Node::isRunning() const
{
    return _extras && _extras->steps ? _extras->steps->isRunning() : stateAbove() == Steps::State::RUNNING;
}

void Node::updateSteps(Steps::State parentState)
{
    if (_extras)
    {
        // Drops the tweens that move this object if it stays off the stage, whichever object owns them.
        if (parentState == Steps::State::OFF_STAGE)
            for (Tween* tween : _extras->tweens)
                tween->dropIfStillOffStage();
        // An object with steps of its own gets the state through them, and this walk goes no
        // deeper on that branch.
        if (_extras->steps)
        {
            _extras->steps->update(parentState);
            return;
        }
    }
    updateStepsBelow(parentState);
}

void Node::updateStepsBelow(Steps::State parentState)
{
    for (const Ref<Node>& child : _children)
        child->updateSteps(parentState);
}

// Goes down each branch to the first object with steps and leaves the rest of that branch to them;
// anyTweenEndsBelow() walks the same way.
void Node::takeStepsBelow(Steps::List& takenSteps)
{
    for (const Ref<Node>& child : _children)
    {
        if (child->_extras && child->_extras->steps)
            child->_extras->steps->take(takenSteps, false);
        else
            child->takeStepsBelow(takenSteps);
    }
}

bool Node::anyTweenEndsBelow(double seconds, double maxDuration) const
{
    return std::ranges::any_of(_children,
                               [=](const Ref<Node>& child)
                               {
                                   return child->_extras && child->_extras->steps
                                       ? child->_extras->steps->anyArrivesWithin(seconds, maxDuration)
                                       : child->anyTweenEndsBelow(seconds, maxDuration);
                               });
}

// --- Name

const std::string& Node::name() const
{
    // Lets the method return a reference for an unnamed object without making its `_extras`.
    static const std::string NO_NAME;
    return _extras ? _extras->name : NO_NAME;
}

void Node::setName(std::string name)
{
    extras().name = std::move(name);
}

} // namespace stage
