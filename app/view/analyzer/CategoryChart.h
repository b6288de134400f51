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
    void reset(); // removes all names
    // Highlights the level's column, and makes all columns long enough for all rows.
    void highlight(int level);
    // Moves a name to its new score, and highlights the player's level.
    void update(const std::string& label, double score);

    float contentHeight() const;

private:
    void pin(int row, double score);

    std::vector<stage::Ref<LevelCard>> _levelCards;
    std::vector<stage::Ref<NameCard>> _nameCards;
};

} // namespace analyzer
