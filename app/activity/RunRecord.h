#pragma once

#include "app/model/RunResult.h"

// Saves a finished run in the learning store, sets `run.place`, and counts the run.
void recordRun(RunResult& run);
