#pragma once

#include "stage/data/Xml.h"

#include <string>

// The names under which an activity's results are kept, on the device and online: the category's name
// ("spaceperception") and the activity's own name ("RarozUzi").
struct ActivityKey
{
    std::string category;
    std::string activity;

    static ActivityKey ofDocument(const stage::Xml& dataDocument);
    // Makes the key from an activity's entry in the policy document, for when its data document isn't loaded.
    static ActivityKey ofEntry(const stage::Xml& entry);

    bool operator==(const ActivityKey&) const = default;
};

// What a category is called where players read it: "space perception" for "spaceperception".
std::string shownCategory(const std::string& category);
