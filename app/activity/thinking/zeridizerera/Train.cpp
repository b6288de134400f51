/*
 * Draws the train, lets the player swap the boxes on its wagons, and applies operators to the
 * links between them. The arithmetic is left to _cargo, while the boxes and links show its state.
 * A position in _boxes or _links is also the index given to _cargo, so the vectors must keep the
 * same order as the cargo. load() resets all of them together.
 */
#include "app/activity/thinking/zeridizerera/Train.h"

#include "app/kit/Chosen.h"
#include "stage/display/Particles.h"

#include <algorithm>

using namespace stage;

namespace zeridizerera
{

namespace
{

constexpr float FIRST_WAGON_X = 365, WAGON_DISTANCE = 270; // of the wagons' middles
constexpr float DECK_Y = -114, LINK_Y = -65;               // above the rail

float wagonX(float wagonIndex)
{
    return FIRST_WAGON_X + WAGON_DISTANCE * wagonIndex;
}

// Gives the vector's size when the piece is missing, so callers must pass a piece that is in the
// vector.
template <class Piece> int indexOf(const std::vector<Ref<Piece>>& pieces, const Piece* piece)
{
    return static_cast<int>(std::ranges::find(pieces, piece, &Ref<Piece>::get) - pieces.begin());
}

} // namespace

Train::Train(Ref<GameContent> content) : GameNode(std::move(content))
{
    const auto smoke = add<Particles>(this->content()->assets->particles("smoke"), texture("smoke"));
    smoke->setPosition(62, -212);
    smoke->start();

    addPart("link_inactive", 270, LINK_Y + 15);
    // The half index puts a link midway between two wagons: wagonX(0.5) is 500, between 365 and
    // 635.
    for (int i = 0; i < Cargo::LINK_COUNT; ++i)
        addLink(wagonX(static_cast<float>(i) + 0.5f));
    addPart("train_locomotive", 130, 0);
    for (int i = 0; i < Cargo::BOX_COUNT; ++i)
        addPart("train_cargo", wagonX(static_cast<float>(i)), 0);
    for (int i = 0; i < Cargo::BOX_COUNT; ++i)
        addBox(wagonX(static_cast<float>(i)));
    steps().everyFrame([this](double elapsed) { bounce(elapsed); });
}

void Train::addPart(const char* picture, float x, float bottom)
{
    const auto part = add<Image>(texture(picture));
    part->alignPivot(0.5f, 1);
    part->setPosition(x, bottom);
    part->setTouchable(false);
}

void Train::addLink(float x)
{
    const auto link = add<OperandLink>(content());
    link->setPosition(x, LINK_Y);
    link->onTriggered(
        [this, &link = *link]
        {
            play(SoundManager::SELECT);
            selectLink(&link == _selectedLink ? nullptr : &link);
        });
    _links.push_back(link);
}

void Train::addBox(float x)
{
    const auto box = add<CargoBox>(*content());
    box->setPosition(x, DECK_Y);
    box->onTriggered(
        [this, &box = *box]
        {
            play(SoundManager::SELECT);
            // Remembered before selectBox() changes it. The first tap selects, a tap on the same
            // box only deselects, and a tap on another box deselects and exchanges the two.
            CargoBox* const other = _selectedBox;
            selectBox(other ? nullptr : &box);
            if (other && other != &box)
                exchange(*other, box);
        });
    _boxes.push_back(box);
}

// The train squats on its wheels once a second.
void Train::bounce(double elapsed)
{
    constexpr float SQUASH = 0.02f;
    _bounceTime += elapsed;
    // The height goes from 1 down to 0.98 at half a second and back to 1 at the full second.
    setScale(1, 1 - SQUASH * static_cast<float>(std::abs(std::sin(_bounceTime * PI))));
}

void Train::load(const Cargo::Numbers& numbers)
{
    _cargo = Cargo(numbers);
    selectBox(nullptr);
    selectLink(nullptr);
    // Numbers go to the boxes by their present places, so earlier exchanges needn't be undone.
    for (int i = 0; i < Cargo::BOX_COUNT; ++i)
        _boxes[i]->showNumber(numbers[i]);
    for (const auto& link : _links)
        link->clear();
}

void Train::refuseOperations()
{
    for (const auto& link : _links)
        link->refuseOperation();
}

void Train::selectBox(CargoBox* box)
{
    if (_selectedBox)
        setChosen(*_selectedBox, false);
    _selectedBox = box;
    if (box)
        setChosen(*box, true);
}

void Train::selectLink(OperandLink* link)
{
    if (_selectedLink)
        setChosen(*_selectedLink, false);
    _selectedLink = link;
    if (!link)
        return;
    setChosen(*link, true);
    // Raised after _selectedLink is set, so that a listener finds hasSelectedLink() true.
    raise(SELECT_LINK);
}

void Train::exchange(CargoBox& box, CargoBox& other)
{
    constexpr double SLIDE_TIME = 0.3;
    const int from = indexOf(_boxes, &box), to = indexOf(_boxes, &other);
    _cargo.exchange(from, to);
    // Keeps _boxes in wagon order, in step with _cargo. For places 0 and 2, the first box slides
    // to x 905 and the other to 365.
    std::swap(_boxes[from], _boxes[to]);
    box.toTop();
    box.tween(SLIDE_TIME, {.x = wagonX(static_cast<float>(to))});
    other.tween(SLIDE_TIME, {.x = wagonX(static_cast<float>(from))});
}

void Train::setOperand(Operation operation)
{
    // A link must be selected, so check hasSelectedLink() first. The reference is taken before
    // selectLink(nullptr) clears the pointer.
    OperandLink& link = *_selectedLink;
    selectLink(nullptr);
    link.addOperand(operation);
    const auto move = _cargo.useLink(indexOf(_links, &link), operation);
    if (!move)
    {
        after(REFUSAL_TIME, [&link] { link.refuseOperation(); });
        return raise(INVALID_RESULT);
    }
    CargoBox& from = *_boxes[move->from];
    // This box gives its number away; if it stayed selected, the next tap on a box would exchange
    // it.
    if (&from == _selectedBox)
        selectBox(nullptr);
    from.giveNumber(*_boxes[move->to], *_cargo.number(move->to));
}

} // namespace zeridizerera
