#pragma once

#include "stage/base/Random.h"

#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace dizivudevirazod
{

// The seeds on the posts, from left to right.
using Row = std::vector<int>;

// A few seeds to plant in a row, and the rules for their places.
class Problem
{
public:
    // Seeds are counted from 0; their names are for the texts of the rules.
    Problem(int level, const std::vector<std::string>& seedNames, stage::Random& random);

    struct PlantedSeed
    {
        int seed;
        int post; // from 0
    };

    int postCount() const { return static_cast<int>(_seedsToPlant.size()) + _plantedSeed.has_value(); }
    const std::vector<int>& seedsToPlant() const { return _seedsToPlant; }
    const std::optional<PlantedSeed>& plantedSeed() const { return _plantedSeed; }
    std::vector<std::string> ruleTexts() const;

    struct Verdict
    {
        bool isCorrect = true;
        std::vector<std::pair<int, bool>> marks; // seeds to mark, and whether their rule holds
    };
    // Checks rule by rule, up to the first that is broken.
    Verdict judge(const Row& row) const;

private:
    struct Rule
    {
        std::string text;
        std::function<bool(const Row& row)> holds;
        std::vector<int> seedsToMark;
    };
    Rule orderRule(int a, int b, int relation) const;
    Rule positionRule(int seed, int post, bool isWanted) const;
    void setUpWithNonePlanted(int level, const std::vector<int>& seeds, stage::Random& random);
    void setUpWithOnePlanted(int level, const std::vector<int>& seeds);

    std::vector<std::string> _seedNames;
    std::vector<int> _seedsToPlant;
    std::optional<PlantedSeed> _plantedSeed;
    std::vector<Rule> _rules;
};

} // namespace dizivudevirazod
