/*
 * Ties a flower's size, visibility and worth to a single age that advances with each frame.
 */
#pragma once

#include "app/activity/observation/fastclick/Bloom.h"
#include "stage/display/Image.h"

namespace fastclick
{

// A flower that opens and closes by itself. Positioned by its centre.
class Flower : public stage::Image
{
public:
    explicit Flower(stage::Ref<stage::Texture> picture) : Image(std::move(picture))
    {
        alignPivot();
        // Without this, `_age` would be 0 and the flower would show before anyone opens it.
        vanish();
        steps().everyFrame([this](double elapsed) { setAge(_age + elapsed); });
    }

    void open() { setAge(0); }
    void vanish() { setAge(bloom::LIFE_TIME); }
    void setAge(double seconds)
    {
        _age = seconds;
        setVisible(!hasFaded());
        // At age 0 the width is 32, so a picture 128 wide gets scale 0.25.
        if (!hasFaded())
            setScale(bloom::widthAt(_age) / texture()->width());
    }
    bool hasFaded() const { return _age >= bloom::LIFE_TIME; }
    int points() const { return bloom::pointsAt(_age); }

private:
    double _age = 0;
};

} // namespace fastclick
