/*
 * Checks that versions are compared part by part as numbers, so that 2.10 is newer than 2.9.9,
 * while 2 is not newer than 2.0.
 */
#include "app/model/Version.h"

#include <gtest/gtest.h>

TEST(Version, ComparesPartByPart)
{
    EXPECT_TRUE(isNewerVersion("2.1", "2.0"));
    EXPECT_TRUE(isNewerVersion("2.1.3", "2.1"));
    EXPECT_TRUE(isNewerVersion("2.10", "2.9.9"));
    EXPECT_FALSE(isNewerVersion("2", "2.0"));
    EXPECT_FALSE(isNewerVersion("", "1.0"));
    EXPECT_FALSE(isNewerVersion("1.9.9", "2.0"));
}
