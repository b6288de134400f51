#pragma once

#include "stage/time/Steps.h"

#include <functional>
#include <string>
#include <vector>

// The board on which players write each other short messages: a database of its own, which tells every new
// one to whoever listens.
namespace MessageService
{

struct Message
{
    std::string sender;
    std::string text;
    double time = 0; // in milliseconds, see Date
};

// Calls `heard` with all messages there are, then with each new one, in their order.
void listen(stage::Steps& owner, std::function<void(const std::vector<Message>& messages)> heard);
void send(stage::Steps& owner, const std::string& text, std::function<void()> sent);

} // namespace MessageService
