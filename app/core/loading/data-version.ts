let count = 0;
const views = new Set<() => void>();

/** Grows with everything that may have changed the backend's side: what was loaded before may be outdated. */
export const dataVersion = () => count;

export const markStale = () => void (count += 1);

/** Lets all that shows load anew if it is outdated or has failed, for what comes about without the user. */
export const reloadShown = () => views.forEach((look) => look());

export function onReloadShown(look: () => void) {
  views.add(look);
  return () => void views.delete(look);
}

/** For what goes on as soon as there may be a connection again. */
export const nextReload = () =>
  new Promise<void>((resolve) => {
    const stop = onReloadShown(() => {
      stop();
      resolve();
    });
  });
