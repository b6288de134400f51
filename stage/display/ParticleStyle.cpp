/*
 * Fills a ParticleStyle from the attributes of an XML element; members start with the header's
 * defaults, and a colour not written with a leading # keeps its default.
 */
#include "stage/display/Particles.h"

#include <cstdlib>

namespace stage
{

ParticleStyle::ParticleStyle(const Xml& document) : texture(document.attribute("texture"))
{
    // The member's present value, still its default here, goes along as the second argument.
    const auto read = [&document](const char* name, float& value)
    { value = static_cast<float>(document.number(name, value)); };
    const auto readColor = [&document](const char* name, Color& color)
    {
        // "#F39A12" is read from behind the # as hexadecimal, giving 0xF39A12. A lone # gives 0,
        // which is black.
        if (const std::string text = document.attribute(name); text.starts_with('#'))
            color = static_cast<Color>(std::strtoul(text.c_str() + 1, nullptr, 16));
    };
    read("rate", rate);
    read("life", life);
    read("lifeVariance", lifeVariance);
    read("speed", speed);
    read("speedVariance", speedVariance);
    read("angle", angle);
    read("angleVariance", angleVariance);
    read("gravityX", gravity.x);
    read("gravityY", gravity.y);
    read("spin", spin);
    read("startScale", startScale);
    read("endScale", endScale);
    read("startAlpha", startAlpha);
    read("endAlpha", endAlpha);
    readColor("startColor", startColor);
    readColor("endColor", endColor);
    read("width", area.width);
    read("height", area.height);
}

} // namespace stage
