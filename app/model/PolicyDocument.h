#pragma once

#include "stage/data/Storage.h"
#include "stage/data/Xml.h"
#include "stage/time/Date.h"

#include <string>

// The policy document: catalogue of all activities, curriculum, and the player's calendar and medals. The app
// comes with an edition of the catalogue; the player's own copy lies in the storage folder and takes over
// each new edition.
namespace PolicyDocument
{

// The player's copy, brought up to date with the packaged edition. What is damaged beyond its previous copy
// is made anew, so there is always one.
stage::Xml load(const stage::Storage& storage, const stage::Xml& packaged, const stage::Date& today);
void save(const stage::Storage& storage, const stage::Xml& policy);

} // namespace PolicyDocument
