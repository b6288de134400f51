#pragma once

#include "stage/assets/Pixels.h"
#include "stage/base/Geometry.h"
#include "stage/base/Ref.h"

#include <string>

namespace stage
{

class TexturePage;

// A picture that images show: a part of an atlas page, a single picture, or pixels made at run time. Its size
// is in stage units, however finely it is drawn. It reaches the graphics memory when it is first shown.
class Texture : public Shared
{
public:
    // `density`: pixels a stage unit.
    static Ref<Texture> fromPixels(Pixels pixels, float density = 1);

    // `solid`: a part, in the picture's pixels, through which nothing shines.
    Texture(std::string name, Ref<TexturePage> page, Rect pixelsInPage, Size size, bool repeatsEdge,
            Rect solid = {});
    ~Texture() override;

    const std::string& name() const { return _name; }
    float width() const { return _size.width; }
    float height() const { return _size.height; }
    Size size() const { return _size; }
    TexturePage& page() const { return *_page; }
    Rect pixelsInPage() const { return _pixels; }
    // Whether it was packed to be tiled or stretched in parts, so that no seam shows.
    bool repeatsEdge() const { return _repeatsEdge; }

    // What an image draws: with the clear texel around a picture, its edges come out smooth, turned ones too.
    struct Drawn
    {
        Rect part; // of the page, which goes from 0 to 1
        Rect area; // in units
    };
    const Drawn& drawn() const { return _drawn; }
    // A part, in units, of which every point is opaque, however large the picture is shown.
    const Rect& solid() const { return _solid; }
    bool isSolid() const { return _solid == Rect{0, 0, _size.width, _size.height}; } // to its very edge

    // A part of this picture, in its own units.
    Ref<Texture> part(Rect region) const;
    // The picture's points, reread from where they came from, never from the graphics memory.
    Pixels pixels() const;

protected:
    std::string _name;
    Ref<TexturePage> _page;
    Rect _pixels;
    Size _size;
    bool _repeatsEdge;
    Drawn _drawn;
    Rect _solid;

    void updateDrawn(bool hasClearEdge);
};

} // namespace stage
