#pragma once

#include "app/activity/reasoning/zoziruzev/Painting.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

namespace zoziruzev
{

// A picture, and below it four paintings of it. Three are forgeries; a tap on any of the four ends the deal.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void prepare(int level) override;

private:
    void addPaintings(const std::string& scene);
    void judge(Painting& painting, bool isGenuine);
    void endLevel(bool isGenuine);

    Ring<std::string> _scenes;
    stage::Ref<Painting> _original;
    std::vector<stage::Ref<Painting>> _row; // from left to right
};

} // namespace zoziruzev
