#pragma once

#include "stage/data/Xml.h"
#include "stage/display/Node.h"

// The home screen, shown whenever no activity runs. To the scene manager it says, bubbling or not:
//     "launch_activity" {no, source "allgames"}, or {source "challenge"} with the day's calendar entry (Xml)
//     as
//                       its detail
//     "update_database" when it has changed the policy document
class MainMenu : public stage::Node
{
public:
    // After a run of the daily challenge, with the calendar entry that was launched.
    void updateAchievement(const stage::Xml& challenge) {}
};
