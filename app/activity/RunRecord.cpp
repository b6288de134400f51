/*
 * Stores the run to learn its place, then raises the app-wide count and sends the new count.
 */
#include "app/activity/RunRecord.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/model/LMS.h"

void recordRun(RunResult& run)
{
    run.place = LMS::getInstance().update(run);
    int& completedCount = AppState::get().noActivityComplete;
    ResourceManager::getInstance().sendEvent("ActivityComplete", std::to_string(++completedCount));
}
