// Turns the drawings that art/workshop/build.mjs hands over into atlases: draws those that are new, packs
// them and writes the pages and their lists. The job is a JSON document on standard input; the SVG files are
// in the cache folder. A job with a "sheet" draws that one picture into a file.

#include "Image.h"
#include "Packer.h"
#include "SolidPart.h"

#include <nlohmann/json.hpp>

#include <algorithm>
#include <atomic>
#include <fstream>
#include <functional>
#include <iostream>
#include <map>
#include <mutex>
#include <sstream>
#include <thread>

namespace fs = std::filesystem;
using nlohmann::json;

namespace
{
constexpr int WHITE_SQUARE_SIDE = 3;

// Qualities of the WebP files. At 88, figures are clean and a soft sky shows no bands; at 75, brush strokes
// hide such faults.
constexpr float ATLAS_QUALITY = 88, PAINTED_QUALITY = 75, LOSSLESS_QUALITY = 100;

// The app doesn't draw what an opaque area hides. Areas of fewer pixels than this hide too little to
// save time, so they are listed only for pictures that repeat.
constexpr int MIN_OPAQUE_AREA = 50000;

// In the smallest mip level, a quarter of a page's size, this many texels in a row blend into one. So
// pictures lie at least this far apart, in boxes that begin at multiples of it.
constexpr int ALIGNMENT = 4;
int aligned(int side)
{
    return (side + ALIGNMENT - 1) / ALIGNMENT * ALIGNMENT;
}

// Runs the work on all cores, and then rethrows the first exception, if there was any.
void forAll(size_t count, const std::function<void(size_t)>& work)
{
    std::atomic<size_t> nextIndex = 0;
    std::exception_ptr failure;
    std::mutex mutex;
    std::vector<std::thread> threads;
    size_t cores = std::max(1u, std::thread::hardware_concurrency());
    for (size_t i = 0; i < std::min(cores, count); ++i)
        threads.emplace_back(
            [&]
            {
                for (size_t index; (index = nextIndex++) < count;)
                {
                    try
                    {
                        work(index);
                    }
                    catch (...)
                    {
                        std::lock_guard lock(mutex);
                        if (!failure)
                            failure = std::current_exception();
                    }
                }
            });
    for (auto& thread : threads)
        thread.join();
    if (failure)
        std::rethrow_exception(failure);
}

std::string readText(const fs::path& path)
{
    std::ostringstream text;
    text << std::ifstream(path).rdbuf();
    return text.str();
}

class Atlas
{
public:
    Atlas(const json& request, const fs::path& cache) : _request(request), _cache(cache) {}

    void write() const
    {
        const json& pictures = _request["pictures"];
        std::vector<Packer::Box> boxes;
        for (const json& picture : pictures)
        {
            const auto side = [&](const char* name)
            { return aligned(int(picture[name]) + 2 * margin(picture) + ALIGNMENT); };
            boxes.push_back({side("width"), side("height")});
            boxes.back().mustBeAlone = picture.value("alone", false) || isPainted(picture);
        }
        constexpr int WHITE_BOX_SIDE = 2 * ALIGNMENT;
        auto pageSizes = Packer::pack(boxes, {WHITE_BOX_SIDE, WHITE_BOX_SIDE});

        fs::path basePath = std::string(_request["file"]);
        std::vector<std::ostringstream> entriesByPage(pageSizes.size());
        std::vector<float> qualities(pageSizes.size(), ATLAS_QUALITY);
        std::vector<Image> pages;
        for (auto& pageSize : pageSizes)
            pages.emplace_back(pageSize.width, pageSize.height);
        for (size_t i = 0; i < pictures.size(); ++i)
        {
            const Image image = readPng(_cache / (std::string(pictures[i]["key"]) + ".png"));
            paste(image, pages[boxes[i].page], boxes[i], margin(pictures[i]));
            writeEntry(pictures[i], boxes[i], solidPart(image), entriesByPage[boxes[i].page]);
            if (boxes[i].mustBeAlone)
                qualities[boxes[i].page] = isPainted(pictures[i]) ? PAINTED_QUALITY : LOSSLESS_QUALITY;
        }
        for (size_t i = 0; i < pages.size(); ++i)
        {
            const Packer::Box& whiteBox = boxes[pictures.size() + i];
            for (int y = 1; y <= WHITE_SQUARE_SIDE; ++y)
                std::fill_n(pages[whiteBox.page].at(whiteBox.x + 1, whiteBox.y + y), WHITE_SQUARE_SIDE * 4,
                            255);
            writeWebp(pages[i], basePath.string() + "_" + std::to_string(i) + ".webp", qualities[i],
                      {whiteBox.x + 1, whiteBox.y + 1, WHITE_SQUARE_SIDE});
        }

        std::ofstream xml(basePath.string() + ".xml");
        xml << "<atlas density=\"" << double(_request["density"]) << "\">\n";
        for (size_t i = 0; i < pages.size(); ++i)
        {
            const Packer::Box& whiteBox = boxes[pictures.size() + i];
            xml << "  <page file=\"" << basePath.filename().string() << "_" << i << ".webp\" width=\""
                << pages[i].width << "\" height=\"" << pages[i].height << "\" white=\""
                << whiteBox.x + 1 + WHITE_SQUARE_SIDE / 2 << "," << whiteBox.y + 1 + WHITE_SQUARE_SIDE / 2
                << "\">\n"
                << entriesByPage[i].str() << "  </page>\n";
        }
        xml << "</atlas>\n";
        if (!xml.flush())
            throw std::runtime_error("cannot write " + basePath.string() + ".xml");
    }

private:
    const json& _request;
    fs::path _cache;

    static bool isPainted(const json& picture) { return picture.value("painted", false); }
    static bool repeats(const json& picture) { return picture.value("edge", "") == "repeat"; }

    // How many texels surround a picture: one transparent texel, or copies of the edge if the picture
    // repeats.
    static int margin(const json& picture) { return repeats(picture) ? 2 * ALIGNMENT : 1; }

    static void paste(const Image& image, Image& page, const Packer::Box& box, int margin)
    {
        const int edgeCopies = margin > 1 ? margin : 0;
        for (int y = -edgeCopies; y < image.height + edgeCopies; ++y)
        {
            const int row = std::clamp(y, 0, image.height - 1);
            uint8_t* out = page.at(box.x + margin, box.y + margin + y);
            std::copy_n(image.at(0, row), image.width * 4, out);
            for (int x = 1; x <= edgeCopies; ++x)
            {
                std::copy_n(image.at(0, row), 4, out - 4 * x);
                std::copy_n(image.at(image.width - 1, row), 4, out + (image.width - 1 + x) * 4);
            }
        }
    }

    static void writeEntry(const json& picture, const Packer::Box& box, const Area& opaqueArea,
                           std::ostream& out)
    {
        int inset = margin(picture);
        out << "    <picture name=\"" << std::string(picture["name"]) << "\" x=\"" << box.x + inset
            << "\" y=\"" << box.y + inset << "\" width=\"" << int(picture["width"]) << "\" height=\""
            << int(picture["height"]) << "\" unitWidth=\"" << double(picture["unitWidth"])
            << "\" unitHeight=\"" << double(picture["unitHeight"]);
        if (repeats(picture) || opaqueArea.width * opaqueArea.height >= MIN_OPAQUE_AREA)
            out << "\" solid=\"" << opaqueArea.x << "," << opaqueArea.y << "," << opaqueArea.width << ","
                << opaqueArea.height;
        out << (repeats(picture) ? "\" edge=\"repeat\"/>\n" : "\"/>\n");
    }
};

Image draw(const json& picture, const std::string& svg)
{
    try
    {
        return drawSvg(svg, picture["unitWidth"], picture["unitHeight"], picture["width"], picture["height"]);
    }
    catch (const std::exception& failure)
    {
        throw std::runtime_error("Picture \"" + std::string(picture["name"]) + "\" of "
                                 + std::string(picture["from"]) + " cannot be drawn: " + failure.what());
    }
}

void drawNewPictures(const json& atlases, const fs::path& cache)
{
    std::map<std::string, const json*> newPictures;
    for (const json& atlas : atlases)
        for (const json& picture : atlas["pictures"])
            if (std::string key = picture["key"]; !fs::exists(cache / (key + ".png")))
                newPictures[key] = &picture;
    // The keys are hashes, so their order spreads the large drawings, which need much memory, over the queue.
    std::vector<const json*> queue;
    for (auto& [key, picture] : newPictures)
        queue.push_back(picture);
    forAll(queue.size(),
           [&](size_t i)
           {
               const json& picture = *queue[i];
               const fs::path file = cache / std::string(picture["key"]);
               const fs::path drawing = file.string() + ".svg";
               writePng(draw(picture, readText(drawing)), file.string() + ".png", 1);
               fs::remove(drawing);
           });
}
} // namespace

int main()
{
    try
    {
        json job = json::parse(std::cin);
        if (job.contains("sheet"))
        {
            const fs::path file = std::string(job["file"]);
            const Image image = draw(job["sheet"], job["sheet"]["svg"]);
            file.extension() == ".jpg" ? writeJpeg(image, file) : writePng(image, file, 6);
            return 0;
        }
        fs::path cache = std::string(job["cache"]);
        fs::create_directories(cache);
        drawNewPictures(job["atlases"], cache);
        const json& atlases = job["atlases"];
        forAll(atlases.size(), [&](size_t i) { Atlas(atlases[i], cache).write(); });
        return 0;
    }
    catch (const std::exception& failure)
    {
        std::cerr << failure.what() << "\n";
        return 1;
    }
}
