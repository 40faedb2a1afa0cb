import { AppState } from 'react-native';

/** Waits until the user sees the app. Some things fail behind other apps, or behind a question of Android itself. */
export const inFront = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });
