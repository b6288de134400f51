#pragma once

#include "app/model/RunResult.h"

// Saves a finished run in the learning store, sets its place there, and counts it.
void recordRun(RunResult& run);
