#pragma once

#include <cstdint>
#include <filesystem>
#include <string>
#include <vector>

// An image in memory: rows of R, G, B, A with straight alpha, as in a PNG file.
struct Image
{
    int width = 0;
    int height = 0;
    std::vector<uint8_t> pixels;

    Image() = default;
    Image(int width, int height) : width(width), height(height), pixels(size_t(width) * height * 4) {}

    uint8_t* at(int x, int y) { return pixels.data() + (size_t(y) * width + x) * 4; }
    const uint8_t* at(int x, int y) const { return pixels.data() + (size_t(y) * width + x) * 4; }
};

// Draws an SVG of the given size in units onto an image of the given size in pixels.
Image drawSvg(const std::string& svg, double unitWidth, double unitHeight, int pixelWidth, int pixelHeight);

Image readPng(const std::filesystem::path& file);

// The file appears whole or not at all, even if the build is interrupted.
void writePng(const Image& image, const std::filesystem::path& file, int compression);

// Writes the colours without alpha.
void writeJpeg(const Image& image, const std::filesystem::path& file);

struct WhiteSquare
{
    int x, y, side;
};
// A `quality` of 100 is lossless; alpha is always stored without loss. `whiteSquare` stays pure white.
void writeWebp(const Image& image, const std::filesystem::path& file, float quality, WhiteSquare whiteSquare);
