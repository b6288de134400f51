/*
 * Reads a file byte for byte, without translating line ends, into a string.
 */
#include "stage/data/TextFile.h"

#include <fstream>
#include <sstream>

namespace stage
{

std::optional<std::string> readTextFile(const std::filesystem::path& path)
{
    std::ifstream file(path, std::ios::binary);
    std::ostringstream content;
    // Copying no characters would set the output stream's failbit, and an empty file would count
    // as unreadable.
    const bool isEmpty = file && file.peek() == std::ifstream::traits_type::eof();
    if (!isEmpty && !(content << file.rdbuf()))
        return {};
    return content.str();
}

} // namespace stage
