#pragma once

#include "app/model/RunResult.h"

// Keeps a finished run in the learning store, which tells its place, and counts it.
void recordRun(RunResult& run);
