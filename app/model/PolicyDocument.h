#pragma once

#include "stage/data/StoredFile.h"
#include "stage/data/Xml.h"
#include "stage/time/Date.h"

#include <string>

// The policy document: catalogue of all activities, curriculum, and the player's calendar and medals.
// Catalogue and curriculum are always those of the installed edition; the player's parts are loaded from the
// storage folder.
namespace PolicyDocument
{

constexpr const char* FILE_NAME = "policy.xml";

// Returns the packaged document with the player's parts from `file`, or with new ones if `file` and its
// previous copy are missing or damaged.
stage::Xml load(const stage::StoredFile& file, const stage::Xml& packagedPolicy, const stage::Date& today);
// Repairs the player's parts, which may be damaged or come from a backup. Logs impossible values and resets
// them to their defaults. Removes awards and past months with an impossible date or rank.
void repair(const stage::Xml& policy, const stage::Date& today);
void save(stage::StoredFile& file, const stage::Xml& policy);

// Returns the name to show for an activity, given its entry in the source list: in the player's language, if
// the entry has it.
std::string shownName(const stage::Xml& entry);

} // namespace PolicyDocument
