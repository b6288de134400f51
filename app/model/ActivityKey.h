#pragma once

#include "stage/data/Xml.h"

#include <string>
#include <string_view>

// The names under which an activity's results are kept, on the device and online: those of its category
// ("spaceperception") and its own ("RarozUzi").
struct ActivityKey
{
    std::string category;
    std::string activity;

    // From the activity's data document.
    static ActivityKey ofDocument(const stage::Xml& dataDocument);
    // From its class, "attention.rarozuzi.RarozUzi", where no data document is loaded.
    static ActivityKey ofClass(std::string_view qualifiedName);

    bool operator==(const ActivityKey&) const = default;
};
