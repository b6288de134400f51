#pragma once

#include "stage/display/Shape.h"

#include <optional>
#include <vector>

namespace stage
{

// How a scroller places its items: row by row, in one column or several.
struct ScrollerLayout
{
    int columns = 1;
    float gapX = 0, gapY = 0;
    float padding = 0;
    std::optional<Size> cellSize; // the same room for each item, whatever its size
    bool isCentered = true;       // centres the columns in the window
};

// A window on a longer column of items: a list, or tiles in rows. A finger drags the column, which glides on
// and stops softly; a drag doesn't press what it started on. The column fades out at an edge of
// the window if it goes on beyond that edge. Items far outside the window are not drawn.
class Scroller : public Node
{
public:
    Scroller(float width, float height, ScrollerLayout layout = {});

    void addItem(Ref<Node> item);
    // The other items close the gap in `CLOSE_UP_TIME` seconds. The list scrolls only if it would
    // otherwise end above the lower edge of the window.
    void removeItem(const Node& item);
    static constexpr double CLOSE_UP_TIME = 0.25;
    void clearItems();
    const std::vector<Ref<Node>>& items() const { return _items; }
    // Places the items again after their sizes have changed.
    void arrange() { arrange(0); }

    float scrollY() const { return _scrollY; }
    float maxScrollY() const;
    void scrollTo(float y, double seconds = 0);
    void scrollBy(float distance); // smoothly; adds to a scroll that is still under way
    void setSize(float width, float height) override;

    // For lists of game pieces that are tapped with two thumbs in turn. On other lists that can scroll, a
    // second finger cancels a tap.
    void allowTwoThumbs() { _allowsTwoThumbs = true; }

protected:
    Size size() const override { return _size; }
    Rect ownBounds() const override { return {0, 0, _size.width, _size.height}; }

private:
    void arrange(double seconds);
    void onFinger(const Touch& touch);
    void beginTouch();
    void drag(float dy);
    void endTouch();
    void advance(double elapsed);
    void setScrollY(float y);
    void fadeBar(float seconds);

    Size _size;
    ScrollerLayout _layout;
    bool _allowsTwoThumbs = false;
    Ref<Node> _content;
    Ref<Shape> _bar;
    std::vector<Ref<Node>> _items;
    struct Slot
    {
        Ref<Node> node; // holds the item; a child of `_content`
        float top = 0, bottom = 0;
    };
    std::vector<Slot> _slots; // one for each item
    float _contentHeight = 0;

    enum class State
    {
        RESTING,
        TOUCHED, // the finger hasn't moved far enough for a drag
        DRAGGED,
        GLIDING,
        ANIMATED // scrolling to `_targetScrollY` by `_animation`
    };
    State _state = State::RESTING;
    float _scrollY = 0;
    float _draggedScrollY = 0; // the scroll position that the finger asks for
    float _speed = 0;          // units a second
    struct TrailPoint
    {
        double time;
        float y;
    };
    std::vector<TrailPoint> _trail; // values of `_draggedScrollY` since the finger came down
    Steps::Handle _animation;
    float _targetScrollY = 0; // scroll position where the animation ends
};

} // namespace stage
