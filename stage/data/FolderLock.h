#pragma once

#include <filesystem>

namespace stage
{

// Locks a folder for this process. The lock ends with this object, or with the process, however that ends.
class FolderLock
{
public:
    // Throws an error with a sentence for the player when another process has locked the folder.
    explicit FolderLock(const std::filesystem::path& folder);
    ~FolderLock();
    FolderLock(const FolderLock&) = delete;
    FolderLock& operator=(const FolderLock&) = delete;

private:
    int _file;
};

} // namespace stage
