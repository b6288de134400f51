#pragma once

#include "app/model/ActivityKey.h"
#include "stage/base/Random.h"
#include "stage/data/Json.h"
#include "stage/data/Xml.h"

#include <cstdint>
#include <string>
#include <vector>

// The data of one level. Reading a missing member is logged; for optional members, ask has() first.
class LevelData
{
public:
    LevelData(stage::Json data, std::string name) : json(std::move(data)), _name(std::move(name)) {}

    const stage::Json& operator[](const char* key) const&;
    stage::Json operator[](const char* key) && { return std::as_const(*this)[key]; }
    bool has(const char* key) const { return json.has(key); }

    stage::Json json;

private:
    std::string _name; // for the log
};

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

    // These texts are in the player's language, if the document has a translation.
    std::string shownName() const { return translated("nickname"); }
    std::string shownCategory() const { return translated("category"); }
    std::vector<std::string> captions() const;

    // The `level` element for a level, counted from 1; levels beyond the last are like the last. Where a
    // `levels` element holds several variants of a level, returns the same one until chooseVariants().
    stage::Xml levelElement(int level) const;
    // The `level` element's content, as JSON.
    LevelData level(int level) const;
    // Chooses a variant of each level, for a new deal.
    void chooseVariants(stage::Random& random) { _variant = random.below(1 << 30); }

    stage::Xml xml;

private:
    std::string translated(const char* attribute) const;

    std::uint32_t _variant = 0; // taken modulo the number of a level's variants
};
