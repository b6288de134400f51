#include "app/model/Ranking.h"

#include <algorithm>

using stage::Json;

namespace
{

// Other players wrote it: one line of plain letters, whatever it was.
std::string plainText(const std::string& text)
{
    std::string plain;
    for (std::size_t i = 0; i < text.size(); ++i)
    {
        const auto byte = static_cast<unsigned char>(text[i]);
        const auto next = i + 1 < text.size() ? static_cast<unsigned char>(text[i + 1]) : 0;
        if (byte < 0x20 || byte == 0x7F)
            continue;
        if (byte == 0xC2 && next >= 0x80 && next < 0xA0)
        {
            ++i;
            continue;
        }
        plain += text[i];
    }
    return plain;
}

} // namespace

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
