#include "stage/data/StoredFile.h"

#include <utility>

namespace stage
{

StoredFile::StoredFile(Storage storage, std::string name)
    : _storage(std::move(storage)), _name(std::move(name))
{
}

std::optional<std::string> StoredFile::load(const std::function<bool(std::string_view)>& isValid) const
{
    return _storage.load(_name, isValid);
}

void StoredFile::save(std::string content)
{
    const std::lock_guard lock(_mutex);
    _waiting = std::move(content);
    if (!std::exchange(_isWriting, true))
        _writing = std::async(std::launch::async, [this] { write(); });
}

bool StoredFile::flush()
{
    if (_writing.valid())
        _writing.get();
    if (_waiting)
        write();
    return !_waiting;
}

void StoredFile::write()
{
    std::unique_lock lock(_mutex);
    while (_waiting)
    {
        std::string content = *std::exchange(_waiting, {});
        lock.unlock();
        const bool isSaved = _storage.save(_name, content);
        lock.lock();
        if (!isSaved && !_waiting)
        {
            _waiting = std::move(content);
            break;
        }
    }
    _isWriting = false;
}

} // namespace stage
