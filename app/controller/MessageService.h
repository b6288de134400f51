#pragma once

#include "stage/time/Steps.h"

#include <functional>
#include <string>
#include <vector>

// The board on which players write each other short messages. It has its own database, which sends each new
// message to all who listen.
namespace MessageService
{

struct Message
{
    std::string sender;
    std::string text;
    double time = 0; // in milliseconds since 1970
};

// Calls `onMessages` with all messages there are, ordered by time, then with each new one.
void listen(stage::Steps& owner, std::function<void(const std::vector<Message>& messages)> onMessages);
void send(stage::Steps& owner, const std::string& text, std::function<void()> onSent);

} // namespace MessageService
