#include "stage/data/FolderLock.h"

#include <cerrno>
#include <fcntl.h>
#include <stdexcept>
#include <sys/file.h>
#include <unistd.h>

namespace stage
{

FolderLock::FolderLock(const std::filesystem::path& folder)
{
    std::error_code ignored;
    std::filesystem::create_directories(folder, ignored);
    _file = ::open((folder / "lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
    // Where a folder can't be locked, the app opens all the same.
    if (_file < 0 || ::flock(_file, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK)
        return;
    ::close(_file);
    throw std::runtime_error("The app is open already.");
}

FolderLock::~FolderLock()
{
    if (_file >= 0)
        ::close(_file);
}

} // namespace stage
