#include "stage/draw/PaintedPage.h"

#include "stage/draw/Graphics.h"
#include "stage/draw/Raster.h"

#include <algorithm>

namespace stage
{

namespace
{

// How far one pass of the blur spreads, in texels.
constexpr float PASS_SPREAD = 1.8f;
constexpr Point NO_WHITE;

std::shared_ptr<GraphicsTexture> makeTarget(int width, int height)
{
    return std::make_shared<GraphicsTexture>(std::max(width, 1), std::max(height, 1), true);
}

} // namespace

PaintedPage::PaintedPage(int width, int height, Finish finish)
    : TexturePage(width, height, NO_WHITE,
                  [this] { return rasterized(_drawings, this->width(), this->height(), _finish); }),
      _finish(finish)
{
}

PaintedPage::~PaintedPage() = default;

void PaintedPage::clear()
{
    _drawings.clear();
    _paintedCount = 0;
    _isCleared = true;
    markChanged();
}

void PaintedPage::paint(Drawing drawing)
{
    if (drawing.isEmpty())
        return;
    _drawings.push_back(std::move(drawing));
    markChanged();
}

void PaintedPage::refresh(Graphics& graphics)
{
    if (!_canvas || !graphics.owns(*_canvas))
    {
        _canvas = makeTarget(width(), height());
        _paintedCount = 0;
        _isCleared = true;
    }
    else if (_paintedCount == _drawings.size() && !_isCleared)
        return;

    if (_drawings.empty())
        graphics.draw({}, *_canvas, true);
    for (; _paintedCount < _drawings.size(); ++_paintedCount)
        graphics.draw(_drawings[_paintedCount], *_canvas, std::exchange(_isCleared, false));
    _isCleared = false;
    setTexture(finishedPicture(graphics));
}

std::shared_ptr<GraphicsTexture> PaintedPage::finishedPicture(Graphics& graphics) const
{
    std::shared_ptr<GraphicsTexture> picture = _canvas;
    const auto refine = [&](const Graphics::Refinement& refinement, int shrink = 1)
    {
        auto refined = makeTarget(picture->width / shrink, picture->height / shrink);
        graphics.refine(*picture, *refined, refinement);
        picture = std::move(refined);
    };
    float blur = _finish.blur;
    // Shrinks the picture for a wide blur, whose samples would otherwise lie too far apart and show as
    // ghosts.
    for (; blur > PASS_SPREAD; blur /= 2)
        refine({}, 2);
    if (blur > 0)
        refine({.blurAcross = blur / PASS_SPREAD});
    if (_finish != Finish{})
        refine({.blurDown = blur / PASS_SPREAD, .grey = _finish.grey, .isSilhouette = _finish.isSilhouette});
    return picture;
}

} // namespace stage
