#pragma once

#include "stage/display/Image.h"
#include "stage/display/Shape.h"

namespace dozaderidura
{

// The silhouette of a fruit on a white disc. Positioned by its centre.
class Symbol : public stage::Node
{
public:
    Symbol(stage::Ref<stage::Texture> fruit, float radius)
    {
        add<stage::Shape>()->circle({}, radius, {.color = stage::WHITE});
        _fruit = add<stage::Image>(std::move(fruit));
        _fruit->alignPivot();
        _fruit->setTint(stage::BLACK);
    }

    std::string pictureName() const override { return _fruit->pictureName(); }
    void showColors() { _fruit->setTint(stage::WHITE); }

private:
    stage::Ref<stage::Image> _fruit;
};

} // namespace dozaderidura
