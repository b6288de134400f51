/*
 * Animates a display object by interpolating a list of tracks, one for each property that moves.
 * The tracks stay empty until begin() fills them from the object's current values, so a tween
 * starts from wherever the object is by then. It next removes the same properties from the
 * object's other tweens, which it finds through the list in the object's extras. From then on,
 * apply() writes the interpolated values with every frame. The object is held weakly, so a tween
 * doesn't keep it alive.
 */
#include "stage/time/Tween.h"

#include "stage/display/NodeExtras.h"

#include <algorithm>
#include <cmath>

namespace stage
{

// The base class takes `then` out of the motion before the rest is moved into _motion. The
// object's list holds a plain pointer, which onDropped() removes again.
Tween::Tween(Node& object, double seconds, Motion motion, const void* sequence)
    : Transition(seconds, motion.ease, std::move(motion.then)), _object(object.extras().self),
      _motion(std::move(motion)), _sequence(sequence)
{
    object.extras().tweens.push_back(this);
}

void Tween::onDropped()
{
    if (const auto object = _object.lock())
        std::erase(object->extras().tweens, this);
}

bool Tween::isOffStage() const
{
    const auto object = _object.lock();
    return !object || !object->isOnStage() || Transition::isOffStage();
}

void Tween::begin()
{
    if (_motion.onStart)
        _motion.onStart();
    // Locked only after onStart, which may cancel this tween, destroy the object or set the values
    // from which the tracks start.
    const auto object = _object.lock();
    if (!isWaiting() || !object)
        return;
    // The tracks must be filled first, since takeOverProperties() compares them with those of the
    // other tweens.
    fillTracks(*object);
    takeOverProperties(*object);
}

void Tween::fillTracks(Node& object)
{
    const auto addTrack = [this](Property property, float from, std::optional<float> target)
    {
        if (target)
            _tracks.push_back({property, from, *target});
    };
    const auto addRelativeTrack = [&addTrack](Property property, float from, std::optional<float> change)
    {
        // A relative change becomes a fixed target here: from 100, a change of -30 gives a track
        // from 100 to 70.
        if (change)
            addTrack(property, from, from + *change);
    };

    // On an arc, both tracks hold the angle, not a coordinate; apply() turns it into x and y. With
    // a track for each axis, another tween can still take over just one of them.
    if (_motion.arc)
    {
        addTrack(Property::X, _motion.arc->from, _motion.arc->to);
        addTrack(Property::Y, _motion.arc->from, _motion.arc->to);
    }
    else
    {
        _motion.x ? addTrack(Property::X, object.x(), _motion.x)
                  : addRelativeTrack(Property::X, object.x(), _motion.dx);
        _motion.y ? addTrack(Property::Y, object.y(), _motion.y)
                  : addRelativeTrack(Property::Y, object.y(), _motion.dy);
    }
    addTrack(Property::ALPHA, object.alpha(), _motion.alpha);
    // A scale for one axis wins over the common one: with scale 2 and scaleX 3, the tracks end at
    // 3 and 2.
    addTrack(Property::SCALE_X, object.scaleX(), _motion.scaleX ? _motion.scaleX : _motion.scale);
    addTrack(Property::SCALE_Y, object.scaleY(), _motion.scaleY ? _motion.scaleY : _motion.scale);
    _motion.rotation ? addTrack(Property::ROTATION, object.rotation(), _motion.rotation)
                     : addRelativeTrack(Property::ROTATION, object.rotation(), _motion.spin);
    if (_motion.width)
        addTrack(Property::WIDTH, object.width(), _motion.width);
    if (_motion.height)
        addTrack(Property::HEIGHT, object.height(), _motion.height);
    addTrack(Property::TURN, object.turn(), _motion.turn);
}

void Tween::takeOverProperties(Node& object)
{
    // Ended tweens are destroyed last: what they hold may destroy anything, this tween too.
    std::vector<std::shared_ptr<Step>> endedTweens;
    // Walks over a copy, because dropping a tween removes it from the object's list.
    for (Tween* other : std::vector(object.extras().tweens))
    {
        const bool isSameSequence = _sequence && _sequence == other->_sequence;
        // A tween without tracks hasn't begun or moves no property, so there is nothing to take
        // from it.
        if (other == this || isSameSequence || other->_tracks.empty())
            continue;
        std::erase_if(other->_tracks,
                      [this](const Track& theirs)
                      {
                          return std::ranges::any_of(_tracks,
                                                     [&theirs](const Track& ours)
                                                     { return ours.property == theirs.property; });
                      });
        if (other->_tracks.empty())
        {
            endedTweens.push_back(other->shared_from_this());
            other->drop();
        }
    }
}

void Tween::apply(float progress)
{
    // Holds the object until the end of the call, as onUpdate may release the last other reference
    // to it.
    const auto keptAlive = _object.lock();
    if (!keptAlive)
    {
        drop();
        return;
    }
    Node& object = *keptAlive;
    for (const auto& [property, from, to] : _tracks)
    {
        const float value = std::lerp(from, to, progress);
        switch (property)
        {
        case Property::X:
            object.setX(_motion.arc ? _motion.arc->center.x + _motion.arc->radius * std::cos(value) : value);
            break;
        case Property::Y:
            object.setY(_motion.arc ? _motion.arc->center.y + _motion.arc->radius * std::sin(value) : value);
            break;
        case Property::ALPHA:
            object.setAlpha(value);
            break;
        case Property::SCALE_X:
            // setScale() sets both axes, so the other one is passed on unchanged.
            object.setScale(value, object.scaleY());
            break;
        case Property::SCALE_Y:
            object.setScale(object.scaleX(), value);
            break;
        case Property::ROTATION:
            object.setRotation(value);
            break;
        case Property::WIDTH:
            object.setWidth(value);
            break;
        case Property::HEIGHT:
            object.setHeight(value);
            break;
        case Property::TURN:
            object.setTurn(value);
            break;
        }
    }
    if (_motion.onUpdate)
        _motion.onUpdate();
}

} // namespace stage
