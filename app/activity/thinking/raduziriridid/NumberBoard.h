#pragma once

#include "app/view/base/GameNode.h"

#include <functional>

namespace raduziriridid
{

// Twelve keys to write a number with.
class NumberBoard : public GameNode
{
public:
    // `onKey` gets the key: a digit, MINUS or BACKSPACE.
    NumberBoard(stage::Ref<GameContent> content, const std::function<void(char)>& onKey);
};

} // namespace raduziriridid
