#pragma once

#include "stage/data/Storage.h"

#include <future>
#include <mutex>

namespace stage
{

// One file of a storage folder, saved in the background, since a disk may take longer than a rendered frame.
// When save() is called several times during a write, only the newest content is written afterwards.
class StoredFile
{
public:
    StoredFile(Storage storage, std::string name);
    ~StoredFile() { flush(); }

    std::optional<std::string> load(const std::function<bool(std::string_view)>& isValid) const;
    void save(std::string content);
    // Waits until the newest content is on the disk. If saving has failed, tries once more, and returns false
    // when that fails, too.
    bool flush();

private:
    void write();

    const Storage _storage;
    const std::string _name;
    std::mutex _mutex; // guards the next two members
    std::optional<std::string> _unsavedContent;
    bool _isWriting = false;
    std::future<void> _writeTask;
};

} // namespace stage
