/*
 * Reads past draws from a packaged file, ranks the numbers by them and shows the ranking as text
 * over a black background. rank() does the calculation and needs no display, so it can be used
 * without creating a Lotto. pick() is independent of the history.
 */
#include "app/developer/Lotto.h"

#include "stage/Stage.h"
#include "stage/controls/Button.h"
#include "stage/data/PackagedFile.h"
#include "stage/data/SplitList.h"
#include "stage/display/Quad.h"
#include "stage/text/Text.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <limits>
#include <numeric>
#include <sstream>

using namespace stage;

namespace
{

using Draw = std::vector<int>;

std::vector<Draw> readDraws(const std::string& history)
{
    std::vector<Draw> draws;
    std::istringstream lines(history);
    for (std::string line; std::getline(lines, line);)
    {
        Draw draw;
        // Text that isn't a number becomes 0 here, and rank() skips it by its range check.
        for (const std::string& field : splitList(line))
            if (draw.size() < Lotto::DRAWN_COUNT)
                draw.push_back(std::atoi(field.c_str()));
        if (!draw.empty())
            draws.push_back(draw);
    }
    // The history has the newest draw first. Reversed, a higher index means a later draw, which
    // rank() relies on.
    std::ranges::reverse(draws);
    return draws;
}

std::vector<int> allNumbers()
{
    std::vector<int> numbers(Lotto::HIGHEST_NUMBER);
    std::iota(numbers.begin(), numbers.end(), 1);
    return numbers;
}

} // namespace

std::vector<int> Lotto::rank(const std::string& history)
{
    const std::vector<Draw> draws = readDraws(history);
    // Indexed by the number itself, so element 0 stays unused. Draws count from 1 in lastDraw.
    std::array<int, HIGHEST_NUMBER + 1> timesDrawn{}, lastDraw{};
    for (std::size_t i = 0; i < draws.size(); ++i)
        for (const int number : draws[i])
            if (number >= 1 && number <= HIGHEST_NUMBER)
            {
                ++timesDrawn[number];
                lastDraw[number] = static_cast<int>(i) + 1;
            }

    // How many draws a number's expected next appearance is from the coming draw; infinity if never drawn.
    const auto distance = [&](int number)
    {
        const double drawCount = timesDrawn[number];
        // Adds the average interval so far to the last appearance. A number drawn 3 times, last in
        // draw 9, is expected in draw 9 + 9 / 3 = 12; after 10 draws the coming one is 11, so its
        // distance is 1.
        const double expectedDraw = (drawCount + 1) * lastDraw[number] / drawCount;
        return drawCount > 0 ? std::abs(draws.size() + 1 - expectedDraw)
                             : std::numeric_limits<double>::infinity();
    };
    std::vector<int> numbers = allNumbers();
    // Numbers at equal distance stay in ascending order. With an empty history every distance is
    // infinite, and the result is simply 1 to 45.
    std::ranges::stable_sort(numbers, {}, distance);
    return numbers;
}

std::vector<int> Lotto::pick()
{
    std::vector<int> numbers = allNumbers();
    // Cutting a shuffled list of all numbers rules out duplicates.
    Stage::get().random().shuffle(numbers);
    numbers.resize(DRAWN_COUNT);
    return numbers;
}

Lotto::Lotto()
{
    const std::string history =
        readPackaged(Stage::get().options().assets / "developer/DBFile.txt").value_or("");
    const float height = Stage::get().height();
    std::string ranking;
    // Six numbers go on a line. As 45 is no multiple of 6, the last line has three and needs its
    // own check for the line break.
    for (int place = 0; const int number : rank(history))
        ranking +=
            std::to_string(number) + (++place % DRAWN_COUNT == 0 || place == HIGHEST_NUMBER ? "\n" : " / ");

    add<Quad>(Stage::WIDTH, height, BLACK);
    add<Text>(ranking,
              TextStyle{.size = 48,
                        .width = Stage::WIDTH / 2,
                        .height = height,
                        .align = Align::CENTER,
                        .alignY = AlignY::MIDDLE})
        ->setX(Stage::WIDTH / 4);
    add<Button>(128, 96, 0xFF0000)->onTriggered([this] { hide(); });
}
