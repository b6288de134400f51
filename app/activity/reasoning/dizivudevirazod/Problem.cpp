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

constexpr int LEFT = -1, NEXT = 0, RIGHT = 1;

int randomRelation(Random& random)
{
    const double chance = random.next();
    return chance < 0.3 ? LEFT : chance < 0.6 ? RIGHT : NEXT;
}

// The number of the seed's post, from 1.
int postOf(int seed, const Row& row)
{
    return static_cast<int>(std::ranges::find(row, seed) - row.begin()) + 1;
}

bool areInRelation(const Row& row, int a, int relation, int b)
{
    const int offset = postOf(a, row) - postOf(b, row);
    return relation == NEXT ? std::abs(offset) == 1 : offset * relation > 0;
}

std::string phraseOf(int relation)
{
    return relation == NEXT ? "next to " : relation == LEFT ? "to the left of " : "to the right of ";
}

} // namespace

Problem::Problem(int level, const std::vector<std::string>& seedNames, Random& random) : _names(seedNames)
{
    constexpr int FIRST_PLANTED_LEVEL = 4; // from this level on, a seed is planted already
    std::vector<int> seeds(seedNames.size());
    std::iota(seeds.begin(), seeds.end(), 0);
    seeds = random.choose(seeds, level < 3 ? 3 : 4);
    if (level >= FIRST_PLANTED_LEVEL)
        askWithOnePlanted(level, seeds);
    else
        askForAll(level, seeds, random);
}

void Problem::askForAll(int level, const std::vector<int>& seeds, Random& random)
{
    _seedsToPlant = seeds;
    const int relation = randomRelation(random);
    _rules.push_back(orderRule(seeds[0], seeds[1], relation));
    if (level == 2)
    {
        const bool isWanted = random.next() < 0.5;
        // Two seeds that must be neighbours take the middle post, so the third seed's rule leaves it out.
        const int post =
            relation == NEXT ? 2 * random.below(2) : static_cast<int>(std::lround(2 * random.next()));
        _rules.push_back(positionRule(seeds[2], post, isWanted));
    }
    if (level == 3)
        _rules.push_back(orderRule(seeds[2], seeds[3], randomRelation(random)));
}

Problem::Rule Problem::orderRule(int a, int b, int relation) const
{
    return {_names[a] + " must be " + phraseOf(relation) + _names[b] + ".",
            [=](const Row& row) { return areInRelation(row, a, relation, b); },
            {a, b}};
}

Problem::Rule Problem::positionRule(int seed, int post, bool isWanted) const
{
    return {_names[seed] + (isWanted ? " must" : " cannot") + " be in position " + std::to_string(post + 1)
                + ".",
            [=](const Row& row) { return (row[post] == seed) == isWanted; },
            {seed}};
}

// The first seed is planted already. The rules of a level have two forms that mirror each other.
void Problem::askWithOnePlanted(int level, const std::vector<int>& seeds)
{
    const int a = seeds[0], b = seeds[1], c = seeds[2], d = seeds[3];
    const auto &A = _names[a], &B = _names[b], &C = _names[c], &D = _names[d];
    const int side = a % 2 == 0 ? RIGHT : LEFT;
    _seedsToPlant = {b, c, d};
    _planted = {a, level == 4 ? (side == LEFT ? 0 : 3) : (side == LEFT ? 1 : 2)};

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
                       const bool isInside = postOf(a, row) == innerPost || postOf(b, row) == innerPost;
                       return (!isInside || postOf(c, row) == outerPost) && areInRelation(row, a, -side, c);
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
        verdict.isRight = rule.holds(row);
        for (const int seed : rule.seedsToMark)
            verdict.marks.emplace_back(seed, verdict.isRight);
        if (!verdict.isRight)
            break;
    }
    return verdict;
}

} // namespace dizivudevirazod
