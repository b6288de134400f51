#pragma once

#include "stage/assets/Pixels.h"
#include "stage/base/Geometry.h"
#include "stage/base/Ref.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <vector>

namespace stage
{

class Graphics;
struct GraphicsTexture;

// One sheet of graphics memory and the pixels that fill it. The pixels are let go once they are there, and
// read again from `source` when somebody asks for them or the graphics memory is lost.
class TexturePage : public Shared
{
public:
    // `white`: the middle of a few white texels, with which shapes are drawn in the same run as pictures.
    TexturePage(int width, int height, Point white, std::function<Pixels()> source);
    ~TexturePage() override;

    int width() const { return _width; }
    int height() const { return _height; }
    Point white() const { return _white; }
    bool hasWhite() const { return _white.x > 0; }
    Pixels pixels() const { return _source(); }
    // Pixels read ahead in the background, ready for the first upload.
    void prepare(Pixels pixels) { _prepared = std::move(pixels); }
    // Grows whenever the picture on the page becomes another; new letters beside the old ones don't count.
    std::uint32_t version() const { return _version; }
    // New pixels for a part of the page, which its source has as well from now on.
    void patch(int x, int y, Pixels pixels)
    {
        _patches.push_back({x, y, std::move(pixels)});
        _isGrowing = true;
    }

protected:
    // Called before the page is shown, for one whose pixels are drawn by the graphics chip itself.
    virtual void refresh(Graphics& graphics) {}
    void show(std::shared_ptr<GraphicsTexture> texture) { _texture = std::move(texture); }
    void renew() { ++_version; }

private:
    friend class Graphics;
    struct Patch
    {
        int x, y;
        Pixels pixels;
    };

    int _width;
    int _height;
    Point _white;
    std::uint32_t _version = 0;
    std::function<Pixels()> _source;
    Pixels _prepared;
    std::vector<Patch> _patches; // not yet in the graphics memory
    bool _isGrowing = false;     // by patches; others are kept in smaller sizes, too
    std::shared_ptr<GraphicsTexture> _texture;
};

} // namespace stage
