#pragma once

#include "app/kit/SceneThing.h"
#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

#include <functional>

namespace zoziruzev
{

// A framed picture, positioned by the nail on which it hangs.
class Painting : public GameNode
{
public:
    static constexpr float SIZE = 240;

    Painting(stage::Ref<GameContent> content, const std::string& sceneName,
             const std::vector<ScenePart>& parts);

    void swing();
    void onTap(std::function<void()> listener);

private:
    stage::Ref<stage::Button> _key;
};

} // namespace zoziruzev
