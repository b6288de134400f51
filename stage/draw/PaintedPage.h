#pragma once

#include "stage/assets/TexturePage.h"
#include "stage/draw/Drawing.h"

#include <vector>

namespace stage
{

// A page whose pixels are drawn by the GPU: a canvas, or a blurred subtree. Its drawings are kept: they are
// rendered when the page is next shown, and again if the graphics memory was lost.
class PaintedPage : public TexturePage
{
public:
    // Effects on the whole picture, applied before it is shown.
    struct Effects
    {
        float blur = 0; // in pixels
        float grey = 0;
        bool isSilhouette = false; // makes all colours white, but keeps the alpha

        bool operator==(const Effects&) const = default;
    };

    PaintedPage(int width, int height, Effects effects);
    PaintedPage(int width, int height) : PaintedPage(width, height, Effects{}) {}
    ~PaintedPage() override;

    const Effects& effects() const { return _effects; }

    void clear();
    void paint(Drawing drawing);

protected:
    void refresh(Graphics& graphics) override;

private:
    std::shared_ptr<GraphicsTexture> pictureWithEffects(Graphics& graphics) const;

    Effects _effects;
    std::vector<Drawing> _drawings;
    std::size_t _paintedCount = 0; // how many of `_drawings` are on the canvas
    bool _needsClearing = true;
    std::shared_ptr<GraphicsTexture> _canvas;
};

} // namespace stage
