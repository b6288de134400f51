#pragma once

#include "stage/data/Json.h"

#include <any>
#include <functional>
#include <string>

namespace stage
{

class Node;

// What an object tells whoever listens: a name and a small record.
//     raise("update_score", {{"type", "time"}, {"time", 3}});
//     board->on("update_score", [this](const Event& e) { if (e["type"] == "time") ... });
// An event is delivered at once, first to the object's own listeners, then, if it bubbles, to its parents'.
struct Event
{
    std::string name;
    Json data;
    Node* target = nullptr; // who raised it
    std::any detail;        // for the rare event that hands over more than a record can hold

    const Json& operator[](const char* key) const { return data[key]; }
};

using Listener = std::function<void(const Event&)>;

enum class Bubbles
{
    NO,
    YES
};

} // namespace stage
