#pragma once

#include "app/activity/observation/buttoncuts/ColorButton.h"
#include "app/kit/PieceLayer.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/EdgeKey.h"

#include <optional>

namespace buttoncuts
{

// A piece of jeans full of buttons. The finger goes along buttons of one colour; lifting it cuts them off.
// The key at the edge asks for a new deal.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void layCloth(float width, float height);
    void makeRoomForInstruction();
    void onFinger(const stage::Touch& touch);
    void hold(std::vector<Cell> buttons);
    void cut();

    std::optional<Cloth> _cloth;
    stage::Ref<stage::Node> _jeans;
    stage::Ref<PieceLayer<ColorButton>> _buttons;
    stage::Ref<EdgeKey> _redealKey;
    std::vector<Cell> _heldButtons; // the first cell is where the finger came down
};

} // namespace buttoncuts
