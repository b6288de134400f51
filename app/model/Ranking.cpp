/*
 * Turns the server's reply into rows in three steps: collect the entries that are records, sort
 * and cut them, then number them. Sorting pointers avoids copying the entries; they point into
 * `reply`, which outlives them.
 */
#include "app/model/Ranking.h"

#include "app/model/PlainText.h"

#include <algorithm>

using stage::Json;

std::vector<RankedPlayer> rankPlayers(const Json& reply, const std::string& myId)
{
    constexpr std::size_t MAX_NICKNAME_LENGTH = 30;
    std::vector<const Json*> entries;
    for (const auto& [key, entry] : reply.members())
        if (entry.isRecord())
            entries.push_back(&entry);
    // Stable, so that players with equal scores keep the order of the reply.
    std::ranges::stable_sort(entries, std::greater(),
                             [](const Json* entry) { return (*entry)["score"].number(); });
    entries.resize(std::min(entries.size(), MAX_RANKED_PLAYERS));

    std::vector<RankedPlayer> players;
    for (const Json* const entry : entries)
    {
        const double score = (*entry)["score"].number();
        const std::string nickname = plainText((*entry)["nickname"].text(), MAX_NICKNAME_LENGTH);
        // A tied player takes over the rank above, the next one gets the row number: scores 90,
        // 80, 80, 70 rank 1, 2, 2, 4.
        const bool isTied = !players.empty() && players.back().score == score;
        players.push_back({.rank = isTied ? players.back().rank : static_cast<int>(players.size()) + 1,
                           .score = score,
                           .nickname = nickname.empty() ? "unknown" : nickname,
                           .isMe = !myId.empty() && (*entry)["uid"].text() == myId});
    }
    return players;
}
