#include "stage/data/Secret.h"

namespace stage
{

// Saves nothing: a page has no safe place for passwords, and the browser offers to save them by itself.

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
