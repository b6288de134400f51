#include "stage/data/Secret.h"

namespace stage
{

// The browser offers to keep passwords by itself; a page has no safe place for them.

Secret::Secret(std::string application, std::string name)
    : _application(std::move(application)), _name(std::move(name))
{
}

bool Secret::save(const std::string&) const
{
    return false;
}

std::optional<std::string> Secret::load() const
{
    return {};
}

void Secret::forget() const {}

} // namespace stage
