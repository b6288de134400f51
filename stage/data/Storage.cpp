#include "stage/data/Storage.h"

#include "stage/base/Log.h"
#include "stage/data/TextFile.h"

#include <cerrno>
#include <cstring>
#include <fcntl.h>
#include <mutex>
#include <unistd.h>

namespace fs = std::filesystem;

namespace stage
{

namespace
{

fs::path withEnding(const fs::path& file, const char* ending)
{
    return fs::path(file) += ending;
}

fs::path unfinishedPath(const fs::path& file)
{
    return withEnding(file, ".new");
}

fs::path previousPath(const fs::path& file)
{
    return withEnding(file, ".previous");
}

fs::path damagedPath(const fs::path& file)
{
    return withEnding(file, ".damaged");
}

bool writeAll(int descriptor, std::string_view content)
{
    while (!content.empty())
    {
        const ssize_t written = ::write(descriptor, content.data(), content.size());
        if (written < 0 && errno == EINTR)
            continue;
        if (written <= 0)
            return false;
        content.remove_prefix(written);
    }
    return true;
}

// Returns whether the content has reached the disk.
bool writeFlushed(const fs::path& path, std::string_view content, mode_t mode)
{
    ::unlink(path.c_str()); // a process that died may have left this file, with other permissions
    const int descriptor = ::open(path.c_str(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, mode);
    if (descriptor < 0)
        return false;
    const bool isWritten = writeAll(descriptor, content) && ::fsync(descriptor) == 0;
    const int reason = errno;
    ::close(descriptor);
    errno = reason;
    return isWritten;
}

bool moveFile(const fs::path& from, const fs::path& to)
{
    return ::rename(from.c_str(), to.c_str()) == 0;
}

void flushFolder(const fs::path& folder)
{
    if (const int descriptor = ::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC); descriptor >= 0)
    {
        ::fsync(descriptor);
        ::close(descriptor);
    }
}

} // namespace

Storage::Storage(fs::path folder) : _folder(std::move(folder)) {}

bool Storage::save(const std::string& name, std::string_view content, Readers readers) const
{
    // One save at a time: on a full disk, another would take the room that this one makes.
    static std::mutex mutex;
    const std::lock_guard lock(mutex);

    const fs::path file = _folder / name;
    std::error_code ignored;
    fs::create_directories(file.parent_path(), ignored);

    const auto write = [&](const fs::path& copy)
    { return writeFlushed(copy, content, readers == Readers::OWNER_ONLY ? 0600 : 0644); };
    const bool hadRoom = write(unfinishedPath(file));
    // Replaces the previous copy by the current one, which load() finds if the process dies before the new
    // copy is in place. On a full disk, this makes room for a second try to write the new copy.
    moveFile(file, previousPath(file));
    const bool isSaved = (hadRoom || write(unfinishedPath(file))) && moveFile(unfinishedPath(file), file);
    // The first save writes a previous copy, too, to reserve room for the next save.
    if (isSaved && !fs::exists(previousPath(file), ignored) && !write(previousPath(file)))
        fs::remove(previousPath(file), ignored);
    if (isSaved)
        flushFolder(file.parent_path());
    else
    {
        logLine(name + " could not be saved: " + std::strerror(errno) + ".");
        fs::remove(unfinishedPath(file), ignored); // frees room for other files if the disk is full
    }
    return isSaved;
}

std::optional<std::string> Storage::load(const std::string& name,
                                         const std::function<bool(std::string_view)>& isValid) const
{
    const fs::path file = _folder / name;
    for (const fs::path& copy : {file, previousPath(file)})
    {
        std::error_code ignored;
        if (!fs::exists(copy, ignored))
            continue;
        auto content = readTextFile(copy);
        if (content && (!isValid || isValid(*content)))
            return content;
        moveFile(copy, damagedPath(copy));
        logLine(copy.filename().string() + " can't be read. It was set aside as "
                + damagedPath(copy).filename().string() + ".");
    }
    return {};
}

bool Storage::has(const std::string& name) const
{
    std::error_code ignored;
    const fs::path file = _folder / name;
    return fs::exists(file, ignored) || fs::exists(previousPath(file), ignored);
}

void Storage::remove(const std::string& name) const
{
    // The newest copy is removed last, so that load() never finds an older one instead.
    std::error_code ignored;
    const fs::path file = _folder / name;
    for (const fs::path& copy :
         {unfinishedPath(file), damagedPath(previousPath(file)), damagedPath(file), previousPath(file), file})
        fs::remove(copy, ignored);
}

} // namespace stage
