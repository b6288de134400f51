#pragma once

#include "app/activity/attention/dovuziviv/Food.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <optional>

namespace dovuziviv
{

// Food on a wooden board, to be cut into equal pieces with straight strokes. The game reports each bad cut,
// and after a good one the points for the pieces.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void drawCut(const stage::Touch& touch);
    void showCuts(bool isLastCutDone);
    void tryCuts();
    void separate(const std::vector<Food::Piece>& pieces);

    stage::Ref<stage::Node> _foodLayer, _shareLayer;
    stage::Ref<stage::Shape> _lines;
    stage::Ref<stage::Text> _taskText;

    stage::Ref<stage::Texture> _foodPicture;
    std::optional<Food> _uncutFood; // empty once the food is cut
    int _pieceCount = 0;            // how many pieces the player has to make
    std::vector<Cut> _cuts;
    stage::Steps::Handle _badCutRemoval;
};

} // namespace dovuziviv
