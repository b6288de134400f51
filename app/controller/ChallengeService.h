#pragma once

#include "stage/time/Steps.h"

#include <functional>

// The online side of the month's challenge: sends the player's stars to the month's ranking, and finds the
// player's place in last month's ranking.
class ChallengeService
{
public:
    static ChallengeService& getInstance();

    // Sends the month's stars. Call it when a run has raised their number. Without a network or an account
    // nothing is sent; the next upload sends the new total.
    void upload(int oldStars, int newStars);
    bool isUploading() const { return _isUploading; }

    // Asks for the player's rank in last month's ranking, unless it is known. Calls `onAward` if that brings
    // a new award.
    void findLastMonthsRank(stage::Steps& owner, std::function<void()> onAward);

private:
    bool _isUploading = false;
};
