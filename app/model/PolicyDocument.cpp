#include "app/model/PolicyDocument.h"

#include "app/model/ChallengeCalendar.h"
#include "stage/Stage.h"

using stage::Xml;

namespace
{

constexpr const char* DECLARATION = "<?xml version=\"1.0\" encoding=\"utf-8\"?>\n";

bool isPolicy(std::string_view text)
{
    const auto document = Xml::parse(text);
    return document && document->name() == "data" && document->child("calendar");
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

Xml PolicyDocument::load(const stage::StoredFile& file, const Xml& packaged, const stage::Date& today)
{
    Xml policy = *Xml::parse(packaged.dump());
    ChallengeCalendar calendar(policy);
    const auto saved = file.load(isPolicy);
    if (!saved)
    {
        calendar.layOut(today.year, today.month - 1);
        return policy;
    }
    const Xml former = *Xml::parse(*saved);
    for (const char* element : {"badges", "calendar", ChallengeCalendar::ASIDE})
        takeOver(policy, former, element);
    if (former.attribute("version") != packaged.attribute("version") && calendar.isOf(today))
        calendar.renewAfter(today.day);
    return policy;
}

void PolicyDocument::save(stage::StoredFile& file, const Xml& policy)
{
    file.save(DECLARATION + policy.dump());
}

std::string PolicyDocument::shownName(const Xml& source)
{
    const Xml locale = source.child("locale", "language", stage::Stage::get().language());
    return locale ? locale.attribute("nickname") : source.attribute("name");
}
