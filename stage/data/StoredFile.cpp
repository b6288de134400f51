/*
 * Passes content from save() to a background task through _unsavedContent, under the mutex.
 * write() empties that slot and saves outside the lock, so that save() needn't wait for the disk.
 * flush() reads the slot without the lock once the task has ended, so it must not run alongside
 * save().
 */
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
    _unsavedContent = std::move(content);
    if (!std::exchange(_isWriting, true))
        _writeTask = std::async(std::launch::async, [this] { write(); });
}

bool StoredFile::flush()
{
    if (_writeTask.valid())
        _writeTask.get();
    if (_unsavedContent)
        write();
    return !_unsavedContent;
}

void StoredFile::write()
{
    std::unique_lock lock(_mutex);
    while (_unsavedContent)
    {
        std::string content = *std::exchange(_unsavedContent, {});
        lock.unlock();
        const bool isSaved = _storage.save(_name, content);
        lock.lock();
        // Failed content is put back for flush() to retry, unless newer content has arrived, which
        // the loop then writes instead.
        if (!isSaved && !_unsavedContent)
        {
            _unsavedContent = std::move(content);
            break;
        }
    }
    _isWriting = false;
}

} // namespace stage
