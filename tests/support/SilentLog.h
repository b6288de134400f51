#pragma once

#include "stage/base/Log.h"

#include <gtest/gtest.h>

// While a SilentLog exists, whatever the app logs fails the test. Pictures, sounds and data that a game asks
// for and does not have are logged.
struct SilentLog
{
    SilentLog()
    {
        stage::onLogLine = [](const std::string& sentence) { ADD_FAILURE() << sentence; };
    }
    ~SilentLog() { stage::onLogLine = nullptr; }
};
