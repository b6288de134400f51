#pragma once

#include "app/activity/space/zurirazadodado/Recipe.h"
#include "app/view/base/GameNode.h"
#include "stage/text/Text.h"

#include <vector>

namespace zurirazadodado
{

// The slate on the left that says what is still wanted.
class RecipeBoard : public GameNode
{
public:
    static constexpr float WIDTH = 256;

    explicit RecipeBoard(stage::Ref<GameContent> content);

    void init(const Recipe& recipe);
    void update(const Recipe& recipe);

private:
    struct Row
    {
        stage::Ref<stage::Node> picture;
        stage::Ref<stage::Text> quantityText;
    };
    stage::Ref<stage::Node> _list;
    std::vector<Row> _rows;
};

} // namespace zurirazadodado
