/*
 * Reads the settings from a packaged JSON file, keeping the empty record if that fails, and tells
 * which groups of services are configured.
 */
#include "app/Settings.h"

#include "stage/base/Log.h"
#include "stage/data/PackagedFile.h"

#include <algorithm>

Settings::Settings(const std::filesystem::path& file)
{
    const auto values = stage::Json::parse(stage::readPackaged(file).value_or(""));
    if (values && values->isRecord())
        _values = *values;
    else
        stage::logLine("The settings in " + file.filename().string()
                       + " can't be read; every service stays off.");
}

bool Settings::has(std::initializer_list<const char*> addresses) const
{
    // A single empty address makes this false for the whole group.
    return std::ranges::none_of(addresses, [this](const char* name) { return (*this)[name].empty(); });
}
