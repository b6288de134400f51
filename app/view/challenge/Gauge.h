#pragma once

#include "stage/display/Clip.h"
#include "stage/display/SlicedImage.h"

#include <vector>

namespace challenge
{

// A bar that fills with the month's stars. Each medal stands where the bar must reach to win it, and is grey
// until then.
class Gauge : public stage::Node
{
public:
    static constexpr float GUAGE_WIDTH = 800, GUAGE_HEIGHT = 24;

    Gauge();

    // Shows the month's stars, without an animation.
    void show(int stars, int possibleStars);
    // Lets the filled part grow after a run. A medal that it reaches is won, and celebrated.
    void grow(int stars, int possibleStars);

private:
    struct Medal
    {
        float requiredShare;
        stage::Ref<stage::Image> picture;
        bool isWon = false;
    };
    void addMedals();
    void addIndicator();
    void fillToIndicator();
    void win(Medal& medal);

    stage::Ref<stage::SlicedImage> _bar, _fullBar;
    stage::Ref<stage::Node> _indicator; // stands where the bar's filled part ends
    std::vector<Medal> _medals;
    stage::Ref<stage::Clip> _twinkle;
};

} // namespace challenge
