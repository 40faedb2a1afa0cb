import type { InitialState } from '@react-navigation/native';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';

import { lazyComponent } from '@/components/loading/lazy-component';
import { selectedLanguage } from '@/core/session/app-selectors';
import { setLanguage } from '@/i18n';

import { closeLayers } from './close-layers';
import { features } from './features';
import { firstScreen } from './first-screen';
import { Navigator, preloadFirst } from './Navigator';
import { sheetsOf, Shell } from './Shell';
import { galleryInAddress, startByAddress } from './start-by-address';
import { restored, store } from './store';

void SplashScreen.preventAutoHideAsync();
// If the texts cannot be loaded, the next change of the state tries again.
async function showLanguage() {
  const language = selectedLanguage(store.getState());
  await setLanguage(language).catch(() => undefined);
  // Screen readers choose their voice by it.
  const page = globalThis.document?.documentElement;
  const spoken = language === 'ID' ? 'id' : 'en';
  if (page && page.lang !== spoken) page.lang = spoken;
}
store.subscribe(showLanguage);

const sheets = sheetsOf(features, store);
const gallery = galleryInAddress();
const Gallery = lazyComponent(() => import('./gallery/Gallery'));

export function App({ fontsLoaded }: { fontsLoaded: Promise<unknown> }) {
  const [firstState, setFirstState] = useState<InitialState>();
  useEffect(() => {
    void restored.then(async () => {
      // Android may draw the app anew while it runs, or an alert may have crashed it. What was open then would lie above
      // the lock, or crash again.
      closeLayers(store);
      const first = (await startByAddress()) ?? (await firstScreen());
      await Promise.allSettled([fontsLoaded, showLanguage(), preloadFirst(first)]);
      setFirstState(first);
    });
  }, [fontsLoaded]);
  // Runs once the first screen is drawn, or could not be. Any earlier, phones would show an empty page.
  useEffect(() => () => SplashScreen.hide(), [firstState]);
  // Phones still show their start screen, and browsers the one in public/index.html.
  if (!firstState) return null;
  return (
    <Shell sheets={sheets}>
      {gallery === undefined ? (
        <Navigator initialState={firstState} />
      ) : (
        <Gallery group={gallery} />
      )}
    </Shell>
  );
}
