/*
 * Gives a test a folder of its own, which exists from construction until the object goes.
 */
#pragma once

#include <cstdlib>
#include <filesystem>

// An empty folder that is deleted with this object.
class TemporaryFolder
{
public:
    TemporaryFolder()
    {
        std::string name = (std::filesystem::temp_directory_path() / "kestrel-XXXXXX").string();
        // mkdtemp() writes the unique name over the X's, so it needs a buffer it may change.
        _path = mkdtemp(name.data());
    }
    ~TemporaryFolder() { std::filesystem::remove_all(_path); }
    // A copy would delete the same folder while the other object still uses it.
    TemporaryFolder(const TemporaryFolder&) = delete;
    TemporaryFolder& operator=(const TemporaryFolder&) = delete;

    const std::filesystem::path& path() const { return _path; }

private:
    std::filesystem::path _path;
};
