#pragma once

#include "stage/assets/Texture.h"
#include "stage/data/Xml.h"
#include "stage/display/Node.h"

#include <string>
#include <vector>

namespace stage
{

// How Particles look and move, read from a small document:
//     <particles texture="spark" rate="40" life="0.8" lifeVariance="0.2" speed="120" speedVariance="40"
//         angle="-90" angleVariance="30" gravityX="0" gravityY="200" spin="90" startScale="1" endScale="0"
//         startColor="#FFF3A0" endColor="#F39A12" startAlpha="1" endAlpha="0" width="0" height="0"/>
// Angles are degrees; width and height are the area in which particles are born.
class ParticleStyle : public Shared
{
public:
    explicit ParticleStyle(const Xml& document);

    std::string texture;
    float rate = 20, life = 1, lifeVariance = 0;
    float speed = 0, speedVariance = 0, angle = 0, angleVariance = 0;
    Point gravity;
    float spin = 0;
    float startScale = 1, endScale = 1, startAlpha = 1, endAlpha = 0;
    Color startColor = WHITE, endColor = WHITE;
    Size area;
};

// A fountain of small pictures: snow, sparks, dust. Particles already sent out don't move with it.
class Particles : public Node
{
public:
    Particles(Ref<ParticleStyle> style, Ref<Texture> texture);
    ~Particles() override;

    void start(double seconds = 1e9);
    void stop(); // particles already sent out live on
    void burst(int count);

protected:
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    struct Particle;
    void advance(double elapsed);

    Ref<ParticleStyle> _style;
    Ref<Texture> _texture;
    std::vector<Particle> _particles;
    double _secondsToEmit = 0;
    double _dueParticles = 0; // the fraction of the next particle that is due already
};

} // namespace stage
