/*
 * Plays a list of textures by swapping the image's own. A step on every frame passes the elapsed
 * time to advance(), which turns it into frame changes.
 */
#include "stage/display/Clip.h"

namespace stage
{

// The base is initialised first, so it takes the first frame before the list is moved away.
Clip::Clip(std::vector<Ref<Texture>> frames, float framesPerSecond)
    : Image(frames.front()), _frames(std::move(frames)), _framesPerSecond(framesPerSecond)
{
    steps().everyFrame([this](double elapsed) { advance(elapsed); });
}

void Clip::setFrames(std::vector<Ref<Texture>> frames)
{
    _frames = std::move(frames);
    setFrame(0);
}

void Clip::play()
{
    if (!_isLooping && _frame == frameCount() - 1)
        setFrame(0);
    _isPlaying = true;
}

void Clip::stop()
{
    _isPlaying = false;
}

void Clip::setFrame(int frame)
{
    _time = 0;
    _frame = std::clamp(frame, 0, frameCount() - 1);
    setTexture(_frames[_frame]);
}

void Clip::advance(double elapsed)
{
    if (!_isPlaying || _framesPerSecond <= 0 || !isShown())
        return;
    const Ref<Clip> self(this); // a listener may release this clip
    _time += elapsed;
    const int previousFrame = _frame;
    // A long step can pass several frames: at 12 per second, 0.2 seconds move on by two and leave
    // about 0.033. Rate and flags are read anew each round, as the listener may change them.
    while (_isPlaying && _time >= 1 / _framesPerSecond)
    {
        _time -= 1 / _framesPerSecond;
        const bool isLastFrame = _frame == frameCount() - 1;
        if (!isLastFrame)
            ++_frame;
        else if (_isLooping)
            _frame = 0;
        else
            _isPlaying = false;
        if (isLastFrame && _onEnd)
        {
            const auto listener = _onEnd; // a copy, since the listener may replace `_onEnd`
            listener();
        }
    }
    if (_frame != previousFrame)
        setTexture(_frames[_frame]);
}

} // namespace stage
