#pragma once

#include "app/activity/imagination/decalcomanie/Pattern.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Canvas.h"

namespace decalcomanie
{

// The whole picture: a pattern and, beside it, its mirror image. Positioned by its centre.
class Photo : public GameNode
{
public:
    static constexpr float MARGIN = 20;

    explicit Photo(stage::Ref<GameContent> content);

    void draw(const Pattern& pattern);
    // Returns the colours of the left half, row by row, one digit per cell.
    std::string text() const override { return _colors; }
    void setFoldShown(bool isShown) { _fold->setVisible(isShown); }

private:
    std::string _colors;
    stage::Ref<stage::Canvas> _halfPicture;
    stage::Ref<stage::Node> _fold;
};

} // namespace decalcomanie
