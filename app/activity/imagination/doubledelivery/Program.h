#pragma once

#include "app/activity/imagination/doubledelivery/Sign.h"

namespace doubledelivery
{

// The signs that tell the riders where to go, one per step. Below them are a key to start the riders and one
// to retry.
class Program : public GameNode
{
public:
    static constexpr const char* PLAY = "play";
    static constexpr const char* REPLAY = "replay";

    explicit Program(stage::Ref<GameContent> content);

    void init(int signCount); // lays out new signs that point up
    int signCount() const { return static_cast<int>(_signs.size()); }
    // Marks a sign as the current one, and returns its direction.
    Direction readSign(int signIndex);

private:
    void addKey(const char* caption, stage::Color color, float x, const char* event);
    void setEnabled(bool isEnabled);

    stage::Ref<stage::Node> _board, _keys;
    std::vector<stage::Ref<Sign>> _signs;
};

} // namespace doubledelivery
