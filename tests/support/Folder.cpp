#include <filesystem>

// Makes the build folder the working folder, wherever the tests are started from.
static const bool IS_FOLDER_SET =
    (std::filesystem::current_path(std::filesystem::canonical("/proc/self/exe").parent_path()), true);
