#pragma once

#include "stage/data/Json.h"
#include "stage/data/Xml.h"

#include <optional>

// The player's progress as a service keeps it: the key-value store, the learning store and the policy
// document.
class Backup
{
public:
    // The app's own, each of the three as a text: {appSO, lmsDB, policyXML}.
    static stage::Json take();
    // Nothing when one of these texts can't be read.
    static std::optional<Backup> read(const stage::Json& texts);

    // Puts it in the place of the app's own. Of the calendar that is the results of the same month; the
    // policy document is yet to be saved.
    void restore() const;

private:
    void restoreStore() const;
    void restoreLearning(bool isSameMonth) const;
    void restoreAwards() const;
    void restoreMonth() const;

    stage::Json _store, _learning;
    stage::Xml _policy;
};
