let version = 0;
const reloads = new Set<() => void>();

/** Grows whenever the backend's data may have changed. Whatever was loaded at an older version is stale. */
export const dataVersion = () => version;

export const markStale = () => void (version += 1);

/** Reloads in the background what the screen shows, if it is stale or has failed: for changes without the user. */
export const reloadShown = () => reloads.forEach((reload) => reload());

export function onReloadShown(reload: () => void) {
  reloads.add(reload);
  return () => void reloads.delete(reload);
}

/** Waits for the next `reloadShown`, when there may be a connection again. */
export const nextReload = () =>
  new Promise<void>((resolve) => {
    const stop = onReloadShown(() => {
      stop();
      resolve();
    });
  });
