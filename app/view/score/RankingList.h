#pragma once

#include "app/view/score/ScoreRenderer.h"
#include "stage/controls/Scroller.h"
#include "stage/text/Text.h"

#include <string>
#include <vector>

namespace score
{

constexpr const char* NO_LEADERS = "No leaders yet";
// The note in place of a ranking that hasn't been read yet; empty if the ranking will soon arrive.
std::string noteBeforeReading();

// A ranking to scroll through, the player's own rows in a colour of their own.
class RankingList : public stage::Scroller
{
public:
    static constexpr float WIDTH = ScoreRenderer::WIDTH;

    explicit RankingList(float height, RowColors colors = {});

    // Reads a leaderboard node. Until the answer comes, the old rows stay.
    void read(const std::string& node);
    void show(std::vector<RankedPlayer> players);
    using Node::show;
    // Scrolls to the player's own row and lets a light run over it, now and after each later show().
    void lightUpMe();

private:
    void addRows();

    RowColors _colors;
    stage::Ref<stage::Text> _note; // shown in place of rows
    std::vector<RankedPlayer> _players;
    stage::Steps::Handle _rowTimer;
    bool _shallLightUpMe = false;
};

} // namespace score
