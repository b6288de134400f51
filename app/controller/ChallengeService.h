#pragma once

#include "stage/time/Steps.h"

#include <functional>

// The online side of the month's challenge: sends the player's stars to the month's ranking, and finds the
// place that last month's stars have brought.
class ChallengeService
{
public:
    static ChallengeService& getInstance();

    // Sends the month's stars. Call it when a run has raised them. Without a network or an account nothing is
    // sent; the next such run sends its own total.
    void upload(int oldStars, int newStars);
    bool isUploading() const { return _isUploading; }

    // Asks for last month's place, unless it is known. `awarded` is called when that has brought a new award.
    void findLastRank(stage::Steps& owner, std::function<void()> awarded);

private:
    bool _isUploading = false;
};
