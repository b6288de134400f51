/*
 * Checks that one moment, 5 June 2026 at 21:07, is written as each language orders day and month
 * and counts the hours: month first and 9:07 PM for en-US, day first and 21:07 for en-GB and
 * de-AT.
 */
#include "app/model/DateText.h"

#include <gtest/gtest.h>

TEST(DateTextTest, FollowsTheLanguage)
{
    const stage::Date evening{2026, 6, 5, 21, 7};
    const std::pair<const char*, const char*> cases[] = {{"en-US", "6/5/26 9:07 PM"},
                                                         {"en-GB", "05/06/2026 21:07"},
                                                         {"de-AT", "05.06.2026 21:07"},
                                                         {"", "2026-06-05 21:07"}};
    for (const auto& [language, text] : cases)
        EXPECT_EQ(shortDateText(evening, language) + " " + shortTimeText(evening, language), text);
}
