#pragma once

#include "stage/assets/Texture.h"
#include "stage/base/Color.h"

#include <memory>

namespace stage
{

class Node;

// A texture that is drawn into while any number of images show it, mirrored ones too:
//     _canvas = make<Canvas>(400, 480);  add<Image>(_canvas);  _canvas->draw(*brush, 80, 160);
// Drawings are kept and repeated if the graphics memory is lost.
class Canvas : public Texture
{
public:
    Canvas(float width, float height);
    ~Canvas() override;

    void clear();
    void fill(Rect area, Color color, float alpha = 1);
    // Draws the object with its children, but without its own transform, alpha, clip, mask or filter.
    void draw(Node& object, float x = 0, float y = 0);
    void draw(const Ref<Texture>& picture, float x, float y);

private:
    struct Content;
    std::unique_ptr<Content> _content;
};

} // namespace stage
