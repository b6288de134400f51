#pragma once

#include "stage/draw/Drawing.h"

#include <memory>

namespace stage
{

// A texture in the graphics memory, with a frame buffer if it is drawn into. The destructor frees both,
// unless their Graphics was destroyed before.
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
    std::weak_ptr<const int> context; // expires with the Graphics that made the texture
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
        int sideMargin = 0; // how far drawings also show beyond the left and the right edge
    };
    // Clears the whole window first.
    void draw(const Drawing& drawing, const Screen& screen);
    void draw(const Drawing& drawing, GraphicsTexture& target, bool isClearedFirst);

    // What applyEffects() changes while it copies a texture into another.
    struct TextureEffects
    {
        float blurAcross = 0, blurDown = 0; // spacing of the points that the blur mixes, in texels
        float grey = 0;
        bool isSilhouette = false; // makes all colours white, but keeps the alpha
    };
    void applyEffects(const GraphicsTexture& from, GraphicsTexture& to, const TextureEffects& effects);

    void finish(); // waits until all is drawn
    bool owns(const GraphicsTexture& texture) const { return texture.context.lock() == _context; }

    Pixels read(const Screen& screen);

private:
    friend struct GraphicsTexture;
    struct Program
    {
        std::uint32_t handle = 0;
        // Locations of the shader's uniforms.
        int scale = -1, shift = -1, blurStep = -1, grey = -1, white = -1, fade = -1;
    };
    class Pass;
    void render(const Drawing& drawing, const Screen& screen, bool isTexture);
    const GraphicsTexture& upload(TexturePage& page);
    void addStencil(GraphicsTexture& target);

    static inline std::weak_ptr<const int> _newestContext;
    std::shared_ptr<const int> _context = std::make_shared<int>();
    Program _pictureProgram, _fadingPictureProgram, _effectsProgram;
    std::uint32_t _vertexBuffer = 0, _indexBuffer = 0;
};

} // namespace stage
