#pragma once

#include <filesystem>

namespace stage
{

// Keeps a folder to one process at a time, until that ends, however it ends.
class FolderLock
{
public:
    // Throws a sentence for the player when another process has the folder.
    explicit FolderLock(const std::filesystem::path& folder);
    ~FolderLock();
    FolderLock(const FolderLock&) = delete;
    FolderLock& operator=(const FolderLock&) = delete;

private:
    int _file;
};

} // namespace stage
