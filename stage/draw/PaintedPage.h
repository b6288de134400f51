#pragma once

#include "stage/assets/TexturePage.h"
#include "stage/draw/Drawing.h"

#include <vector>

namespace stage
{

// A page whose pixels are drawn by the GPU: a canvas, or a blurred subtree. What is painted waits until the
// page is shown, and is painted again should the graphics memory be lost.
class PaintedPage : public TexturePage
{
public:
    // Effects on the whole picture, applied before it is shown.
    struct Finish
    {
        float blur = 0; // in pixels
        float grey = 0;
        bool isSilhouette = false; // white where the picture is

        bool operator==(const Finish&) const = default;
    };

    PaintedPage(int width, int height, Finish finish);
    PaintedPage(int width, int height) : PaintedPage(width, height, Finish{}) {}
    ~PaintedPage() override;

    const Finish& finish() const { return _finish; }

    void clear();
    void paint(Drawing drawing);

protected:
    void refresh(Graphics& graphics) override;

private:
    std::shared_ptr<GraphicsTexture> finishedPicture(Graphics& graphics) const;

    Finish _finish;
    std::vector<Drawing> _drawings;
    std::size_t _paintedCount = 0; // how many of `_drawings` are on the canvas
    bool _isCleared = true;
    std::shared_ptr<GraphicsTexture> _canvas;
};

} // namespace stage
