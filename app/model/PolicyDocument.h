#pragma once

#include "stage/data/StoredFile.h"
#include "stage/data/Xml.h"
#include "stage/time/Date.h"

#include <string>

// The policy document: catalogue of all activities, curriculum, and the player's calendar and medals. The
// catalogue is always that of the edition the app comes with; the rest is the player's own and lies in the
// storage folder.
namespace PolicyDocument
{

constexpr const char* FILE_NAME = "policy.xml";

// The packaged document with the player's own parts from `file`. Should that and its previous copy be
// damaged, the player gets new ones.
stage::Xml load(const stage::StoredFile& file, const stage::Xml& packaged, const stage::Date& today);
// Repairs the player's part, which may be damaged or come out of a backup. An impossible value is logged and
// takes its default, or its award or month is removed; all else stays.
void repair(const stage::Xml& policy, const stage::Date& today);
void save(stage::StoredFile& file, const stage::Xml& policy);

// What an activity of the source list is called in the player's language, where it has a name there.
std::string shownName(const stage::Xml& source);

} // namespace PolicyDocument
