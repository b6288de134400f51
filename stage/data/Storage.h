#pragma once

#include <filesystem>
#include <functional>
#include <optional>
#include <string>
#include <string_view>

namespace stage
{

// A folder of the app's own files. A save is whole or not at all, whenever the process ends, and the previous
// copy is kept.
class Storage
{
public:
    explicit Storage(std::filesystem::path folder);

    enum class Readers
    {
        EVERYONE,
        OWNER_ONLY
    };
    // Returns false and logs a line when the disk refuses.
    bool save(const std::string& name, std::string_view content, Readers readers = Readers::EVERYONE) const;

    // The newest copy that `isValid` accepts. A copy it refuses is set aside under another name and logged,
    // and the previous copy is read. Nothing when no copy is left.
    std::optional<std::string> load(const std::string& name,
                                    const std::function<bool(std::string_view)>& isValid = {}) const;
    bool has(const std::string& name) const;
    void remove(const std::string& name) const;
    const std::filesystem::path& folder() const { return _folder; }

private:
    std::filesystem::path _folder;
};

} // namespace stage
