#pragma once

#include "stage/assets/Pixels.h"
#include "stage/base/Geometry.h"

#include <vector>

namespace dovuziviv
{

struct Cut
{
    stage::Point from, to;
};

// The food on the board, measured by its picture's pixels. All points are relative to the picture, in units.
class Food
{
public:
    struct Piece
    {
        std::vector<stage::Point> outline; // cuts the piece out of the picture
        stage::Point middle;               // centre of mass
        stage::Point outward;              // unit vector away from the other pieces, {0, 0} if between them
        int share = 0;                     // of the food, in thousandths
    };

    Food(stage::Pixels picture, stage::Size size);

    // Returns the pieces: one cut makes two; two cuts make three or, where they cross on the food, four.
    // Returns none unless the cuts go right through the food and make `pieceCount` pieces.
    std::vector<Piece> pieces(const std::vector<Cut>& cuts, int pieceCount) const;

private:
    bool isFoodAt(stage::Point place) const;
    bool isCutBy(const Cut& cut) const;

    stage::Pixels _picture;
    stage::Size _size;
    float _density; // pixels per unit
};

// Up to 50 points: one less for each percent by which pieces are too large or too small on average.
int scoreOf(const std::vector<Food::Piece>& pieces);

} // namespace dovuziviv
