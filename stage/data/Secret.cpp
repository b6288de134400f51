#include "stage/data/Secret.h"

#include <cstdlib>
#include <dlfcn.h>
#include <filesystem>

namespace stage
{

namespace
{

// The client of the desktop's credential store (libsecret), taken only where it is installed: its types and
// the few calls needed, as its stable binary interface has them.
struct Schema
{
    struct Attribute
    {
        const char* name;
        int type;
    };
    const char* name;
    int flags;
    Attribute attributes[32];
    int reserved;
    void* reservedPointers[7];
};

const Schema SCHEMA = {"org.freedesktop.Secret.Generic", 0, {{"application", 0}, {"name", 0}}, 0, {}};

class Keyring
{
public:
    using Store = int (*)(const Schema*, const char* collection, const char* label, const char* secret,
                          void* cancellable, void** error, ...);
    using Lookup = char* (*)(const Schema*, void* cancellable, void** error, ...);
    using Clear = int (*)(const Schema*, void* cancellable, void** error, ...);
    using Free = void (*)(char* secret);

    static const Keyring& get()
    {
        static const Keyring KEYRING;
        return KEYRING;
    }

    bool isThere() const { return store && lookup && clear && free; }

    Store store = nullptr;
    Lookup lookup = nullptr;
    Clear clear = nullptr;
    Free free = nullptr;

private:
    Keyring()
    {
        if (!hasSession())
            return;
        if (void* const library = dlopen("libsecret-1.so.0", RTLD_NOW | RTLD_LOCAL))
        {
            store = reinterpret_cast<Store>(dlsym(library, "secret_password_store_sync"));
            lookup = reinterpret_cast<Lookup>(dlsym(library, "secret_password_lookup_sync"));
            clear = reinterpret_cast<Clear>(dlsym(library, "secret_password_clear_sync"));
            free = reinterpret_cast<Free>(dlsym(library, "secret_password_free"));
        }
    }

    // Without a session the library would try to start one.
    static bool hasSession()
    {
        const char* const runtimeFolder = std::getenv("XDG_RUNTIME_DIR");
        std::error_code ignored;
        return std::getenv("DBUS_SESSION_BUS_ADDRESS")
            || (runtimeFolder && std::filesystem::exists(std::string(runtimeFolder) + "/bus", ignored));
    }
};

} // namespace

Secret::Secret(std::string application, std::string name)
    : _application(std::move(application)), _name(std::move(name))
{
}

bool Secret::save(const std::string& value) const
{
    const Keyring& keyring = Keyring::get();
    return keyring.isThere()
        && keyring.store(&SCHEMA, nullptr, (_application + ": " + _name).c_str(), value.c_str(), nullptr,
                         nullptr, "application", _application.c_str(), "name", _name.c_str(), nullptr);
}

std::optional<std::string> Secret::load() const
{
    const Keyring& keyring = Keyring::get();
    char* const found = keyring.isThere()
        ? keyring.lookup(&SCHEMA, nullptr, nullptr, "application", _application.c_str(), "name",
                         _name.c_str(), nullptr)
        : nullptr;
    if (!found)
        return {};
    std::string value = found;
    keyring.free(found);
    return value;
}

void Secret::forget() const
{
    if (const Keyring& keyring = Keyring::get(); keyring.isThere())
        keyring.clear(&SCHEMA, nullptr, nullptr, "application", _application.c_str(), "name", _name.c_str(),
                      nullptr);
}

} // namespace stage
