/*
 * Keeps a secret in the desktop's credential store through libsecret, found by application and
 * name. save(), load() and forget() first check for a session and then make a blocking call with
 * the same two attributes; without a session they leave the store alone.
 */
#include "stage/data/Secret.h"

#include <cstdlib>
#include <filesystem>
#include <libsecret/secret.h>

namespace stage
{

namespace
{

// These attribute names must match those passed in the calls below.
const SecretSchema SCHEMA = {.name = "org.freedesktop.Secret.Generic",
                             .flags = SECRET_SCHEMA_NONE,
                             .attributes = {{"application", SECRET_SCHEMA_ATTRIBUTE_STRING},
                                            {"name", SECRET_SCHEMA_ATTRIBUTE_STRING}}};

// Returns whether there is a D-Bus session. Without a session, the library would try to start one.
bool hasSession()
{
    const char* const runtimeFolder = std::getenv("XDG_RUNTIME_DIR");
    std::error_code ignored;
    return std::getenv("DBUS_SESSION_BUS_ADDRESS")
        || (runtimeFolder && std::filesystem::exists(std::string(runtimeFolder) + "/bus", ignored));
}

} // namespace

Secret::Secret(std::string application, std::string name)
    : _application(std::move(application)), _name(std::move(name))
{
}

bool Secret::save(const std::string& value) const
{
    // The null after the schema selects the default collection; the last one ends the attribute
    // list. The reason for a failure is dropped: the call just returns false.
    return hasSession()
        && secret_password_store_sync(&SCHEMA, nullptr, (_application + ": " + _name).c_str(), value.c_str(),
                                      nullptr, nullptr, "application", _application.c_str(), "name",
                                      _name.c_str(), nullptr);
}

std::optional<std::string> Secret::load() const
{
    char* const found = hasSession()
        ? secret_password_lookup_sync(&SCHEMA, nullptr, nullptr, "application", _application.c_str(), "name",
                                      _name.c_str(), nullptr)
        : nullptr;
    if (!found)
        return {};
    std::string value = found;
    // The library allocated this text, so its own function must free it, after the copy is made.
    secret_password_free(found);
    return value;
}

void Secret::forget() const
{
    if (hasSession())
        secret_password_clear_sync(&SCHEMA, nullptr, nullptr, "application", _application.c_str(), "name",
                                   _name.c_str(), nullptr);
}

} // namespace stage
