#pragma once

#include <filesystem>
#include <functional>
#include <optional>
#include <string>
#include <string_view>

namespace stage
{

// A folder of the app's own files. A save writes the whole file or leaves the old one, even if the process
// dies meanwhile. The previous copy is kept, too.
class Storage
{
public:
    explicit Storage(std::filesystem::path folder);

    enum class Readers
    {
        EVERYONE,
        OWNER_ONLY
    };
    // Logs a line and returns false when the file can't be saved.
    bool save(const std::string& name, std::string_view content, Readers readers = Readers::EVERYONE) const;

    // The newest copy that `isValid` accepts. A refused copy is renamed and logged, and the previous
    // copy is read instead. Nothing when there is no valid copy.
    std::optional<std::string> load(const std::string& name,
                                    const std::function<bool(std::string_view)>& isValid = {}) const;
    bool has(const std::string& name) const;
    void remove(const std::string& name) const;
    const std::filesystem::path& folder() const { return _folder; }

private:
    std::filesystem::path _folder;
};

} // namespace stage
