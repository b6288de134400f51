#pragma once

#include "stage/data/Json.h"

#include <string>
#include <vector>

// One row of an online ranking.
struct RankedPlayer
{
    int rank = 1; // equal scores share a rank
    double score = 0;
    std::string nickname;
    bool isMe = false;
};

constexpr std::size_t MAX_RANKED_PLAYERS = 100; // rankPlayers() returns no more players than this

// Returns the best players in `reply`, {key: {score, uid, nickname}}, the highest score first. `myId` is the
// signed-in player's uid, empty when there is none.
std::vector<RankedPlayer> rankPlayers(const stage::Json& reply, const std::string& myId);
