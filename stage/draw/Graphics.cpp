/*
 * Carries out Drawings with OpenGL ES 2, on the screen or into a texture. Both draw() methods
 * first bring the textures of all batches up to date through upload(), then bind their target and
 * call render(), which loads vertices and indices into two shared buffers and lets a Pass paint
 * the batches. On the screen, the Pass paints opaque areas from front to back before it paints
 * everything in order. The methods share OpenGL's state: render() leaves the depth, stencil and
 * scissor tests off, and applyEffects() counts on the first two being off.
 */
#include "stage/draw/Graphics.h"

#include "stage/base/Log.h"

#include <GLES2/gl2.h>

#include <algorithm>
#include <cmath>
#include <cstddef>
#include <stdexcept>
#include <string>

namespace stage
{

namespace
{

// Attribute locations that linkedProgram() gives to all programs alike, so switching programs
// needs no new vertex pointers.
enum Attribute
{
    PLACE,
    TEXEL,
    COLOR
};

// scale and shift turn pixels into OpenGL's range from -1 to 1. The position is multiplied by
// place.z, which the GPU divides out again: the corner stays where it is, but texture and colour
// are interpolated in perspective.
constexpr const char* VERTEX_SHADER = R"(
attribute vec3 place;
attribute vec2 texel;
attribute vec4 color;
uniform vec2 scale;
uniform vec2 shift;
varying vec2 at;
varying vec4 tint;
void main()
{
    at = texel;
    tint = color.bgra; // as 0xAARRGGBB lies in memory
    gl_Position = vec4((place.xy * scale + shift) * place.z, 0.0, place.z);
}
)";

// linkedProgram() puts this before each fragment shader. Not every GPU offers high precision in
// fragment shaders, hence the fallback.
constexpr const char* FRAGMENT_SHADER_START = R"(
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
#else
precision mediump float;
#endif
uniform sampler2D picture;
varying vec2 at;
varying vec4 tint;
)";

// With the bias, a smaller mip level is used only below half size.
constexpr const char* PICTURE_SHADER = "void main() { gl_FragColor = texture2D(picture, at, -0.5) * tint; }";

// Like PICTURE_SHADER, but the picture fades out towards the rows fade.x and fade.y, where it is transparent.
// fade.z and fade.w are the changes of opacity from one row to the next one above; one of them is negative.
constexpr const char* FADING_PICTURE_SHADER = R"(
uniform vec4 fade;
void main()
{
    vec2 left = clamp((gl_FragCoord.yy - fade.xy) * fade.zw, 0.0, 1.0);
    gl_FragColor = texture2D(picture, at, -0.5) * tint * left.x * left.y;
}
)";

// Blurs over nine texels in one direction, with five linear samples. Greys or whitens the result.
constexpr const char* EFFECTS_SHADER = R"(
uniform vec2 blurStep;
uniform float grey;
uniform float white;
void main()
{
    vec4 sum = texture2D(picture, at) * 0.2270270270;
    sum += (texture2D(picture, at + blurStep * 1.3846153846) + texture2D(picture, at - blurStep * 1.3846153846)) * 0.3162162162;
    sum += (texture2D(picture, at + blurStep * 3.2307692308) + texture2D(picture, at - blurStep * 3.2307692308)) * 0.0702702703;
    vec3 light = vec3(dot(sum.rgb, vec3(0.299, 0.587, 0.114)));
    gl_FragColor = vec4(mix(mix(sum.rgb, light, grey), sum.aaa, white), sum.a);
}
)";

GLuint compiledShader(GLenum kind, const std::string& text)
{
    const GLuint shader = glCreateShader(kind);
    const char* source = text.c_str();
    glShaderSource(shader, 1, &source, nullptr);
    glCompileShader(shader);
    GLint isCompiled = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &isCompiled);
    if (!isCompiled)
    {
        // Starts empty so that the message is valid even if the driver writes no log.
        char reason[512] = "";
        glGetShaderInfoLog(shader, sizeof reason, nullptr, reason);
        throw std::runtime_error(std::string("The graphics driver refuses a shader: ") + reason);
    }
    return shader;
}

GLuint linkedProgram(const std::string& fragmentShader)
{
    const GLuint program = glCreateProgram();
    for (const GLuint shader : {compiledShader(GL_VERTEX_SHADER, VERTEX_SHADER),
                                compiledShader(GL_FRAGMENT_SHADER, FRAGMENT_SHADER_START + fragmentShader)})
    {
        glAttachShader(program, shader);
        // A shader that is attached to a program is only marked here. It goes away with the
        // program.
        glDeleteShader(shader);
    }
    // Locations take effect when the program is linked, so they must be bound before that.
    glBindAttribLocation(program, PLACE, "place");
    glBindAttribLocation(program, TEXEL, "texel");
    glBindAttribLocation(program, COLOR, "color");
    glLinkProgram(program);
    return program;
}

// Converts to premultiplied RGBA for blending. Transparent and opaque texels, by far the most, are handled
// faster, since a slow phone freezes during the conversion.
std::vector<std::uint32_t> premultiplied(Pixels pixels)
{
    // Texels come as 0xAARRGGBB and leave with red in the lowest byte, the order that GL_RGBA
    // reads from little-endian memory. Half transparent red, 0x80FF0000, becomes 0x80000080.
    for (std::uint32_t& texel : pixels.data())
    {
        const std::uint32_t alpha = texel >> 24;
        // Adding 127 rounds to the nearest value: 200 at alpha 128 gives 25727 / 255 = 100.
        const auto channel = [=](int shift) { return ((texel >> shift & 0xFF) * alpha + 127) / 255; };
        if (alpha == 0)
            texel = 0;
        else if (alpha == 0xFF)
            texel = (texel & 0xFF00FF00) | (texel & 0xFF) << 16 | (texel >> 16 & 0xFF);
        else
            texel = alpha << 24 | channel(0) << 16 | channel(8) << 8 | channel(16);
    }
    return std::move(pixels.data());
}

// Sets the layer of all further drawing. Higher layers lie in front of lower ones.
void setLayer(float layer)
{
    constexpr float LAYER_DEPTH = 1 / 16384.f; // a 16-bit depth buffer can tell even half layers apart
    // Layer 0 lies at the far end. Beyond layer 16384 the depth would be cut off at 0, and layers
    // would no longer differ.
    const float depth = 1 - layer * LAYER_DEPTH;
    // With equal limits, the depth is the same for all that is drawn, whatever its vertices say.
    glDepthRangef(depth, depth);
}

// Makes indices count from this vertex of the bound buffer.
void readVerticesFrom(std::uint32_t firstVertex)
{
    // OpenGL ES 2 can't add a base vertex to indices, so the pointers themselves are moved. This
    // lets 16-bit indices reach vertices beyond the first 65536. The vertex buffer must be bound,
    // since the pointers refer to the buffer bound at this moment.
    const auto at = [firstVertex](std::size_t offset)
    { return reinterpret_cast<const void*>(firstVertex * sizeof(Vertex) + offset); };
    // Three floats in a row: x, y and w, which the shader sees as place.z.
    glVertexAttribPointer(PLACE, 3, GL_FLOAT, GL_FALSE, sizeof(Vertex), at(offsetof(Vertex, x)));
    glVertexAttribPointer(TEXEL, 2, GL_FLOAT, GL_FALSE, sizeof(Vertex), at(offsetof(Vertex, u)));
    glVertexAttribPointer(COLOR, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Vertex), at(offsetof(Vertex, color)));
}

} // namespace

// Leaves the new texture bound, and upload() relies on that when it fills it. A texture to be
// drawn into gets its memory here, with undefined content, and its frame buffer stays bound as
// well.
GraphicsTexture::GraphicsTexture(int width, int height, bool isDrawnInto)
    : width(width), height(height), context(Graphics::_newestContext)
{
    glGenTextures(1, &handle);
    glBindTexture(GL_TEXTURE_2D, handle);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    // OpenGL ES 2 requires this wrapping for textures whose sides aren't powers of two.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    if (!isDrawnInto)
        return;
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
    glGenFramebuffers(1, &frameBuffer);
    glBindFramebuffer(GL_FRAMEBUFFER, frameBuffer);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, handle, 0);
}

GraphicsTexture::~GraphicsTexture()
{
    // The handles vanished with their context. A newer context may have given the same numbers to
    // other objects, which would be deleted here.
    if (context.expired())
        return;
    glDeleteTextures(1, &handle);
    if (frameBuffer)
        glDeleteFramebuffers(1, &frameBuffer);
    if (stencil)
        glDeleteRenderbuffers(1, &stencil);
}

Graphics::Graphics()
{
    // Textures created from now on note this context, and so can tell when it is gone.
    _newestContext = _context;
    const auto makeProgram = [](const char* fragmentShader)
    {
        // A uniform that a program lacks gets location -1, which glUniform ignores. One Program
        // type therefore suits all three shaders.
        Program result{linkedProgram(fragmentShader)};
        result.scale = glGetUniformLocation(result.handle, "scale");
        result.shift = glGetUniformLocation(result.handle, "shift");
        result.blurStep = glGetUniformLocation(result.handle, "blurStep");
        result.grey = glGetUniformLocation(result.handle, "grey");
        result.white = glGetUniformLocation(result.handle, "white");
        result.fade = glGetUniformLocation(result.handle, "fade");
        return result;
    };
    // The sampler `picture` keeps its initial value 0, the texture unit that is active by default.
    _pictureProgram = makeProgram(PICTURE_SHADER);
    _fadingPictureProgram = makeProgram(FADING_PICTURE_SHADER);
    _effectsProgram = makeProgram(EFFECTS_SHADER);
    glGenBuffers(1, &_vertexBuffer);
    glGenBuffers(1, &_indexBuffer);
    for (const GLuint attribute : {PLACE, TEXEL, COLOR})
        glEnableVertexAttribArray(attribute);
    // Colours already contain their alpha, so the source is added in full. Multiplying by alpha
    // again would darken translucent edges.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
}

Graphics::~Graphics()
{
    glDeleteBuffers(1, &_vertexBuffer);
    glDeleteBuffers(1, &_indexBuffer);
    glDeleteProgram(_pictureProgram.handle);
    glDeleteProgram(_fadingPictureProgram.handle);
    glDeleteProgram(_effectsProgram.handle);
}

void Graphics::draw(const Drawing& drawing, const Screen& screen)
{
    // Comes before the frame buffer is bound, because upload() hands this object to the page's
    // refresh(), which may use it to bind another one.
    for (const Drawing::Batch& batch : drawing.batches)
        upload(*batch.page);
    glBindFramebuffer(GL_FRAMEBUFFER, 0);
    // The scissor test limits glClear, too, and would leave part of the old frame.
    glDisable(GL_SCISSOR_TEST);
    glClearColor(0, 0, 0, 1);
    glClear(GL_COLOR_BUFFER_BIT);
    render(drawing, screen, false);
}

void Graphics::draw(const Drawing& drawing, GraphicsTexture& target, bool isClearedFirst)
{
    for (const Drawing::Batch& batch : drawing.batches)
        upload(*batch.page);
    glBindFramebuffer(GL_FRAMEBUFFER, target.frameBuffer);
    // The stencil is made only when a batch first needs it. addStencil() attaches it to the bound
    // frame buffer, so the target has to be bound by now.
    if (!target.stencil
        && std::any_of(drawing.batches.begin(), drawing.batches.end(),
                       [](const auto& batch) { return batch.paintsOnce; }))
        addStencil(target);
    // Without clearing, the drawing is added on top of what the texture already shows.
    if (isClearedFirst)
    {
        glDisable(GL_SCISSOR_TEST);
        glClearColor(0, 0, 0, 0);
        glClear(GL_COLOR_BUFFER_BIT);
    }
    render(drawing, {0, 0, target.width, target.height}, true);
}

void Graphics::addStencil(GraphicsTexture& target)
{
    glGenRenderbuffers(1, &target.stencil);
    glBindRenderbuffer(GL_RENDERBUFFER, target.stencil);
    glRenderbufferStorage(GL_RENDERBUFFER, GL_STENCIL_INDEX8, target.width, target.height);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_STENCIL_ATTACHMENT, GL_RENDERBUFFER, target.stencil);
    // Some drivers can't add a stencil; there a translucent line is darker where it crosses itself.
    if (glCheckFramebufferStatus(GL_FRAMEBUFFER) != GL_FRAMEBUFFER_COMPLETE)
        glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_STENCIL_ATTACHMENT, GL_RENDERBUFFER, 0);
}

// Draws one Drawing to the screen or into a texture.
class Graphics::Pass
{
public:
    Pass(const Graphics& graphics, const Drawing& drawing, const Screen& screen, bool isTexture)
        : _graphics(graphics), _drawing(drawing), _screen(screen),
          _topRow(isTexture ? 0 : screen.y + screen.height), _rowStep(isTexture ? 1 : -1)
    {
    }

    // This call is optional and only saves time. If a device draws wrongly, try first without it.
    void paintOpaqueAreas();
    // Paints all batches, including the parts of opaque ones outside their opaque areas. When both
    // methods are used, this one comes second, since it relies on the depths the other has
    // written.
    void paintInOrder();

private:
    void useProgram(const Program& program);
    void clip(const std::optional<Rect>& area) const;
    void fade(const std::optional<Fade>& fade);
    void setPaintsOnce(bool paintsOnce);
    void paint(const Drawing::Batch& batch);

    const Graphics& _graphics;
    const Drawing& _drawing;
    const Screen _screen;
    // OpenGL's row at the drawing's upper edge, and the step to the row below. The screen's rows count from
    // the bottom, a texture's from the top, as in a picture that was loaded.
    const int _topRow, _rowStep;

    // The program in use, null at first so that the first batch sets the uniforms for this target.
    const Program* _program = nullptr;
    // Empty at first, so the pointers are set even if the first base vertex is 0.
    std::optional<std::uint32_t> _baseVertex; // of the last batch
    // How many batches with paintsOnce came so far; setPaintsOnce() derives the stencil numbers
    // from it.
    int _stencilBatchCount = 0;
};

void Graphics::render(const Drawing& drawing, const Screen& screen, bool isTexture)
{
    if (drawing.isEmpty())
        return;
    // The viewport includes the side margins, while x = 0 remains the stage's left edge.
    glViewport(screen.x - screen.sideMargin, screen.y, screen.width + 2 * screen.sideMargin, screen.height);
    // Both buffers stay bound during the pass, as vertex pointers and index offsets refer to them.
    glBindBuffer(GL_ARRAY_BUFFER, _vertexBuffer);
    glBufferData(GL_ARRAY_BUFFER, drawing.vertices.size() * sizeof(Vertex), drawing.vertices.data(),
                 GL_STREAM_DRAW);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, _indexBuffer);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, drawing.indices.size() * sizeof(std::uint16_t),
                 drawing.indices.data(), GL_STREAM_DRAW);

    Pass pass(*this, drawing, screen, isTexture);
    if (!isTexture) // a texture has no depth buffer
        pass.paintOpaqueAreas();
    pass.paintInOrder();
    glDisable(GL_DEPTH_TEST);
    glDisable(GL_STENCIL_TEST);
    glDisable(GL_SCISSOR_TEST);
}

// Draws the opaque areas first, from front to back. The depth test then skips all that they cover.
void Graphics::Pass::paintOpaqueAreas()
{
    // Counting down from the number of opaque areas gives the frontmost the highest layer. With
    // three of them the layers are 3, 2, 1, and paintInOrder() counts up to the same numbers from
    // behind.
    auto layer = std::ranges::count_if(_drawing.batches,
                                       [](const auto& batch) { return batch.opaqueArea.has_value(); });
    if (layer == 0)
        return;
    glEnable(GL_DEPTH_TEST);
    // glClear leaves the depth buffer alone while writing depth is off, as the previous pass left
    // it.
    glDepthMask(GL_TRUE);
    clip({});
    glClear(GL_DEPTH_BUFFER_BIT);
    glDisable(GL_BLEND);
    useProgram(_graphics._pictureProgram);
    for (auto batch = _drawing.batches.rbegin(); batch != _drawing.batches.rend(); ++batch)
        if (batch->opaqueArea)
        {
            setLayer(static_cast<float>(layer--));
            // The batch's own clip isn't applied here, so the opaque area must lie within it.
            clip(batch->opaqueArea);
            paint(*batch);
        }
    // Later batches are only tested against these depths and don't change them.
    glDepthMask(GL_FALSE);
}

void Graphics::Pass::paintInOrder()
{
    glEnable(GL_BLEND);
    // A batch that isn't opaque gets a half layer: after the second opaque one it is on 2.5, in
    // front of layer 2 and hidden by layer 3. When drawing into a texture, the depth test is off
    // and layers have no effect.
    float layer = 0;
    for (const Drawing::Batch& batch : _drawing.batches)
    {
        // Each opaque area is on the layer where paintOpaqueAreas() drew it, so the depth test skips it here.
        setLayer(batch.opaqueArea ? ++layer : layer + 0.5f);
        // Must come before clip(), because it may switch clipping off to clear the stencil.
        setPaintsOnce(batch.paintsOnce);
        clip(batch.clip);
        fade(batch.fade);
        paint(batch);
    }
}

void Graphics::Pass::useProgram(const Program& program)
{
    if (std::exchange(_program, &program) == &program)
        return;
    glUseProgram(program.handle);
    const float visibleWidth = static_cast<float>(_screen.width + 2 * _screen.sideMargin);
    // With a stage 800 wide and margins of 100, 1000 pixels are visible. x = -100 becomes -0.2 -
    // 0.8 = -1, and x = 900 becomes 1.8 - 0.8 = 1. On the screen y = 0 becomes 1, the top; in a
    // texture it becomes -1, the first row.
    glUniform2f(program.scale, 2 / visibleWidth, _rowStep * 2.f / _screen.height);
    glUniform2f(program.shift, -_screen.width / visibleWidth, -_rowStep);
}

void Graphics::Pass::clip(const std::optional<Rect>& area) const
{
    if (!area)
        return glDisable(GL_SCISSOR_TEST);
    // Rounds the edges and not the size, so that areas with a common edge meet without a gap.
    const int left = std::lround(area->x), right = std::lround(area->right());
    const int top = std::lround(area->y), bottom = std::lround(area->bottom());
    glEnable(GL_SCISSOR_TEST);
    // glScissor wants the lowest row, which is the area's bottom on the screen but its top in a
    // texture. On a screen 600 high at y = 0, an area from 100 to 250 starts at row 350.
    glScissor(_screen.x + left, std::min(_topRow + _rowStep * top, _topRow + _rowStep * bottom), right - left,
              bottom - top);
}

void Graphics::Pass::fade(const std::optional<Fade>& fade)
{
    // Comes first, since glUniform4f acts on the program in use.
    useProgram(fade ? _graphics._fadingPictureProgram : _graphics._pictureProgram);
    if (!fade)
        return;
    // A height of 0 means no fade; the limit turns it into a step of a thousandth of a pixel.
    const auto opacityPerPixel = [](float distance) { return 1 / std::max(distance, 1e-3f); };
    // On a screen whose top row is 600, a fade from top = 100 over 20 pixels gives row 500 and
    // -0.05 per row. Row 490 then has (490 - 500) * -0.05 = 0.5 of its opacity.
    glUniform4f(_program->fade, _topRow + _rowStep * fade->top, _topRow + _rowStep * fade->bottom,
                _rowStep * opacityPerPixel(fade->topHeight), -_rowStep * opacityPerPixel(fade->bottomHeight));
}

// A batch that paints once marks its pixels with its own stencil number, and skips pixels that have this
// number already.
void Graphics::Pass::setPaintsOnce(bool paintsOnce)
{
    if (!paintsOnce)
        return glDisable(GL_STENCIL_TEST);
    // Eight bits hold 0 to 255, and 0 stands for pixels not painted since the last clearing.
    constexpr int STENCIL_NUMBER_COUNT = 255;
    // True for the first such batch of a pass and after every 255 more, when the numbers start
    // again at 1 and old marks would block new pixels. Clipping is lifted because it would limit
    // the clearing.
    if (_stencilBatchCount % STENCIL_NUMBER_COUNT == 0)
    {
        clip({});
        glClear(GL_STENCIL_BUFFER_BIT);
    }
    glEnable(GL_STENCIL_TEST);
    glStencilFunc(GL_NOTEQUAL, _stencilBatchCount++ % STENCIL_NUMBER_COUNT + 1, 0xFF);
    // A pixel is marked only if it is really painted, not where the depth test rejects it.
    glStencilOp(GL_KEEP, GL_KEEP, GL_REPLACE);
}

void Graphics::Pass::paint(const Drawing::Batch& batch)
{
    if (_baseVertex != batch.baseVertex)
        readVerticesFrom(*(_baseVertex = batch.baseVertex));
    // The texture exists because draw() has uploaded the pages of all batches beforehand.
    glBindTexture(GL_TEXTURE_2D, batch.page->_texture->handle);
    glDrawElements(GL_TRIANGLES, batch.indexCount, GL_UNSIGNED_SHORT,
                   reinterpret_cast<const void*>(batch.firstIndex * sizeof(std::uint16_t)));
}

const GraphicsTexture& Graphics::upload(TexturePage& page)
{
    // A texture from another context is of no use here, so the page is loaded anew below.
    if (page._texture && !owns(*page._texture))
        page._texture = nullptr;
    page.refresh(*this);
    if (!page._texture)
    {
        // Pixels prepared in advance are used once and released; otherwise the page is asked for
        // them now.
        Pixels pixels =
            page._preparedPixels.width() > 0 ? std::exchange(page._preparedPixels, {}) : page.pixels();
        // The whole page is loaded afresh, so patches that were waiting are dropped.
        page._patches.clear();
        page._texture = std::make_shared<GraphicsTexture>(page.width(), page.height(), false);
        glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, page.width(), page.height(), 0, GL_RGBA, GL_UNSIGNED_BYTE,
                     premultiplied(std::move(pixels)).data());
        // A patch changes only the full-size level. Smaller levels would keep the old picture, so
        // patched pages do without them.
        if (!page._isPatched)
        {
            glGenerateMipmap(GL_TEXTURE_2D);
            glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_NEAREST);
        }
    }
    if (!page._patches.empty())
        glBindTexture(GL_TEXTURE_2D, page._texture->handle);
    for (TexturePage::Patch& patch : page._patches)
    {
        const int width = patch.pixels.width(), height = patch.pixels.height();
        glTexSubImage2D(GL_TEXTURE_2D, 0, patch.x, patch.y, width, height, GL_RGBA, GL_UNSIGNED_BYTE,
                        premultiplied(std::move(patch.pixels)).data());
    }
    page._patches.clear();
    return *page._texture;
}

// The two textures must differ, as OpenGL can't read from a texture while drawing into it. The
// shader blurs along one line, so a blur both across and down takes two calls.
void Graphics::applyEffects(const GraphicsTexture& from, GraphicsTexture& to, const TextureEffects& effects)
{
    // A unit square as a strip of two triangles. Scaled by 2 and shifted by -1, it covers the
    // whole target.
    constexpr Vertex CORNERS[] = {{0, 0, 1, 0, 0, 0xFFFFFFFF},
                                  {1, 0, 1, 1, 0, 0xFFFFFFFF},
                                  {0, 1, 1, 0, 1, 0xFFFFFFFF},
                                  {1, 1, 1, 1, 1, 0xFFFFFFFF}};
    glBindFramebuffer(GL_FRAMEBUFFER, to.frameBuffer);
    glViewport(0, 0, to.width, to.height);
    glDisable(GL_SCISSOR_TEST);
    // The result replaces what the target held, transparent parts included. paintInOrder()
    // switches blending on again.
    glDisable(GL_BLEND);
    glUseProgram(_effectsProgram.handle);
    glUniform2f(_effectsProgram.scale, 2, 2);
    glUniform2f(_effectsProgram.shift, -1, -1);
    // Converts texels to texture coordinates: one texel across a texture 256 wide is 1/256.
    glUniform2f(_effectsProgram.blurStep, effects.blurAcross / from.width, effects.blurDown / from.height);
    glUniform1f(_effectsProgram.grey, effects.grey);
    glUniform1f(_effectsProgram.white, effects.isSilhouette);
    glBindBuffer(GL_ARRAY_BUFFER, _vertexBuffer);
    // Overwrites the buffer that render() uses, which is harmless as render() loads its vertices
    // anew.
    glBufferData(GL_ARRAY_BUFFER, sizeof CORNERS, CORNERS, GL_STREAM_DRAW);
    readVerticesFrom(0);
    glBindTexture(GL_TEXTURE_2D, from.handle);
    glDrawArrays(GL_TRIANGLE_STRIP, 0, 4);
}

// Waits until the GPU has carried out all commands so far.
void Graphics::finish()
{
    glFinish();
}

// Reads the stage without its side margins. It has to run before the frame is handed to the
// display, after which the content is undefined.
Pixels Graphics::read(const Screen& screen)
{
    std::vector<std::uint32_t> rows(static_cast<std::size_t>(screen.width) * screen.height);
    glBindFramebuffer(GL_FRAMEBUFFER, 0);
    glReadPixels(screen.x, screen.y, screen.width, screen.height, GL_RGBA, GL_UNSIGNED_BYTE, rows.data());
    Pixels pixels(screen.width, screen.height);
    for (int y = 0; y < screen.height; ++y)
        for (int x = 0; x < screen.width; ++x)
        {
            // OpenGL delivers the lowest row first, so the rows are taken in reverse.
            const std::uint32_t color =
                rows[static_cast<std::size_t>(screen.height - 1 - y) * screen.width + x];
            // Swaps red and blue and makes the pixel opaque: red arrives as 0xFF0000FF and becomes
            // 0xFFFF0000.
            pixels.set(x, y, 0xFF000000 | (color & 0xFF) << 16 | (color & 0xFF00) | (color >> 16 & 0xFF));
        }
    return pixels;
}

} // namespace stage
