#pragma once

#include "stage/display/Node.h"

#include <functional>
#include <string>

namespace stage
{

// A question or message above everything, which takes every touch until one of its buttons is pressed.
class Alert : public Node
{
public:
    struct Choice
    {
        std::string caption;
        std::function<void()> action;
    };
    // Shows itself on the stage and goes when it is answered. The second choice may be left out.
    static Ref<Alert> show(std::string title, std::string message, Choice first, Choice second = {});

    Alert(std::string title, std::string message, Choice first, Choice second);

private:
    void answer(const Choice& choice);

    Ref<Node> _sheet;
};

// A short message at the lower edge that leaves by itself.
void showToast(std::string message, double seconds = 2.5);

} // namespace stage
