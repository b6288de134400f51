#include "app/model/Ranking.h"

#include "app/model/PlainText.h"

#include <algorithm>

using stage::Json;

std::vector<RankedPlayer> rankPlayers(const Json& reply, const std::string& myId)
{
    std::vector<RankedPlayer> players;
    for (const auto& [key, entry] : reply.members())
    {
        if (!entry.isRecord())
            continue;
        const std::string nickname = plainText(entry["nickname"].text());
        players.push_back({.score = entry["score"].number(),
                           .nickname = nickname.empty() ? "unknown" : nickname,
                           .isMe = !myId.empty() && entry["uid"].text() == myId});
    }
    std::ranges::stable_sort(players, std::greater(), &RankedPlayer::score);
    for (std::size_t i = 0; i < players.size(); ++i)
        players[i].rank = i > 0 && players[i].score == players[i - 1].score ? players[i - 1].rank : i + 1;
    return players;
}
