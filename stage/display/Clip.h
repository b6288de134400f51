#pragma once

#include "stage/display/Image.h"

#include <functional>
#include <vector>

namespace stage
{

// A short animation: a running bunny, a fire. It plays in a loop as soon as it is made, unless told
// otherwise, and waits while it is hidden.
class Clip : public Image
{
public:
    // `frames` must not be empty.
    explicit Clip(std::vector<Ref<Texture>> frames, float framesPerSecond = 12);

    // Switches to another animation, at its first frame.
    void setFrames(std::vector<Ref<Texture>> frames);
    void play();
    void stop();
    void setLooping(bool isLooping) { _isLooping = isLooping; }
    void setRate(float framesPerSecond) { _framesPerSecond = framesPerSecond; }
    int frame() const { return _frame; }
    void setFrame(int frame);
    int frameCount() const { return static_cast<int>(_frames.size()); }
    bool isPlaying() const { return _isPlaying; }
    // `listener` is called each time the animation has come to its end.
    void onEnd(std::function<void()> listener) { _onEnd = std::move(listener); }

private:
    void advance(double elapsed);

    std::vector<Ref<Texture>> _frames;
    float _framesPerSecond;
    double _time = 0; // seconds since the current frame began
    int _frame = 0;
    bool _isPlaying = true;
    bool _isLooping = true;
    std::function<void()> _onEnd;
};

} // namespace stage
