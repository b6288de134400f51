#pragma once

#include "stage/data/PageFiles.h"
#include "stage/data/Storage.h"

#include <functional>
#include <optional>
#include <string>
#include <string_view>

namespace stage
{

// One file of a storage folder. The browser writes it in the background: save() doesn't wait for that.
class StoredFile
{
public:
    StoredFile(Storage storage, std::string name) : _storage(std::move(storage)), _name(std::move(name)) {}

    std::optional<std::string> load(const std::function<bool(std::string_view)>& isValid) const
    {
        return _storage.load(_name, isValid);
    }
    void save(std::string content) { _storage.save(_name, content); }
    void flush() { page::flushStore(); }

private:
    const Storage _storage;
    const std::string _name;
};

} // namespace stage
