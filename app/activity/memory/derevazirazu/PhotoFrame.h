#pragma once

#include "app/activity/memory/derevazirazu/Outfit.h"
#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

namespace derevazirazu
{

// A frame on the wall, from whose lower edge a bear can rise into the picture. Positioned by its centre.
class PhotoFrame : public GameNode
{
public:
    static constexpr float SIZE = 256;

    PhotoFrame(stage::Ref<GameContent> content, const Outfit& outfit);

    void raiseBear();
    void lowerBear();
    void onTapped(std::function<void()> listener) { _key->onTriggered(std::move(listener)); }

private:
    void dress(const Outfit& outfit);

    stage::Ref<stage::Button> _key;
    stage::Ref<stage::Node> _bear;
};

} // namespace derevazirazu
