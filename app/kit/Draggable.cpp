/*
 * Turns touches on a node into lifting, dragging and dropping. makeDraggable() installs a touch
 * handler that creates a HeldPiece when a touch begins, passes moves to its follow(), and ends
 * with letGo() or putBack(). The HeldPiece remembers how the piece was before the lift and undoes
 * its own changes at the end. Its constructor depends on order: the home is recorded before
 * `lifted` runs, the drag's starting points after it, because `lifted` may move the piece to
 * another layer.
 */
#include "app/kit/Draggable.h"

#include "stage/Stage.h"

#include <algorithm>
#include <memory>
#include <optional>

using namespace stage;

namespace
{

constexpr float GROWTH = 8; // units that a held piece's longer side gains
constexpr Color HELD_GLOW = 0xFFFF80;
constexpr double GLIDE_TIME = 0.08;

// A piece that the finger holds, from the moment it is lifted until it is dropped.
class HeldPiece
{
public:
    HeldPiece(Node& piece, const Drag& drag, const Touch& touch)
        : _piece(piece), _drag(drag), _layer(piece.parent()), _index(piece.index())
    {
        const Point liftedFrom = piece.position();
        piece.endTweens(); // a moving piece's destination becomes its home
        _home = piece.position();
        _homeScale = scaleOf(piece);
        // Ending the tweens made the piece jump to its destination. It goes back to where the
        // finger touched it, so the jump doesn't show.
        piece.setPosition(liftedFrom);
        if (drag.lifted)
            drag.lifted();
        piece.toTop();
        // Measured after `lifted`, in the coordinates of the parent that the piece has now. As
        // _target starts here, a snap to the same place starts no glide.
        _pieceStart = _target = piece.position();
        _scale = scaleOf(piece);
        _pivot = piece.pivot();
        _fingerStartOnStage = touch.position;
        _fingerStart = touch.in(*piece.parent());
        if (drag.bounds)
            _bounds = drag.bounds();
        grow();
        if (drag.glows)
            setChosen(piece, true, HELD_GLOW);
    }

    void follow(const Touch& touch)
    {
        const Node& layer = *_piece.parent();
        // The height follows the finger's distance from its start but doesn't shrink again. With a
        // limit of 60, a finger 20 away gives 20, one 80 away gives 60, and on its way back it
        // stays 60.
        _heightAboveFinger = std::clamp((touch.position - _fingerStartOnStage).length(), _heightAboveFinger,
                                        _drag.heightAboveFinger);
        const Point wantedPosition =
            _pieceStart + layer.fromStage(touch.position - Point{0, _heightAboveFinger}) - _fingerStart;
        // `snap` takes precedence: when it is set, `bounds` isn't applied to the position.
        if (_drag.snap)
            return glideTo(_drag.snap(wantedPosition));
        if (_bounds)
            return _piece.setPosition(std::clamp(wantedPosition.x, _bounds->left(), _bounds->right()),
                                      std::clamp(wantedPosition.y, _bounds->top(), _bounds->bottom()));
        _piece.setPosition(wantedPosition);
        keepOnScreen();
    }

    void letGo()
    {
        // The piece may still be gliding; it is put at its target at once, so that `dropped` finds
        // it in its final place.
        if (_drag.snap)
        {
            _piece.stopTweens();
            _piece.setPosition(_target);
        }
        _piece.setScale(_scale.x, _scale.y);
        _piece.setPivot(_pivot.x, _pivot.y);
        if (_drag.glows)
            setChosen(_piece, false);
    }

    void putBack()
    {
        // Must come first: it restores the scale from after the lift, which the home scale then
        // replaces. The home position is set last, as it belongs to the original layer's
        // coordinates.
        letGo();
        _layer->addAt(_piece, _index);
        _piece.setScale(_homeScale.x, _homeScale.y);
        _piece.setPosition(_home);
    }

private:
    static Point scaleOf(const Node& piece) { return {piece.scaleX(), piece.scaleY()}; }

    // Enlarges the piece about its middle, wherever its pivot is.
    void grow()
    {
        const Rect bounds = _piece.boundsIn(_piece);
        // A piece 32 long gets the factor 1 + 8 / 32 = 1.25 and grows to 40. Using GROWTH as the
        // smallest divisor avoids a division by zero and limits the factor to 2.
        const float factor = 1 + GROWTH / std::max({bounds.width, bounds.height, GROWTH});
        const Point middle = bounds.center();
        // Moves the pivot so that the middle stays in place. With the middle at 16, the pivot at 0
        // and a factor of 1.25, the new pivot is 16 - 16 / 1.25 = 3.2, and (16 - 3.2) * 1.25 is 16
        // again.
        const Point pivot = middle - (middle - _pivot) * (1 / factor);
        _piece.setScale(_scale.x * factor, _scale.y * factor);
        _piece.setPivot(pivot.x, pivot.y);
    }

    void glideTo(Point target)
    {
        // Without this, each small move of the finger within a cell would start the glide anew.
        if (target == _target)
            return;
        _target = target;
        _piece.tween(GLIDE_TIME, {.x = target.x, .y = target.y});
    }

    void keepOnScreen()
    {
        // Measures the whole picture, not just the position. An edge at -5 gives a push of 5, one
        // 10 beyond the far end gives -10, and a piece inside gives 0. If it sticks out on both
        // sides, the left or top edge wins.
        const Rect stageBounds = _piece.boundsIn(Stage::get().root());
        const auto neededPush = [](float from, float to, float stageEnd)
        { return from < 0 ? -from : std::min(0.f, stageEnd - to); };
        const Point push = {neededPush(stageBounds.left(), stageBounds.right(), Stage::WIDTH),
                            neededPush(stageBounds.top(), stageBounds.bottom(), Stage::get().height())};
        const Node& layer = *_piece.parent();
        // The push is in stage units, so it is added in stage coordinates and converted back; the
        // layer may be scaled or moved.
        _piece.setPosition(layer.fromStage(layer.toStage(_piece.position()) + push));
    }

    Node& _piece;
    const Drag& _drag;
    Ref<Node> _layer;
    int _index;
    // In the coordinates of the original layer, unlike the points below, since `lifted` may change
    // the parent.
    Point _home, _homeScale;
    Point _fingerStartOnStage;
    float _heightAboveFinger = 0; // grows up to _drag.heightAboveFinger
    // In the coordinates of the piece's parent, like `_target` and `_bounds`.
    Point _pieceStart, _fingerStart;
    Point _target; // where the piece glides to
    Point _scale, _pivot;
    std::optional<Rect> _bounds;
};

} // namespace

void makeDraggable(Node& piece, Drag drag)
{
    piece.onTouch(
        [&piece, drag = std::move(drag), heldPiece = std::shared_ptr<HeldPiece>()](const Touch& touch) mutable
        {
            if (touch.began())
            {
                Stage::get().cancelOnOtherFinger();
                heldPiece = std::make_shared<HeldPiece>(piece, drag, touch);
                return;
            }
            // Later events of this touch are then ignored, and `dropped` isn't called.
            if (!piece.isOnStage()) // removed meanwhile, perhaps with the whole game
                heldPiece = nullptr;
            if (!heldPiece)
                return;
            if (touch.moved())
                return heldPiece->follow(touch);
            // Emptied before the callbacks run, so the handler no longer holds the piece when
            // `dropped` is called.
            const auto releasedPiece = std::exchange(heldPiece, nullptr);
            const bool canStay = drag.bounds || drag.snap; // such a piece is always in a permitted place
            // A piece that is put back gets no call of `dropped`. One with `bounds` or `snap`
            // does, even when the touch was cancelled.
            if (touch.cancelled() && !canStay)
                return releasedPiece->putBack();
            releasedPiece->letGo();
            if (drag.dropped)
                drag.dropped();
        });
}
