import AsyncStorage from '@react-native-async-storage/async-storage';

import { crashLog } from '@/platform/crash-log';
import { inFront } from '@/platform/in-front';
import { protectedStorage } from '@/platform/protected-storage';

import type { Feature } from './feature';
import { restoreState } from './root-reducer';
import { fittingFields, pickFields } from './slice-fields';
import type { AppStore } from './store';

const RECORD = 'root';

const storages = {
  persisted: {
    read: () => AsyncStorage.getItem(RECORD),
    write: (text: string) => AsyncStorage.setItem(RECORD, text),
  },
  persistedSecret: {
    read: () => protectedStorage.read(RECORD),
    write: (text: string) => protectedStorage.write(RECORD, text),
  },
};

/** Restores the fields that features keep, then saves their changes. Without readable data the defaults stay. */
export async function persistState(store: AppStore, features: Feature[], timeLimit = 50_000) {
  const keep = async (kind: keyof typeof storages) => {
    const names = Object.assign({}, ...features.map((feature) => feature[kind]));
    const { read, write } = storages[kind];
    const load = () => within(timeLimit, read());
    let text: string | null | void = null;
    try {
      // A push message may start the app before an iPhone has been unlocked, which then refuses.
      text = await load().catch(() => inFront().then(load));
      const stored = pickFields(JSON.parse(text || '{}'), names);
      store.dispatch(restoreState(fittingFields(stored, store.getState())));
    } catch (error) {
      crashLog.record(error, 'RESTORE_FAILED');
    }
    saveChanges(store, names, write, text);
  };
  await Promise.all([keep('persisted'), keep('persistedSecret')]);
}

function saveChanges(
  store: AppStore,
  names: Record<string, string[]>,
  write: (text: string) => Promise<void>,
  stored: string | null | void,
) {
  const current = () => JSON.stringify(pickFields({ ...store.getState() }, names));
  let saved = stored || current();
  let writing = Promise.resolve();
  const save = () => {
    const text = current();
    if (text === saved) return;
    saved = text;
    // One after the other: an older record must not overwrite a newer one.
    writing = writing
      .then(() => write(text))
      .catch((error) => {
        // The next change of the state tries again, whatever it changes.
        saved = '';
        crashLog.record(error, 'SAVE_FAILED');
      });
  };
  // An earlier version of the app may have stored fields that must not stay there.
  save();
  store.subscribe(save);
}

/** Undefined if the promise takes longer. */
const within = <Value>(time: number, promise: Promise<Value>) =>
  new Promise<Value | void>((resolve, reject) => {
    const timer = setTimeout(resolve, time);
    promise.finally(() => clearTimeout(timer)).then(resolve, reject);
  });
