#pragma once

#include "app/view/analyzer/LevelCard.h"
#include "app/view/analyzer/NameCard.h"

#include <vector>

namespace analyzer
{

// The ten levels as columns, and across them a row for each name, pinned where its score is. Scores above 100
// lie beyond the last column, as far as the page goes.
class CategoryChart : public stage::Node
{
public:
    CategoryChart();

    void add(const std::string& label, double score);
    void reset(); // without names
    // Wakes that level's animal. The columns become as deep as there are names.
    void highlight(int level);
    // A name's score has changed, and with it perhaps the player's level.
    void update(const std::string& label, double score);

    float depth() const;

private:
    void pin(int row, double score);

    std::vector<stage::Ref<LevelCard>> _levelCards;
    std::vector<stage::Ref<NameCard>> _nameCards;
};

} // namespace analyzer
