#pragma once

#include "app/view/profile/TitledSheet.h"

#include <functional>
#include <vector>

namespace profile
{

// A message or question. It closes when one of its keys is pressed.
class Dialog : public TitledSheet
{
public:
    struct Choice
    {
        std::string caption;
        std::function<void()> action;
    };
    Dialog(stage::Size size, const std::string& title, const std::string& message,
           const std::vector<Choice>& choices);

private:
    void answer(const Choice& choice);
};

} // namespace profile
