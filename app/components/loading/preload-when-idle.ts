import { nextReload } from '@/core/loading/data-version';

interface Loadable {
  preload: () => Promise<void>;
}

/**
 * One after the other while nothing else happens, so that each opens at once.
 * For browsers, which fetch code from afar: phones have it with them.
 */
export async function preloadWhenIdle(components: Loadable[]) {
  if (!globalThis.requestIdleCallback) return;
  for (const { preload } of components) {
    await new Promise((resolve) => requestIdleCallback(resolve));
    await preload().catch(nextReload);
  }
}
