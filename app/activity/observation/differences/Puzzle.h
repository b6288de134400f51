#pragma once

#include "stage/base/Geometry.h"
#include "stage/base/Random.h"
#include "stage/data/Xml.h"

#include <string>
#include <vector>

namespace differences
{

// A picture of a scene's atlas, and where its upper left corner lies in the scene.
struct Part
{
    std::string picture;
    stage::Point place;
};

// A thing in a scene, and how else it may look.
struct Thing
{
    Part base;
    std::vector<Part> variants;
};
// As an `Asset` of the data document lays it out.
std::vector<Thing> thingsOf(const stage::Xml& asset);

// Two pictures of a scene in which a few things look different.
struct Puzzle
{
    Puzzle(const std::vector<Thing>& things, int noDifferences, stage::Random& random);

    std::vector<Part> source, target; // thing by thing
    std::vector<int> differences;     // which of them
};

} // namespace differences
