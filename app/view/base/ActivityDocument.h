#pragma once

#include "app/model/ActivityKey.h"
#include "stage/data/Json.h"
#include "stage/data/Xml.h"

#include <string>
#include <vector>

// The data document that every activity carries: its names, its full score, its how-to-play captions, and
// whatever its game keeps there, most of all its levels.
class ActivityDocument
{
public:
    ActivityDocument() = default;
    explicit ActivityDocument(stage::Xml root) : xml(std::move(root)) {}

    ActivityKey key() const { return ActivityKey::ofDocument(xml); }
    std::string nickname() const { return xml.child("activity").attribute("nickname"); }
    int fullScore() const;

    // In the player's language, if the document speaks it.
    std::string shownName() const { return shown("nickname"); }
    std::string shownCategory() const { return shown("category"); }
    std::vector<std::string> captions() const;

    // The `level` element for a level, counted from 1; levels beyond the last are like the last. Where they
    // come in groups, one `levels` element a level, any of its group.
    stage::Xml levelElement(int level) const;
    // What stands in it, as JSON.
    stage::Json level(int level) const;

    stage::Xml xml;

private:
    std::string shown(const char* attribute) const;
};
