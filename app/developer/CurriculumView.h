#pragma once

#include "stage/display/Node.h"

// The whole curriculum at a glance: a row of pictures for every day of the month.
class CurriculumView : public stage::Node
{
public:
    CurriculumView();
};
