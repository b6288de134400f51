#pragma once

#include "stage/assets/Pixels.h"
#include "stage/base/Geometry.h"
#include "stage/base/Ref.h"

#include <string>

namespace stage
{

class TexturePage;

// A picture that images show: a part of an atlas page, a single picture, or pixels made at run time. Its size
// is in stage units, whatever its resolution. It reaches the graphics memory when it is first shown.
class Texture : public Shared
{
public:
    // `density`: pixels per stage unit.
    static Ref<Texture> fromPixels(Pixels pixels, float density = 1);

    // `opaqueArea`: an opaque part, in the picture's pixels.
    Texture(std::string name, Ref<TexturePage> page, Rect pixelsInPage, Size size, bool repeatsEdge,
            Rect opaqueArea = {});
    ~Texture() override;

    const std::string& name() const { return _name; }
    float width() const { return _size.width; }
    float height() const { return _size.height; }
    Size size() const { return _size; }
    TexturePage& page() const { return *_page; }
    Rect pixelsInPage() const { return _pixelsInPage; }
    // Returns whether the picture can be tiled, or stretched in parts, without a seam.
    bool repeatsEdge() const { return _repeatsEdge; }

    // What an image draws: the picture and, as a rule, the transparent texel around it, which smooths its
    // edges.
    struct Drawn
    {
        Rect part; // of the page, in texture coordinates (0 to 1)
        Rect area; // in units
    };
    const Drawn& drawn() const { return _drawn; }
    // An opaque part, in units.
    const Rect& opaqueArea() const { return _opaqueArea; }
    // Returns whether the whole picture is opaque, up to its edge.
    bool isSolid() const { return _opaqueArea == Rect{0, 0, _size.width, _size.height}; }

    // Returns a part of this picture; `region` is in the picture's units.
    Ref<Texture> part(Rect region) const;
    // The picture's pixels, read again from their source, never from the graphics memory.
    Pixels pixels() const;

protected:
    std::string _name;
    Ref<TexturePage> _page;
    Rect _pixelsInPage;
    Size _size;
    bool _repeatsEdge;
    Drawn _drawn;
    Rect _opaqueArea;

    void updateDrawn(bool hasTransparentEdge);
};

} // namespace stage
