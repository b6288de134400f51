#pragma once

#include "stage/display/Shape.h"
#include "stage/display/TiledImage.h"
#include "stage/text/Text.h"

#include <string>

namespace menu
{

// One tab of the home menu: a header, and under it a sheet of paper for whatever the tab shows. In the chosen
// tab both form one shape; of the other tabs only the header is seen, darker and a little lower. A touch on
// such a header raises "select".
class HomeTab : public stage::Node
{
public:
    static constexpr const char* SELECT = "select";
    static constexpr float WIDTH = 1240;

    struct Look
    {
        std::string caption;
        std::string icon;
        stage::Color color;
        stage::Color lineColor;
        std::string screenView = {}; // the tab's name in the analytics
        float headerWidth = 240;
    };
    // `tabIndex` is the header's place in the row, from 0 at the left.
    HomeTab(Look look, int tabIndex, float sheetHeight);

    void setChosen(bool isChosen);
    void setCaption(const std::string& caption);
    const std::string& screenView() const { return _look.screenView; }

protected:
    // The sheet's area, with (0, 0) at its upper left corner.
    stage::Node& content() { return *_content; }
    float sheetHeight() const { return _sheet.height; }

private:
    void addPaper(stage::Rect area);
    std::vector<stage::Point> outline(bool withSheet) const;

    Look _look;
    stage::Rect _header;
    stage::Rect _sheet;
    stage::Ref<stage::Node> _shadow; // of the sheet
    stage::Ref<stage::Shape> _tabShape;
    stage::Ref<stage::Node> _paper;
    stage::Ref<stage::Shape> _light;
    stage::Ref<stage::Node> _label;
    stage::Ref<stage::Text> _caption;
    stage::Ref<stage::Node> _touchArea; // what a finger touches to choose the tab
    stage::Ref<stage::Node> _content;
    stage::Ref<stage::Shape> _line; // round the edge, over everything
};

} // namespace menu
