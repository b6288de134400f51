/*
 * Builds an activity's launch record: the catalogue's pairs first, then the entries that must not
 * come from them.
 */
#include "app/activity/LaunchRecord.h"

#include <algorithm>

namespace
{

bool isIdentifier(std::string_view text)
{
    return std::ranges::all_of(text,
                               [](unsigned char letter) { return std::isalnum(letter) || letter == '_'; });
}

} // namespace

GameData launchRecord(std::string_view qualifiedName, std::string_view data, const std::string& source)
{
    GameData record;
    while (!data.empty())
    {
        const std::string_view pair = data.substr(0, data.find('&'));
        data.remove_prefix(std::min(data.size(), pair.size() + 1));
        // A pair without '=' becomes a key with an empty value, which isIdentifier() accepts; of
        // duplicate keys the first stays.
        const auto equalsAt = std::min(pair.find('='), pair.size());
        const std::string_view value = pair.substr(std::min(pair.size(), equalsAt + 1));
        if (isIdentifier(value))
            record.emplace(pair.substr(0, equalsAt), value);
    }

    const auto folderEnd = qualifiedName.rfind('.');
    std::string folder(qualifiedName.substr(0, folderEnd));
    std::ranges::replace(folder, '.', '/');
    // Set after the loop so that these override equal keys in the data.
    // "attention.rarozuzi.RarozUzi" gives "attention/rarozuzi" and "RarozUzi".
    record["assetPath"] = folder;
    record["activity"] = qualifiedName.substr(folderEnd + 1);
    record["source"] = source;
    return record;
}
