#pragma once

#include "stage/data/Json.h"
#include "stage/data/Xml.h"

#include <optional>

// A backup of the player's progress: the key-value store, the learning store and the policy document.
class Backup
{
public:
    // Makes a backup of the app's data: {appSO, lmsDB, policyXML}, each as a text.
    static stage::Json take();
    // Reads the texts of a backup; returns nothing when one of them is damaged.
    static std::optional<Backup> read(const stage::Json& texts);

    // Replaces the app's data with the backup's. Of the calendar, it restores only the results of the current
    // month. Save the policy document afterwards.
    void restore() const;

private:
    void restoreKeyValueStore() const;
    void restoreLearningStore(bool isSameMonth) const;
    void restoreAwards() const;
    void restoreMonth() const;

    stage::Json _keyValueStore, _learningStore;
    stage::Xml _policy;
};
