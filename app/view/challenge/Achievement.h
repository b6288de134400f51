#pragma once

#include "app/model/RunResult.h"
#include "app/view/challenge/Gauge.h"
#include "app/view/challenge/TopPlayers.h"
#include "stage/data/Xml.h"
#include "stage/text/Text.h"

namespace challenge
{

// The panel under the daily challenge. It shows the month's stars and medals, the month's leaders, and keys
// to the player's account and to the analyzer. It also records the stars that a run has earned.
//
// It raises, bubbling: "update_database" when the policy document has changed, "update_badge" when there is a
// new award, "launch_profile" and "launch_analyzer". "challenge_updated" says that an upload of the player's
// stars to the month's ranking is over.
class Achievement : public stage::Node
{
public:
    static constexpr const char* UPDATE_DATABASE = "update_database";
    static constexpr const char* UPDATE_BADGE = "update_badge";
    static constexpr const char* LAUNCH_PROFILE = "launch_profile";
    static constexpr const char* LAUNCH_ANALYZER = "launch_analyzer";
    static constexpr const char* CHALLENGE_UPDATED = "challenge_updated";
    static constexpr stage::Color BACK_COLOR = 0x005C55;
    static constexpr float BG_WIDTH = 1240;

    explicit Achievement(float height);

    // Shows the stars that the calendar has for the month.
    void update();
    // Records a run of `entry`, one of the calendar's games for `day`, which counts from 0.
    void update(int day, const stage::Xml& entry, const RunResult& run);
    // Shows the player's nickname after it has changed.
    void updateUserProfile();

    // The app doesn't call these yet.
    void showGuideMessage(); // says for a moment where the nickname can be changed
    void onNewUser();        // gives the player a new nickname and a new entry in the ranking
    static std::string getArbitraryName() { return "unknown"; }

private:
    void addButtons();
    stage::Node& addButton(float x, float width, const char* icon, const char* eventName);
    void showStars();
    void showProgress(int stars);
    void findLastMonthsRank();
    void upload(int oldStars, int newStars);

    float _height;
    stage::Ref<Gauge> _gauge;
    stage::Ref<TopPlayers> _topPlayers;
    stage::Ref<stage::Text> _progressText, _nickname;
};

} // namespace challenge
