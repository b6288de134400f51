/*
 * Fetches the manifest and compares its version with the app's own; without a manifest address,
 * after a failed request or if the version isn't newer, the callback isn't called.
 */
#include "app/controller/UpdateCheck.h"

#include "app/ResourceManager.h"
#include "app/model/Version.h"
#include "stage/net/Http.h"

using stage::Json;

void UpdateCheck::start(stage::Steps& owner, std::function<void(const Json&)> onNewEdition)
{
    const Settings& settings = ResourceManager::getInstance().settings();
    if (settings["manifestAddress"].empty())
        return;
    // The reply arrives after start() has returned, so the handler carries its own copy of the
    // version.
    const auto readManifest = [ownVersion = settings["version"],
                               onNewEdition = std::move(onNewEdition)](const stage::HttpReply& reply)
    {
        const Json& manifest = reply.json();
        if (reply.isOk() && isNewerVersion(manifest["version"].asText(), ownVersion))
            onNewEdition(manifest["newgames"]);
    };
    sendHttp(owner, {.url = settings["manifestAddress"]}, readManifest);
}
