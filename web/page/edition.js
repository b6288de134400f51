// A new edition is fetched beside the one that is open, and takes its place when the page is opened anew: before
// anything of it is in use, and while no other page is open.
export async function useNewestEdition() {
    const service = navigator.serviceWorker;
    const waiting = (await service?.getRegistration())?.waiting;
    if (!waiting) return;
    await new Promise(resolve => {
        service.addEventListener('controllerchange', resolve, { once: true });
        waiting.postMessage('replace');
    });
    location.reload();
    await new Promise(() => {});
}

// Only a page with a secure address may keep itself.
export function keepEdition() {
    navigator.serviceWorker
        ?.register('service.js')
        .catch(error => console.error(`Kestrel won't open without a network: ${error.message}`));
}
