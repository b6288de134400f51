#pragma once

#include "stage/display/Clip.h"
#include "stage/display/SlicedImage.h"

#include <vector>

namespace challenge
{

// How far the month's stars have come: a bar that fills, with the medals standing on it where they are
// earned. A medal that isn't won yet is grey.
class Gauge : public stage::Node
{
public:
    static constexpr float GUAGE_WIDTH = 800, GUAGE_HEIGHT = 24;

    Gauge();

    // Shows the month's stars, without an animation.
    void show(int stars, int possibleStars);
    // Lets the bar grow after a run. A medal that it reaches is won, and celebrated.
    void grow(int stars, int possibleStars);

private:
    struct Medal
    {
        float share;
        stage::Ref<stage::Image> picture;
        bool isWon = false;
    };
    void addMedals();
    void addIndicator();
    void follow(); // the bar follows the indicator
    void win(Medal& medal);

    stage::Ref<stage::SlicedImage> _bar, _fullBar;
    stage::Ref<stage::Node> _indicator; // stands where the bar's filled part ends
    std::vector<Medal> _medals;
    stage::Ref<stage::Clip> _twinkle;
};

} // namespace challenge
