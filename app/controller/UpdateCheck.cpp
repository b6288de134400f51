#include "app/controller/UpdateCheck.h"

#include "app/ResourceManager.h"
#include "app/model/Version.h"
#include "stage/net/Http.h"

using stage::Json;

void UpdateCheck::start(stage::Steps& owner, std::function<void(const Json&)> found)
{
    const Settings& settings = ResourceManager::getInstance().settings();
    if (settings["manifestAddress"].empty())
        return;
    const auto read =
        [ownVersion = settings["version"], found = std::move(found)](const stage::HttpReply& reply)
    {
        const Json& manifest = reply.json();
        if (reply.isOk() && isNewerVersion(manifest["version"].asText(), ownVersion))
            found(manifest["newgames"]);
    };
    sendHttp(owner, {.url = settings["manifestAddress"]}, read);
}
