import { nextReload } from '@/core/loading/data-version';

interface Loadable {
  preload: () => Promise<void>;
}

/**
 * Loads one after the other while the app is idle, so that each opens at once.
 * Only browsers need it: phones have all code installed.
 */
export async function preloadWhenIdle(components: Loadable[]) {
  if (!globalThis.requestIdleCallback) return;
  for (const { preload } of components) {
    await new Promise((resolve) => requestIdleCallback(resolve));
    await preload().catch(nextReload);
  }
}
