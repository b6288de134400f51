#pragma once

#include "stage/base/Ref.h"

#include <functional>
#include <map>
#include <string>

class BaseActivity;

// The record an activity is launched with: its name, its asset folder, the names of its atlas and data
// document, and the screen it is launched from.
using GameData = std::map<std::string, std::string>;

// Every activity class by its qualified name, "attention.rarozuzi.RarozUzi". catalogue.mjs gives each its
// number. An activity registers itself:
//     static const Registration<RarozUzi> REGISTRATION{"attention.rarozuzi.RarozUzi"};
class ActivityRegistry
{
public:
    using Factory = std::function<stage::Ref<BaseActivity>(const GameData&)>;

    static void add(std::string qualifiedName, Factory factory);
    static bool has(const std::string& qualifiedName);
    // Null for a name that nobody registered.
    static stage::Ref<BaseActivity> create(const std::string& qualifiedName, const GameData& gameData);
};

template <class Activity> struct Registration
{
    explicit Registration(std::string qualifiedName)
    {
        ActivityRegistry::add(std::move(qualifiedName),
                              [](const GameData& gameData)
                              { return stage::Ref<BaseActivity>(stage::make<Activity>(gameData)); });
    }
};
