#pragma once

#include "app/kit/LastingMark.h"
#include "app/view/base/GameNode.h"
#include "stage/text/Text.h"

namespace dizivudevirazod
{

// A numbered post with room for a bag of seeds. Its position is the middle of its upper edge.
class Post : public GameNode
{
public:
    static constexpr float WIDTH = 100, SEAT_HEIGHT = 110;

    Post(stage::Ref<GameContent> content, int number) : GameNode(std::move(content))
    {
        constexpr float NUMBER_Y = 56;
        addPicture("post", 0);
        _emptySeat = addPicture("empty_seat", -SEAT_HEIGHT);
        const auto numberText =
            add<stage::Text>(std::to_string(number), stage::TextStyle{.size = 36, .color = 0x4A3226});
        numberText->alignPivot();
        numberText->setPosition(0, NUMBER_Y);
    }

    // Shows a seed that the player can't move.
    void plant(int seed)
    {
        _emptySeat->removeFromParent();
        addPicture("planted", -SEAT_HEIGHT);
        const auto plant = add<stage::Image>(textures("item_")[seed]);
        plant->alignPivot();
        plant->setPosition(0, -SEAT_HEIGHT / 2);
    }

private:
    stage::Ref<stage::Image> addPicture(const char* name, float y)
    {
        const auto picture = add<stage::Image>(texture(name));
        picture->setPosition(-picture->width() / 2, y);
        return picture;
    }

    stage::Ref<stage::Image> _emptySeat;
};

} // namespace dizivudevirazod
