#pragma once

#include "stage/base/Log.h"

#include <gtest/gtest.h>

// While a FailOnLog exists, the test fails if the app logs anything, such as a picture or sound that a game
// asks for and doesn't have.
struct FailOnLog
{
    FailOnLog()
    {
        stage::onLogLine = [](const std::string& sentence) { ADD_FAILURE() << sentence; };
    }
    ~FailOnLog() { stage::onLogLine = nullptr; }
};
