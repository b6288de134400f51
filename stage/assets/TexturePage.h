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

// A GPU texture. `source` returns its pixels, and is called again whenever they are needed, as after a loss
// of the graphics memory.
class TexturePage : public Shared
{
public:
    // `whiteTexel`: the middle of a few white texels. Shapes are drawn with them, in one batch with pictures.
    TexturePage(int width, int height, Point whiteTexel, std::function<Pixels()> source);
    ~TexturePage() override;

    int width() const { return _width; }
    int height() const { return _height; }
    Point whiteTexel() const { return _whiteTexel; }
    bool hasWhiteTexel() const { return _whiteTexel.x > 0; }
    Pixels pixels() const { return _source(); }
    // Takes pixels that were read ahead in the background, for the first upload.
    void prepare(Pixels pixels) { _preparedPixels = std::move(pixels); }
    // Counts the changes of the picture, except those by patch().
    std::uint32_t version() const { return _version; }
    // Replaces a part of the page. After this call, `source` must return the new pixels, too.
    void patch(int x, int y, Pixels pixels)
    {
        _patches.push_back({x, y, std::move(pixels)});
        _isPatched = true;
    }

protected:
    // Called before the page is shown, so that pages drawn by the GPU can be redrawn.
    virtual void refresh(Graphics& graphics) {}
    void setTexture(std::shared_ptr<GraphicsTexture> texture) { _texture = std::move(texture); }
    void markChanged() { ++_version; }

private:
    friend class Graphics;
    struct Patch
    {
        int x, y;
        Pixels pixels;
    };

    int _width;
    int _height;
    Point _whiteTexel;
    std::uint32_t _version = 0;
    std::function<Pixels()> _source;
    Pixels _preparedPixels;
    std::vector<Patch> _patches; // not yet in the graphics memory
    bool _isPatched = false;     // if so, the next upload of the whole page makes no mip levels
    std::shared_ptr<GraphicsTexture> _texture;
};

} // namespace stage
