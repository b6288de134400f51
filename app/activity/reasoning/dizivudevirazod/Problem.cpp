#include "app/activity/reasoning/dizivudevirazod/Problem.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <numeric>

using namespace stage;

namespace dizivudevirazod
{

namespace
{

constexpr int LEFT = -1, NEXT_TO = 0, RIGHT = 1;

int randomRelation(Random& random)
{
    const double chance = random.next();
    return chance < 0.3 ? LEFT : chance < 0.6 ? RIGHT : NEXT_TO;
}

// The number of the seed's post, from 1.
int postNumberOf(int seed, const Row& row)
{
    return static_cast<int>(std::ranges::find(row, seed) - row.begin()) + 1;
}

bool areInRelation(const Row& row, int a, int relation, int b)
{
    const int offset = postNumberOf(a, row) - postNumberOf(b, row);
    return relation == NEXT_TO ? std::abs(offset) == 1 : offset * relation > 0;
}

std::string phraseOf(int relation)
{
    return relation == NEXT_TO ? "next to " : relation == LEFT ? "to the left of " : "to the right of ";
}

} // namespace

Problem::Problem(int level, const std::vector<std::string>& seedNames, Random& random) : _seedNames(seedNames)
{
    constexpr int FIRST_PLANTED_LEVEL = 4; // from this level on, a seed is planted already
    std::vector<int> seeds(seedNames.size());
    std::iota(seeds.begin(), seeds.end(), 0);
    seeds = random.choose(seeds, level < 3 ? 3 : 4);
    if (level >= FIRST_PLANTED_LEVEL)
        setUpWithOnePlanted(level, seeds);
    else
        setUpWithNonePlanted(level, seeds, random);
}

void Problem::setUpWithNonePlanted(int level, const std::vector<int>& seeds, Random& random)
{
    _seedsToPlant = seeds;
    const int relation = randomRelation(random);
    _rules.push_back(orderRule(seeds[0], seeds[1], relation));
    if (level == 2)
    {
        const bool isWanted = random.next() < 0.5;
        // Two seeds that must be neighbours take up the middle post: the third seed's rule names an outer
        // post.
        const int post =
            relation == NEXT_TO ? 2 * random.below(2) : static_cast<int>(std::lround(2 * random.next()));
        _rules.push_back(positionRule(seeds[2], post, isWanted));
    }
    if (level == 3)
        _rules.push_back(orderRule(seeds[2], seeds[3], randomRelation(random)));
}

Problem::Rule Problem::orderRule(int a, int b, int relation) const
{
    return {_seedNames[a] + " must be " + phraseOf(relation) + _seedNames[b] + ".",
            [=](const Row& row) { return areInRelation(row, a, relation, b); },
            {a, b}};
}

Problem::Rule Problem::positionRule(int seed, int post, bool isWanted) const
{
    return {_seedNames[seed] + (isWanted ? " must" : " cannot") + " be in position "
                + std::to_string(post + 1) + ".",
            [=](const Row& row) { return (row[post] == seed) == isWanted; },
            {seed}};
}

// The first seed is planted already. In half of the problems, left and right are swapped.
void Problem::setUpWithOnePlanted(int level, const std::vector<int>& seeds)
{
    const int a = seeds[0], b = seeds[1], c = seeds[2], d = seeds[3];
    const auto &A = _seedNames[a], &B = _seedNames[b], &C = _seedNames[c], &D = _seedNames[d];
    const int side = a % 2 == 0 ? RIGHT : LEFT;
    _seedsToPlant = {b, c, d};
    _plantedSeed = {a, level == 4 ? (side == LEFT ? 0 : 3) : (side == LEFT ? 1 : 2)};

    if (level == 4)
        _rules = {{"If " + A + " is " + phraseOf(side) + B + ", then " + C + " must be " + phraseOf(-side) + B
                       + ".",
                   [=](const Row& row)
                   { return !areInRelation(row, a, side, b) || areInRelation(row, c, -side, b); },
                   {b, c}}};
    else if (level == 5)
    {
        const int innerPost = side == LEFT ? 3 : 2, outerPost = side == LEFT ? 4 : 1;
        _rules = {{"If " + A + " or " + B + " is in position " + std::to_string(innerPost) + ", then " + C
                       + " must be in position " + std::to_string(outerPost) + ".\n" + A + " must be "
                       + phraseOf(-side) + C + ".",
                   [=](const Row& row)
                   {
                       const bool isEitherOnInnerPost =
                           postNumberOf(a, row) == innerPost || postNumberOf(b, row) == innerPost;
                       return (!isEitherOnInnerPost || postNumberOf(c, row) == outerPost)
                           && areInRelation(row, a, -side, c);
                   },
                   {c}}};
    }
    else
        _rules = {{"If " + A + " is " + phraseOf(side) + B + ", " + A + " must be " + phraseOf(side) + C
                       + ".\n" + C + " must be " + phraseOf(-side) + D + ".",
                   [=](const Row& row)
                   {
                       return (!areInRelation(row, a, side, b) || areInRelation(row, a, side, c))
                           && areInRelation(row, c, -side, d);
                   },
                   {b, c, d}}};
}

std::vector<std::string> Problem::ruleTexts() const
{
    std::vector<std::string> texts;
    for (const Rule& rule : _rules)
        texts.push_back(rule.text);
    return texts;
}

Problem::Verdict Problem::judge(const Row& row) const
{
    Verdict verdict;
    for (const Rule& rule : _rules)
    {
        verdict.isCorrect = rule.holds(row);
        for (const int seed : rule.seedsToMark)
            verdict.marks.emplace_back(seed, verdict.isCorrect);
        if (!verdict.isCorrect)
            break;
    }
    return verdict;
}

} // namespace dizivudevirazod
