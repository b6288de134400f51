#pragma once

#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace rizuzaviridezo
{

// Clouds that drift behind the roofs, every other one to the left.
class Clouds : public GameNode
{
public:
    explicit Clouds(stage::Ref<GameContent> content) : GameNode(std::move(content))
    {
        setTouchable(false);
        float y = 128;
        for (const auto& picture : textures("cloud_"))
        {
            const auto cloud = add<stage::Image>(picture);
            cloud->alignPivot();
            cloud->setPosition(2 * y, y);
            const auto speed = static_cast<float>(stage::Stage::get().random().between(20, 45));
            const float velocity = childCount() % 2 ? speed : -speed;
            cloud->steps().everyFrame([&cloud = *cloud, velocity](double elapsed)
                                      { drift(cloud, velocity * static_cast<float>(elapsed)); });
            y += 64;
        }
    }

private:
    // Moves a cloud sideways. A cloud that has left the screen comes back on the other side.
    static void drift(Node& cloud, float distance)
    {
        const float margin = cloud.width() / 2 + stage::Stage::OUT_OF_SIGHT, x = cloud.x() + distance;
        if (x > stage::Stage::WIDTH + margin)
            cloud.setX(-margin);
        else if (x < -margin)
            cloud.setX(stage::Stage::WIDTH + margin);
        else
            cloud.setX(x);
    }
};

} // namespace rizuzaviridezo
