#pragma once

#include "stage/display/Node.h"

namespace stage
{

// An object with two sides. Only the side that faces the viewer shows, also while the card or a parent is
// turning. Centre both sides on the card's own origin. Turning the card by PI flips it:
//     card->tween(0.5, {.turn = card->isFlipped() ? 0 : PI});
class Card : public Node
{
public:
    Card(Ref<Node> front, Ref<Node> back);

    Node& front() const { return *_front; }
    Node& back() const { return *_back; }
    bool isFlipped() const { return showsBack(); }

private:
    friend class Node;
    Ref<Node> _front;
    Ref<Node> _back;
};

} // namespace stage
