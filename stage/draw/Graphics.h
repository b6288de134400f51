#pragma once

#include "stage/draw/Drawing.h"

#include <memory>

namespace stage
{

// A texture in the graphics memory; one that is drawn into has a frame buffer, too. Frees both, unless their
// Graphics was destroyed before.
struct GraphicsTexture
{
    GraphicsTexture(int width, int height, bool isDrawnInto);
    ~GraphicsTexture();
    GraphicsTexture(const GraphicsTexture&) = delete;
    GraphicsTexture& operator=(const GraphicsTexture&) = delete;

    int width, height;
    std::uint32_t handle = 0;
    std::uint32_t frameBuffer = 0;
    std::uint32_t stencil = 0;        // made when it is first needed
    std::weak_ptr<const int> context; // the Graphics it belongs to
};

// The GPU, through OpenGL ES 2. It needs a current OpenGL context; the Window sees to that.
class Graphics
{
public:
    Graphics();
    ~Graphics();

    // A part of the window to draw on, in pixels.
    struct Screen
    {
        int x = 0, y = 0; // of the lower left corner
        int width = 0, height = 0;
        int sideMargin = 0; // width that is also drawn on each side
    };
    // Clears the whole window first.
    void draw(const Drawing& drawing, const Screen& screen);
    void draw(const Drawing& drawing, GraphicsTexture& target, bool isClearedFirst);

    // Effects that refine() applies while it copies a texture into another.
    struct Refinement
    {
        float blurAcross = 0, blurDown = 0; // spacing of the points that the blur mixes, in texels
        float grey = 0;
        bool isSilhouette = false; // white where the picture is
    };
    void refine(const GraphicsTexture& from, GraphicsTexture& to, const Refinement& refinement);

    void finish(); // waits until all is drawn
    bool owns(const GraphicsTexture& texture) const { return texture.context.lock() == _context; }

    Pixels read(const Screen& screen);

private:
    friend struct GraphicsTexture;
    struct Program
    {
        std::uint32_t handle = 0;
        int scale = -1, shift = -1, step = -1, grey = -1, white = -1, fade = -1;
    };
    class Pass;
    void run(const Drawing& drawing, const Screen& screen, bool isTexture);
    const GraphicsTexture& upload(TexturePage& page);
    void addStencil(GraphicsTexture& target);

    static inline std::weak_ptr<const int> _newestContext;
    std::shared_ptr<const int> _context = std::make_shared<int>();
    Program _pictureProgram, _fadingPictureProgram, _refinementProgram;
    std::uint32_t _vertices = 0, _indices = 0;
};

} // namespace stage
