#pragma once

#include "stage/display/Node.h"
#include "stage/text/Text.h"

namespace profile
{

// A veil over the whole screen while something takes its time. It takes every touch, and says what is going
// on.
class Preloader : public stage::Node
{
public:
    Preloader();

    // Sets the message without making the veil visible.
    void setMessage(const std::string& message) { _message->setText(message); }

private:
    stage::Ref<stage::Text> _message;
};

} // namespace profile
