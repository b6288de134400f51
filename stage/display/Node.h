#pragma once

#include "stage/base/Color.h"
#include "stage/base/Geometry.h"
#include "stage/base/Ref.h"
#include "stage/event/Event.h"
#include "stage/time/Steps.h"
#include "stage/touch/Touch.h"

#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace stage
{

class Filter;
class Painter;

// A display object: anything on the screen. It has a place, and children drawn above it in their order. A
// plain Node is a container; Image, Text, Shape and other subclasses also draw something of their own.
//
// Units are virtual (the stage is 1280 wide), y points down, angles are radians, clockwise.
class Node : public Shared
{
public:
    Node();
    ~Node() override;

    // --- Children. Adding an object takes it from its former parent. If it is a child of this object
    // already, only its index changes.
    template <class T> Ref<T> add(Ref<T> child)
    {
        insert(child.get(), static_cast<int>(_children.size()));
        return child;
    }
    // Builds a child and adds it: add<Image>(texture)
    template <class T, class... Args> Ref<T> add(Args&&... args)
    {
        return add(make<T>(std::forward<Args>(args)...));
    }
    void addAt(Node& child, int index) { insert(&child, index); }
    // Makes this object the topmost child of `parent`, without a visible change of place, rotation or size.
    void changeParent(Node& parent);
    void removeFromParent();
    void removeChildren();
    void toTop();  // above its siblings
    void toBack(); // below its siblings
    void setIndex(int index);
    int index() const;

    Node* parent() const { return _parent; }
    const std::vector<Ref<Node>>& children() const { return _children; }
    int childCount() const { return static_cast<int>(_children.size()); }
    // Searches the whole subtree, children before grandchildren. Returns null if no object has this name.
    Node* find(std::string_view name);
    bool contains(const Node& other) const;
    bool isOnStage() const;

    // --- Place: the pivot's position in the parent. The object scales, rotates and turns about the pivot.
    float x() const { return _x; }
    float y() const { return _y; }
    Point position() const { return {_x, _y}; }
    void setX(float x) { setPosition(x, _y); }
    void setY(float y) { setPosition(_x, y); }
    void setPosition(float x, float y);
    void setPosition(Point p) { setPosition(p.x, p.y); }
    void moveBy(float dx, float dy) { setPosition(_x + dx, _y + dy); }

    Point pivot() const { return {_pivotX, _pivotY}; }
    void setPivot(float x, float y); // in the object's own coordinates
    // Sets the pivot as fractions of the bounds: (0.5, 0.5) is the middle, (0.5, 1) that of the lower edge.
    void alignPivot(float fractionX = 0.5f, float fractionY = 0.5f);

    float scaleX() const { return _scaleX; }
    float scaleY() const { return _scaleY; }
    void setScale(float scale) { setScale(scale, scale); }
    void setScale(float x, float y); // a negative scale mirrors
    float rotation() const { return _rotation; }
    void setRotation(float radians);
    float skew() const; // the angle by which the object leans to the side, like a tree in the wind
    void setSkew(float radians);

    // The angle by which the object is turned about the vertical axis through its pivot, in perspective.
    float turn() const;
    void setTurn(float radians);
    // Returns whether the viewer sees the back; the parents' turns count, too.
    bool showsBack() const;

    // --- Bounds: the smallest rectangle around this object and all its children, hidden ones too, in the
    // coordinates of its parent or of `space`. What a clip cuts off doesn't count.
    Rect bounds() const { return _parent ? boundsIn(*_parent) : boundsIn(*this); }
    Rect boundsIn(const Node& space) const;
    float width() const { return bounds().width; }
    float height() const { return bounds().height; }
    // The size that the object would have without its rotation, skew and turn.
    Size unrotatedSize() const;
    // Scales the object to this size. Quad, Text, TiledImage and others instead change a size of their own.
    virtual void setSize(float width, float height);
    void setWidth(float width) { setSize(width, size().height); }
    void setHeight(float height) { setSize(size().width, height); }
    Point toStage(Point ownPoint) const;
    Point fromStage(Point stagePoint) const;

    // --- Look.
    float alpha() const { return _alpha; }
    void setAlpha(float alpha);
    bool isVisible() const { return _isVisible; }
    void setVisible(bool isVisible);
    void show() { setVisible(true); }
    void hide() { setVisible(false); }
    bool isShown() const; // whether this object and all its parents are visible
    // Fades the object in. It can be touched from the beginning.
    void appear(double seconds = 0.2);
    // Gives the whole subtree a shadow, glow, blur or greyness, cached while the content doesn't change.
    void setFilter(const Filter& filter);
    void clearFilter();
    // Shows only what lies in the rectangle, in own coordinates, and takes touches only there. The content
    // fades out towards the upper and lower edge, over `fadeAbove` and `fadeBelow` units. A rectangle exactly
    // as wide as the stage also shows the side margins.
    void setClip(std::optional<Rect> clip, float fadeAbove = 0, float fadeBelow = 0);
    // Shows only what lies in the circle, in own coordinates. The radius can be animated at little cost.
    void setCircularMask(Point center, float radius);

    // --- Touch. An untouchable subtree lets a touch fall through to what lies below it.
    bool isTouchable() const { return _isTouchable; }
    void setTouchable(bool isTouchable) { _isTouchable = isTouchable; }
    void onTouch(TouchListener listener);
    void onSwipe(SwipeListener listener);
    // The topmost touchable object under a point (own coordinates), or null.
    Node* hit(Point ownPoint);

    // --- Events. An event reaches the listeners of this object and, if it bubbles, those of all its parents.
    void on(std::string name, Listener listener);
    void off(std::string_view name);
    void raise(std::string name, Json data = {}, Bubbles bubbles = Bubbles::NO);
    void raise(Event event, Bubbles bubbles = Bubbles::NO);
    void clearListeners();

    // --- Steps: delayed calls, timers, tweens and the like (see Steps.h). They begin once the object is on
    // the stage, and pause when it or a parent is paused. When the object is taken off the stage, every() and
    // everyTick() pause until it comes back; after(), tween() and timeline() are dropped, unless it is back
    // before the next step of the clock.
    Steps& steps();
    Steps::Handle after(double seconds, Steps::Action action)
    {
        return steps().after(seconds, std::move(action));
    }
    Steps::Handle every(double seconds, Steps::Action action)
    {
        return steps().every(seconds, std::move(action));
    }
    Steps::Handle everyTick(std::function<void(double elapsed)> action)
    {
        return steps().everyTick(std::move(action));
    }
    Steps::Handle tween(double seconds, Motion motion)
    {
        return steps().tween(*this, seconds, std::move(motion));
    }
    Timeline timeline() { return steps().timeline(); }
    void stopTweens();
    void endTweens(); // jumps to the end of all tweens of this object, without calling their `then`
    void pause() { steps().pause(); }
    void resume() { steps().resume(); }

    // --- For finding objects, and for controlling the app from outside.
    const std::string& name() const;
    void setName(std::string name);
    virtual std::string text() const { return {}; } // the text that the object shows
    virtual std::string pictureName() const { return {}; }

protected:
    // The current size: passing it to setSize() changes nothing.
    virtual Size size() const { return unrotatedSize(); }
    // The rectangle that the object's own drawing fills, children not counted.
    virtual Rect ownBounds() const { return {}; }
    // Returns whether a touch at this point hits the object itself, children not counted.
    virtual bool isTouchedAt(Point ownPoint) const { return ownBounds().contains(ownPoint); }
    // Draws the object itself. Its children are drawn afterwards.
    virtual void paint(Painter& painter, const Matrix& toScreen, float alpha) {}
    // To be called after every change of the object's look.
    void markChanged() { _hasAnyChanged = true; }
    // Makes two children the sides of a Card: only the one that faces the viewer shows and takes touches.
    void setSides(Node& front, Node& back);

private:
    friend class Canvas;
    friend class Sequence;
    friend class Stage;
    friend class Steps;
    friend class Touches;
    friend class Tween;
    struct Extras; // members that few objects need, see NodeExtras.h

    void insert(Node* child, int index);
    void detach();
    void updateHasEffect();
    const Node* hiddenSide() const; // of a card; null for other objects
    // Returns a matrix like `parentMatrix`, but from this object's own coordinates instead of its parent's.
    Matrix matrixUnder(const Matrix& parentMatrix) const;
    // Like matrixUnder(), but mirrored for the back of a card. All three functions ignore setTurn().
    Matrix flatMatrixUnder(const Matrix& parentMatrix) const;
    Matrix flatMatrixToRoot() const;
    // Maps own coordinates to the parent's. A turned object gets narrower, but without perspective.
    Matrix matrixToParent() const;
    Matrix matrixToRoot() const;
    struct FlatPoint; // a point of the screen, moved to where it would be if no object were turned
    FlatPoint flatPointOf(Point stagePoint) const;
    // Like hit(), but also finds untouchable objects that have touch listeners.
    Node* hitEvenUntouchable(Point ownPoint);
    enum class Targets
    {
        TOUCHABLE,
        LISTENING_TOO,
        ONLY_LISTENING // within an untouchable object: only objects with touch listeners, and their children
    };
    Node* hitAt(const FlatPoint& flatPoint, Targets wanted);
    bool hasTouchListener() const;
    Rect boundsUnder(const Matrix& matrix) const;
    Rect contentBoundsUnder(const Matrix& matrix) const; // like boundsUnder(), but ignores this object's clip

    // The steps of the nearest parent that has any, or null. This object's steps pause with them.
    const Steps* stepsAbove() const;
    Steps::State stateAbove() const;
    bool isRunning() const;
    void updateSteps(Steps::State parentState);
    void updateStepsBelow(Steps::State parentState);
    void takeStepsBelow(Steps::List& takenSteps);
    bool anyTweenEndsBelow(double seconds, double maxDuration) const;

    void draw(Painter& painter, const Matrix& parentToScreen, float parentAlpha);
    void drawChildren(Painter& painter, const Matrix& toScreen, float alpha);
    void drawWithEffects(Painter& painter, const Matrix& toScreen, float alpha);
    void drawFilter(Painter& painter, const Matrix& toScreen, float alpha);
    void drawMasked(Painter& painter, const Matrix& toScreen, float alpha);
    void drawContent(Painter& painter, const Matrix& toScreen, float alpha);
    Extras& extras();

    static inline bool _hasAnyChanged = true; // since the last Stage::takeChanged()

    // For fast drawing, objects are kept small, and the members that drawing reads come first.
    float _alpha = 1;
    float _x = 0, _y = 0;
    float _pivotX = 0, _pivotY = 0;
    float _scaleX = 1, _scaleY = 1;
    float _sine = 0, _cosine = 1; // of the rotation
    float _rotation = 0;
    bool _isVisible = true;
    bool _isTouchable = true;
    bool _isSkewed = false;
    bool _hasEffect = false; // has a filter, clip, mask or turn, or is a Card
    std::vector<Ref<Node>> _children;
    Node* _parent = nullptr;
    std::unique_ptr<Extras> _extras;
};

// Inline, for games that move thousands of objects at once.
inline void Node::setPosition(float x, float y)
{
    if (x == _x && y == _y)
        return;
    _x = x;
    _y = y;
    markChanged();
}

inline void Node::setRotation(float radians)
{
    if (radians == _rotation)
        return;
    _rotation = radians;
    _sine = std::sin(radians);
    _cosine = std::cos(radians);
    markChanged();
}

} // namespace stage
