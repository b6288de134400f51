/*
 * Fills the title picture with frames and raises their bears in turn; initScreenShot() has to run
 * before the reveal, which goes through the frames it finds in `_frames`.
 */
#pragma once

#include "app/activity/memory/derevazirazu/PhotoFrame.h"
#include "app/view/base/BaseTitle.h"

namespace derevazirazu
{

// Five bears, who come into their frames one after the other.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

    void onTitleScreenReveal() override
    {
        double startTime = 0;
        // The bears start at 0.15 s, 0.3 s and so on, the fifth at 0.75 s.
        for (const auto& frame : _frames)
            after(startTime += 0.15, [&frame = *frame] { frame.raiseBear(); });
    }

protected:
    void initScreenShot() override
    {
        constexpr int FRAME_COUNT = 5;
        addBackground();
        for (int i = 0; i < FRAME_COUNT; ++i)
        {
            // Shifts the colours by one from bear to bear, so neighbours differ in every part.
            const Outfit outfit = {{COLORS[i % 3], COLORS[(i + 1) % 3], COLORS[(i + 2) % 3]}};
            _frames.push_back(_screenshot->add<PhotoFrame>(content(), outfit));
            _frames.back()->setX(PhotoFrame::SIZE * (static_cast<float>(i) + 0.5f));
        }
        _screenshot->setTouchable(false);
    }

private:
    std::vector<stage::Ref<PhotoFrame>> _frames;
};

} // namespace derevazirazu
