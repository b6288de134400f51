#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/TiledImage.h"

namespace vizazirizuv
{

// The river without its boats: water between banks with trees and boathouses. It flows past to the left.
class Banks : public GameNode
{
public:
    Banks(stage::Ref<GameContent> content, float width, float height);

    // Shows the river as it is after `distance` units.
    void scrollTo(float distance);

private:
    stage::Ref<stage::TiledImage> addRow(const stage::Ref<stage::Texture>& picture, float width,
                                         float height);
    void plantTrees(float width, float y, const char* boathouse, int boathouseIndex);

    std::vector<stage::Ref<stage::TiledImage>> _rows;
};

} // namespace vizazirizuv
