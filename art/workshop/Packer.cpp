#include "Packer.h"

#include <algorithm>
#include <numeric>

namespace
{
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

    // Returns the y at which a box that starts at the step `first` would rest, or -1 if it doesn't fit there.
    int restingY(size_t first, const Packer::Box& box) const
    {
        if (steps[first].x + box.width > width)
            return -1;
        int y = 0;
        for (int uncoveredWidth = box.width; uncoveredWidth > 0; uncoveredWidth -= steps[first++].width)
            y = std::max(y, steps[first].y);
        return y + box.height <= height ? y : -1;
    }

    bool place(Packer::Box& box)
    {
        int bestStep = -1, bestY = height;
        for (size_t i = 0; i < steps.size(); ++i)
            if (int y = restingY(i, box); y >= 0 && y < bestY)
                bestStep = int(i), bestY = y;
        if (bestStep < 0)
            return false;
        box.x = steps[bestStep].x;
        box.y = bestY;
        steps.insert(steps.begin() + bestStep, {box.x, box.y + box.height, box.width});
        for (size_t next = bestStep + 1; next < steps.size();)
        {
            int coveredWidth = box.x + box.width - steps[next].x;
            if (coveredWidth <= 0)
                break;
            if (coveredWidth < steps[next].width)
            {
                steps[next].x += coveredWidth;
                steps[next].width -= coveredWidth;
                break;
            }
            steps.erase(steps.begin() + next);
        }
        return true;
    }

    int usedHeight() const
    {
        return std::max_element(steps.begin(), steps.end(), [](auto& a, auto& b) { return a.y < b.y; })->y;
    }
};
} // namespace

std::vector<Packer::Page> Packer::pack(std::vector<Box>& boxes, Box extra)
{
    std::vector<Page> pages;
    std::vector<Box> extras;
    std::vector<size_t> waiting;
    for (size_t i = 0; i < boxes.size(); ++i)
    {
        Box& box = boxes[i];
        if (!box.mustBeAlone && box.width * box.height <= MAX_SHARED_AREA)
        {
            waiting.push_back(i);
            continue;
        }
        box.page = int(pages.size());
        extras.push_back({extra.width, extra.height, box.page, 0, box.height});
        pages.push_back({box.width, box.height + extra.height});
    }
    std::stable_sort(waiting.begin(), waiting.end(),
                     [&](size_t a, size_t b)
                     {
                         return boxes[a].height != boxes[b].height ? boxes[a].height > boxes[b].height
                                                                   : boxes[a].width > boxes[b].width;
                     });

    while (!waiting.empty() || pages.empty())
    {
        // Chooses a small, rather square page; if none can take all boxes, the widest.
        long bestCost = 0;
        int bestWidth = MAX_SIDE;
        for (int width = 128; width <= MAX_SIDE; width += 128)
        {
            Skyline skyline(width, std::min(MAX_SIDE, width * 2));
            Box probe = extra;
            bool fits = skyline.place(probe);
            for (size_t i : waiting)
            {
                probe = boxes[i];
                if (!fits || !(fits = skyline.place(probe)))
                    break;
            }
            long height = skyline.usedHeight(), side = std::max<long>(width, height);
            long cost = width * height + side * side / 4;
            if (fits && (bestCost == 0 || cost < bestCost))
                bestCost = cost, bestWidth = width;
        }

        Skyline skyline(bestWidth, MAX_SIDE);
        Box pageExtra = extra;
        pageExtra.page = int(pages.size());
        skyline.place(pageExtra);
        std::vector<size_t> remaining;
        for (size_t i : waiting)
        {
            if (!skyline.place(boxes[i]))
                remaining.push_back(i);
            boxes[i].page = int(pages.size());
        }
        extras.push_back(pageExtra);
        pages.push_back({bestWidth, skyline.usedHeight()});
        waiting = std::move(remaining);
    }
    boxes.insert(boxes.end(), extras.begin(), extras.end());
    return pages;
}
