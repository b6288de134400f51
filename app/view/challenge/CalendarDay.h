#pragma once

#include "stage/display/Node.h"

namespace challenge
{

// A cell of the calendar: a raised key for a day that can be played, otherwise a recess in the sheet.
class CalendarDay : public stage::Node
{
public:
    static constexpr float WIDTH = 160;

    explicit CalendarDay(float height);

    // Draws day `day` of the month with `progress` of its games completed, or an empty cell if `day` is 0.
    void update(int day, int today = 0, int progress = 0);
    int day() const { return _day; }

private:
    void addBackground(stage::Color color, const char* reliefName);
    struct TextLook
    {
        stage::Color color;
        bool hasShadow = false;
        float alpha = 1;
        stage::Point offset = {};
    };
    void write(const std::string& day, const std::string& progress, const TextLook& look);

    float _height;
    int _day = 0;
};

} // namespace challenge
