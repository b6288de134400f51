#include "app/model/PolicyDocument.h"

#include "app/model/ChallengeCalendar.h"

using stage::Xml;

namespace
{

constexpr const char* FILE_NAME = "policy.xml";
constexpr const char* DECLARATION = "<?xml version=\"1.0\" encoding=\"utf-8\"?>\n";

bool isPolicy(std::string_view text)
{
    const auto document = Xml::parse(text);
    return document && document->name() == "data";
}

void takeOver(Xml& policy, const Xml& former, const char* element)
{
    if (const Xml theirs = former.child(element))
    {
        policy.child(element).remove();
        policy.append(theirs);
    }
}

} // namespace

Xml PolicyDocument::load(const stage::Storage& storage, const Xml& packaged, const stage::Date& today)
{
    const auto saved = storage.load(FILE_NAME, isPolicy);
    const Xml former = saved ? *Xml::parse(*saved) : Xml();
    if (former.has("version") && former.attribute("version") == packaged.attribute("version"))
        return former;

    Xml policy = *Xml::parse(packaged.dump());
    takeOver(policy, former, "badges");
    takeOver(policy, former, "calendar");
    if (ChallengeCalendar calendar(policy); former.child("calendar"))
        calendar.renewAfter(today.day);
    else
        calendar.layOut(today.year, today.month - 1);
    save(storage, policy);
    return policy;
}

void PolicyDocument::save(const stage::Storage& storage, const Xml& policy)
{
    storage.save(FILE_NAME, DECLARATION + policy.dump());
}
