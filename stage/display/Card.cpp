/*
 * Adds both sides as children, then registers them through setSides().
 */
#include "stage/display/Card.h"

namespace stage
{

Card::Card(Ref<Node> front, Ref<Node> back) : _front(add(std::move(front))), _back(add(std::move(back)))
{
    setSides(*_front, *_back);
}

} // namespace stage
