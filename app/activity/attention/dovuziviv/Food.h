#pragma once

#include "stage/assets/Pixels.h"
#include "stage/base/Geometry.h"

#include <vector>

namespace dovuziviv
{

// A cut as the finger draws it.
struct Cut
{
    stage::Point from, to;
};

// What lies on the board, known by the points of its picture. All places are in the picture's units.
class Food
{
public:
    struct Piece
    {
        std::vector<stage::Point> outline; // of the part of the picture that shows it
        stage::Point middle;               // of its weight
        stage::Point way;                  // one unit away from its neighbours; none for one between them
        int share = 0;                     // of the whole, in thousandths
    };

    Food(stage::Pixels picture, stage::Size size);

    // One stroke makes two pieces; two make three or, where they cross on the food, four. Empty unless each
    // stroke goes right through the food and they make that many.
    std::vector<Piece> pieces(const std::vector<Cut>& cuts, int pieceCount) const;

private:
    bool isAt(stage::Point place) const;
    bool isCutBy(const Cut& cut) const;

    stage::Pixels _picture;
    stage::Size _size;
    float _density; // points a unit
};

// How well it was shared out: 50 for equal pieces, one less for each hundredth that is in the wrong ones.
int scoreOf(const std::vector<Food::Piece>& pieces);

} // namespace dovuziviv
