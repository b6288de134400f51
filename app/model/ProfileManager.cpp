/*
 * Keeps the account as JSON text in one storage file and reads it anew on each call, so there is
 * no copy in memory that could be out of date.
 */
#include "app/model/ProfileManager.h"

#include "app/ResourceManager.h"

using stage::Json;

namespace
{

constexpr const char* FILE_NAME = "profile.data";

bool isProfile(std::string_view text)
{
    const auto profile = Json::parse(text);
    return profile && profile->isRecord();
}

} // namespace

void ProfileManager::saveProfile(const Json& profile)
{
    ResourceManager::getInstance().storage().save(FILE_NAME, profile.dump(),
                                                  stage::Storage::Readers::OWNER_ONLY);
}

Json ProfileManager::loadProfile()
{
    const auto text = ResourceManager::getInstance().storage().load(FILE_NAME, isProfile);
    // Parsing can't fail here, since isProfile() has accepted the text.
    return text ? *Json::parse(*text) : Json::record();
}

bool ProfileManager::isLoggedIn()
{
    // A profile without a user id counts as signed out.
    return !loadProfile()["user_id"].text().empty();
}

void ProfileManager::signOut()
{
    ResourceManager::getInstance().storage().remove(FILE_NAME);
}
