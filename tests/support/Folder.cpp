#include <filesystem>

// The tests run where the app was built, wherever they are started from.
static const bool IS_THERE =
    (std::filesystem::current_path(std::filesystem::canonical("/proc/self/exe").parent_path()), true);
