/*
 * Packs boxes onto pages with a skyline, the lower outline of what has been placed so far. Large
 * or solitary boxes get their pages first; the others wait as indices, sorted by size. Each
 * further page is tried in several widths on copies of the boxes, then filled for good in the best
 * width, and what is left waits for the next page. The caller's boxes keep their order throughout,
 * as only indices are sorted.
 */
#include "Packer.h"

#include <algorithm>
#include <numeric>

namespace
{
// The steps run from left to right and cover the whole width without gap or overlap. A step's `y`
// is the first free row beneath it, as y grows downwards.
struct Skyline
{
    struct Step
    {
        int x, y, width;
    };

    int width;
    int height;
    std::vector<Step> steps{{0, 0, width}};

    Skyline(int width, int height) : width(width), height(height) {}

    // Returns the y at which a box that starts at `firstStep` would rest, or -1 if it doesn't fit there.
    int restingY(size_t firstStep, const Packer::Box& box) const
    {
        // Also guarantees that the loop below finds enough steps to cover the box.
        if (steps[firstStep].x + box.width > width)
            return -1;
        int y = 0;
        // The box spans one or more steps and rests on the one that reaches furthest down.
        for (int uncoveredWidth = box.width; uncoveredWidth > 0; uncoveredWidth -= steps[firstStep++].width)
            y = std::max(y, steps[firstStep].y);
        return y + box.height <= height ? y : -1;
    }

    bool place(Packer::Box& box)
    {
        int bestStep = -1, bestY = height;
        // Among equal heights the leftmost step wins, since a later one must be strictly better.
        for (size_t i = 0; i < steps.size(); ++i)
            if (int y = restingY(i, box); y >= 0 && y < bestY)
                bestStep = int(i), bestY = y;
        if (bestStep < 0)
            return false;
        box.x = steps[bestStep].x;
        box.y = bestY;
        // The box's lower edge becomes a step, and the steps it covers are cut or removed. A box
        // 50 wide on a fresh step of 128 leaves steps of 50 and 78.
        steps.insert(steps.begin() + bestStep, {box.x, box.y + box.height, box.width});
        for (size_t nextStep = bestStep + 1; nextStep < steps.size();)
        {
            int coveredWidth = box.x + box.width - steps[nextStep].x;
            if (coveredWidth <= 0)
                break;
            if (coveredWidth < steps[nextStep].width)
            {
                steps[nextStep].x += coveredWidth;
                steps[nextStep].width -= coveredWidth;
                break;
            }
            steps.erase(steps.begin() + nextStep);
        }
        return true;
    }

    int usedHeight() const
    {
        return std::max_element(steps.begin(), steps.end(), [](auto& a, auto& b) { return a.y < b.y; })->y;
    }
};
} // namespace

std::vector<Packer::Page> Packer::pack(std::vector<Box>& boxes, Box extraBox)
{
    std::vector<Page> pages;
    std::vector<Box> extraBoxes;
    std::vector<size_t> waitingIndices;
    for (size_t i = 0; i < boxes.size(); ++i)
    {
        Box& box = boxes[i];
        if (!box.mustBeAlone && box.width * box.height <= MAX_SHARED_AREA)
        {
            waitingIndices.push_back(i);
            continue;
        }
        box.page = int(pages.size());
        // The extra box goes directly below the lone box, and the page grows by its height.
        extraBoxes.push_back({extraBox.width, extraBox.height, box.page, 0, box.height});
        pages.push_back({box.width, box.height + extraBox.height});
    }
    std::stable_sort(waitingIndices.begin(), waitingIndices.end(),
                     [&](size_t a, size_t b)
                     {
                         return boxes[a].height != boxes[b].height ? boxes[a].height > boxes[b].height
                                                                   : boxes[a].width > boxes[b].width;
                     });

    // Without any boxes there is still one page, for the extra box.
    while (!waitingIndices.empty() || pages.empty())
    {
        // Chooses a small, rather square page; if none can take all boxes, the widest.
        long bestCost = 0;
        int bestWidth = MAX_PAGE_SIDE;
        for (int width = 128; width <= MAX_PAGE_SIDE; width += 128)
        {
            Skyline skyline(width, std::min(MAX_PAGE_SIDE, width * 2));
            // The extra box is placed first, here and below, so that the others can't take its
            // room.
            Box trialBox = extraBox;
            bool fits = skyline.place(trialBox);
            for (size_t i : waitingIndices)
            {
                trialBox = boxes[i];
                if (!fits || !(fits = skyline.place(trialBox)))
                    break;
            }
            long height = skyline.usedHeight(), side = std::max<long>(width, height);
            // The area plus a quarter of the longer side squared: 256 x 512 costs 131072 + 65536 =
            // 196608, but 384 x 384 only 147456 + 36864 = 184320, though its area is larger.
            long cost = width * height + side * side / 4;
            if (fits && (bestCost == 0 || cost < bestCost))
                bestCost = cost, bestWidth = width;
        }

        Skyline skyline(bestWidth, MAX_PAGE_SIDE);
        Box pageExtraBox = extraBox;
        pageExtraBox.page = int(pages.size());
        skyline.place(pageExtraBox);
        std::vector<size_t> remainingIndices;
        for (size_t i : waitingIndices)
        {
            if (!skyline.place(boxes[i]))
                remainingIndices.push_back(i);
            // A box that found no room gets this number too, but a later round overwrites it.
            boxes[i].page = int(pages.size());
        }
        extraBoxes.push_back(pageExtraBox);
        pages.push_back({bestWidth, skyline.usedHeight()});
        waitingIndices = std::move(remainingIndices);
    }
    boxes.insert(boxes.end(), extraBoxes.begin(), extraBoxes.end());
    return pages;
}
