/*
 * Loads one file's values into a record, changes them in memory and writes the file only when
 * something has changed.
 */
#include "stage/data/KeyValueStore.h"

namespace stage
{

KeyValueStore::KeyValueStore(Storage storage, std::string fileName, const std::string& requiredKey)
    : _storage(std::move(storage)), _fileName(std::move(fileName))
{
    const auto readValues = [this, &requiredKey](std::string_view text)
    {
        const auto values = Json::parse(text);
        if (!values || !values->has(requiredKey))
            return false;
        _values = *values;
        return true;
    };
    _storage.load(_fileName, readValues);
}

void KeyValueStore::set(const std::string& key, Json value)
{
    // Without as_const, looking up a missing key would add a null member.
    if (std::as_const(_values)[key] == value)
        return;
    _values[key] = std::move(value);
    _hasChanged = true;
}

void KeyValueStore::erase(const std::string& key)
{
    if (!has(key))
        return;
    _values.erase(key);
    _hasChanged = true;
}

bool KeyValueStore::flush()
{
    // After a failed save, the flag stays set, so the next flush() tries again.
    if (_hasChanged)
        _hasChanged = !_storage.save(_fileName, _values.dump(2));
    return !_hasChanged;
}

} // namespace stage
