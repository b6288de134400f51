#pragma once

#include "app/activity/imagination/doubledelivery/Bumper.h"
#include "app/activity/imagination/doubledelivery/Program.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

#include <optional>

namespace doubledelivery
{

// A small town, and the signs that lead two riders through it together. Each rider has to end in a free
// parking space in the row of cars.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void layStreets();
    void showHelp(const std::string& words);
    void runProgramFrom(int signIndex);

    std::optional<Streets> _streets;
    Ring<stage::Ref<stage::Texture>> _carPictures;
    stage::Ref<Program> _program;
    stage::Ref<stage::Node> _playground, _help;
    std::vector<stage::Ref<Rider>> _riders;
    std::vector<stage::Ref<Bumper>> _bumpers;
};

} // namespace doubledelivery
