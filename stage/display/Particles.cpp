/*
 * Sends out small pictures, moves them and draws them. A step run on every frame calls advance(),
 * which ages and moves the living particles, removes the expired ones and then lets burst() create
 * those now due. start() and stop() only set the time left for emitting, while burst() may also be
 * called directly. Places are kept in stage coordinates, so they are converted once at birth and
 * back again for each paint.
 */
#include "stage/display/Particles.h"

#include "stage/Stage.h"
#include "stage/draw/Painter.h"

namespace stage
{

struct Particles::Particle
{
    Point place; // on the stage, so that it stays behind when the fountain moves
    Point velocity;
    float angle = 0;
    float age = 0;
    float life = 1;
};

namespace
{

float randomAround(float middle, float variance)
{
    return middle + variance * static_cast<float>(Stage::get().random().between(-1, 1));
}

// Blends each colour channel by itself; adding 0.5 rounds to the nearest value, so 0 and 255 at
// fraction 0.5 give 128. The fraction must stay within 0 to 1, or a channel would spill into its
// neighbour.
Color mixed(Color from, Color to, float fraction)
{
    Color result = 0;
    for (const int shift : {0, 8, 16})
    {
        const float a = from >> shift & 0xFF, b = to >> shift & 0xFF;
        result |= static_cast<Color>(a + (b - a) * fraction + 0.5f) << shift;
    }
    return result;
}

} // namespace

Particles::Particles(Ref<ParticleStyle> style, Ref<Texture> texture)
    : _style(std::move(style)), _texture(std::move(texture))
{
    setTouchable(false);
    steps().everyFrame([this](double elapsed) { advance(elapsed); });
}

// Defined here because destroying the vector needs the complete Particle, which the header only
// declares.
Particles::~Particles() = default;

void Particles::start(double seconds)
{
    _secondsToEmit = seconds;
}

void Particles::stop()
{
    _secondsToEmit = 0;
}

void Particles::burst(int count)
{
    const ParticleStyle& style = *_style;
    for (int i = 0; i < count; ++i)
    {
        const float direction = randomAround(style.angle, style.angleVariance) * PI / 180;
        const float speed = randomAround(style.speed, style.speedVariance);
        // The birth area is centred on the node's origin. The last value is the life, kept at 0.05
        // seconds or more so that paint() can divide by it.
        _particles.push_back(
            {toStage({randomAround(0, style.area.width / 2), randomAround(0, style.area.height / 2)}),
             {speed * std::cos(direction), speed * std::sin(direction)},
             0,
             0,
             std::max(randomAround(style.life, style.lifeVariance), 0.05f)});
    }
    markChanged();
}

void Particles::advance(double elapsed)
{
    const float seconds = static_cast<float>(elapsed);
    for (Particle& particle : _particles)
    {
        particle.age += seconds;
        particle.velocity = particle.velocity + _style->gravity * seconds;
        particle.place = particle.place + particle.velocity * seconds;
        particle.angle += _style->spin * PI / 180 * seconds;
    }
    // Must follow the ageing above: it leaves only particles with age below life, which keeps the
    // fraction in paint() below 1.
    std::erase_if(_particles, [](const Particle& particle) { return particle.age >= particle.life; });
    if (_secondsToEmit > 0)
    {
        // Counts only the emitting time that is left, so a long last frame doesn't send out too
        // many. At rate 40 and 0.02 seconds a frame, 0.8 particles are due after one frame and 1.6
        // after two; then one is born and 0.6 is carried over.
        _dueParticles += _style->rate * std::min(elapsed, _secondsToEmit);
        _secondsToEmit -= elapsed;
        const int dueCount = static_cast<int>(_dueParticles);
        _dueParticles -= dueCount;
        burst(dueCount);
    }
    if (!_particles.empty() && isShown())
        markChanged();
}

void Particles::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const Rect pixels = _texture->pixelsInPage();
    for (const Particle& particle : _particles)
    {
        const float fraction = particle.age / particle.life;
        const float scale = _style->startScale + (_style->endScale - _style->startScale) * fraction;
        const float sine = std::sin(particle.angle) * scale, cosine = std::cos(particle.angle) * scale;
        // toScreen starts from the node's own coordinates, so the stage place has to be converted
        // back first.
        const Point place = fromStage(particle.place);
        const Size size = _texture->size();
        painter.drawQuad(_texture->page(), pixels,
                         {-size.width / 2, -size.height / 2, size.width, size.height},
                         toScreen * Matrix{cosine, sine, -sine, cosine, place.x, place.y},
                         mixed(_style->startColor, _style->endColor, fraction),
                         alpha * (_style->startAlpha + (_style->endAlpha - _style->startAlpha) * fraction));
    }
}

} // namespace stage
