#pragma once

#include "stage/controls/TextKey.h"

#include <string>

namespace stage
{

class Node;

// The text field that takes what is typed. It calls Stage::setTextFocus when it gains or loses the focus.
// Private to the stage.
class TextFocus
{
public:
    virtual ~TextFocus() = default;

    virtual void type(const std::string& characters) = 0;
    virtual void press(TextKey key) = 0;
    // Called when a finger comes down elsewhere, or another field takes the focus.
    virtual void leave() = 0;
    virtual const Node& field() const = 0;
};

} // namespace stage
