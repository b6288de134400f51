/*
 * Keeps the app's table from qualified activity names to factories, which Registration objects
 * fill and create() reads.
 */
#include "app/activity/ActivityRegistry.h"

#include "app/view/base/BaseActivity.h"

namespace
{

std::map<std::string, ActivityRegistry::Factory>& factories()
{
    // Built on first use, because Registration objects in other source files may call add() before
    // this file's own statics would exist.
    static std::map<std::string, ActivityRegistry::Factory> all;
    return all;
}

} // namespace

void ActivityRegistry::add(std::string qualifiedName, Factory factory)
{
    factories()[std::move(qualifiedName)] = std::move(factory);
}

bool ActivityRegistry::has(const std::string& qualifiedName)
{
    return factories().contains(qualifiedName);
}

stage::Ref<BaseActivity> ActivityRegistry::create(const std::string& qualifiedName, const GameData& gameData)
{
    const auto found = factories().find(qualifiedName);
    return found == factories().end() ? nullptr : found->second(gameData);
}
