#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

namespace vizazirizuv
{

// The river without its boats: water between two banks with birches. It flows past to the left.
class Banks : public GameNode
{
public:
    Banks(stage::Ref<GameContent> content, float width, float height);

    // To where it is after so many units.
    void flow(float distance);

private:
    struct Tree
    {
        stage::Ref<stage::Image> picture;
        float x;
    };

    stage::Ref<stage::TiledImage> addRow(const char* picture, float width, float height);
    void plantTrees(float y);

    std::vector<stage::Ref<stage::TiledImage>> _rows;
    std::vector<Tree> _trees;
    float _treesWidth = 0; // after which they come again
};

} // namespace vizazirizuv
