#pragma once

#include "stage/base/Geometry.h"
#include "stage/data/Xml.h"

#include <string>
#include <vector>

// A picture of a scene's atlas, and where its upper left corner lies in the scene.
struct ScenePart
{
    std::string picture;
    stage::Point place;
    bool isBehind = false; // whether it lies behind the parts of the scene that never change
};

// A thing in a scene, and the other ways in which it may look.
struct SceneThing
{
    ScenePart base;
    std::vector<ScenePart> variants;
};
// Reads a scene's things from an `Asset` element of the data document.
std::vector<SceneThing> thingsOf(const stage::Xml& asset);
