/*
 * Builds a deal that can be solved by working backwards from the pyramid's last card. Values are
 * settled first, 28 for the pyramid and 24 partners for the stock, and suits are given out
 * afterwards.
 */
#include "app/activity/attention/rido13/Deal.h"

#include <map>

namespace rido13
{

Deal shuffledDeal(stage::Random& random)
{
    const std::vector<std::string> suits = {"clover", "diamond", "heart", "spade"};

    std::vector<int> values; // those of the pyramid first: the kings, and one card of each pair
    for (std::size_t i = 0; i < suits.size(); ++i)
    {
        values.push_back(KING);
        for (int value = 1; value <= KING / 2; ++value)
            values.push_back(random.below(2) == 0 ? value : KING - value);
    }
    random.shuffle(values);
    // Runs from the pyramid's end: if it ends in 5, 13, 9, the stock starts with 4, 8.
    for (int i = static_cast<int>(values.size()) - 1; i >= 0; --i)
        if (values[i] != KING)
            values.push_back(KING - values[i]);

    std::map<int, std::vector<std::string>> suitsByValue;
    Deal deal;
    for (const int value : values)
    {
        // Each value occurs four times in the deal, so a suit is left at every pick.
        auto& remainingSuits = suitsByValue.try_emplace(value, suits).first->second;
        const std::string suit = random.pick(remainingSuits);
        std::erase(remainingSuits, suit);
        deal.push_back("card_" + suit + "_" + std::to_string(value));
    }
    return deal;
}

int valueOf(const std::string& card)
{
    return std::stoi(card.substr(card.rfind('_') + 1));
}

} // namespace rido13
