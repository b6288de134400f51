#pragma once

#include <optional>
#include <string>

namespace stage
{

// A password or token in the operating system's credential store. Where there is none, secrets are not kept:
// `save` returns false and `load` finds nothing.
class Secret
{
public:
    Secret(std::string application, std::string name);

    bool save(const std::string& value) const;
    std::optional<std::string> load() const;
    void forget() const;

private:
    std::string _application;
    std::string _name;
};

} // namespace stage
