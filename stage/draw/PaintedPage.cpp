/*
 * Keeps a list of drawings and replays it into a canvas texture only when the page is refreshed.
 * Clearing and painting just alter the list and mark the page as changed; refresh() then draws
 * what the canvas still lacks. Effects go into copies, so that later drawings still land on the
 * plain canvas.
 */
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
constexpr Point NO_WHITE_TEXEL;

// Halving a side of 1 gives 0, hence the lower limit.
std::shared_ptr<GraphicsTexture> makeTarget(int width, int height)
{
    return std::make_shared<GraphicsTexture>(std::max(width, 1), std::max(height, 1), true);
}

} // namespace

// The lambda reads members that are constructed after the base class, so it must not run before
// this constructor is done.
PaintedPage::PaintedPage(int width, int height, Effects effects)
    : TexturePage(width, height, NO_WHITE_TEXEL,
                  [this] { return rasterized(_drawings, this->width(), this->height(), _effects); }),
      _effects(effects)
{
}

PaintedPage::~PaintedPage() = default;

void PaintedPage::clear()
{
    _drawings.clear();
    _paintedCount = 0;
    _needsClearing = true;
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
        _needsClearing = true;
    }
    else if (_paintedCount == _drawings.size() && !_needsClearing)
        return;

    if (_drawings.empty())
        graphics.draw({}, *_canvas, true);
    for (; _paintedCount < _drawings.size(); ++_paintedCount)
        graphics.draw(_drawings[_paintedCount], *_canvas, std::exchange(_needsClearing, false));
    // Still true here if there were no drawings, as the loop didn't run.
    _needsClearing = false;
    setTexture(pictureWithEffects(graphics));
}

std::shared_ptr<GraphicsTexture> PaintedPage::pictureWithEffects(Graphics& graphics) const
{
    std::shared_ptr<GraphicsTexture> picture = _canvas;
    const auto applyEffects = [&](const Graphics::TextureEffects& effects, int shrinkFactor = 1)
    {
        auto result = makeTarget(picture->width / shrinkFactor, picture->height / shrinkFactor);
        graphics.applyEffects(*picture, *result, effects);
        picture = std::move(result);
    };
    // For example, 5 is halved to 2.5 and 1.25 while a width of 100 shrinks to 50 and 25.
    float blur = _effects.blur;
    // Shrinks the picture for a wide blur, whose samples would otherwise lie too far apart and show as
    // ghosts.
    for (; blur > PASS_SPREAD; blur /= 2)
        applyEffects({}, 2);
    if (blur > 0)
        applyEffects({.blurAcross = blur / PASS_SPREAD});
    // Blurs down what was blurred across before. Grey or a silhouette alone also takes this pass,
    // with a blur of 0.
    if (_effects != Effects{})
        applyEffects(
            {.blurDown = blur / PASS_SPREAD, .grey = _effects.grey, .isSilhouette = _effects.isSilhouette});
    return picture;
}

} // namespace stage
