#include "app/Settings.h"

#include "stage/base/Log.h"
#include "stage/data/TextFile.h"

Settings::Settings(const std::filesystem::path& file)
{
    const auto values = stage::Json::parse(stage::readTextFile(file).value_or(""));
    if (values && values->isRecord())
        _values = *values;
    else
        stage::logLine("The settings in " + file.filename().string()
                       + " can't be read; every service stays off.");
}
