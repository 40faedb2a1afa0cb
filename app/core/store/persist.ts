import AsyncStorage from '@react-native-async-storage/async-storage';

import { crashLog } from '@/platform/crash-log';
import { protectedStorage } from '@/platform/protected-storage';

import type { Feature } from './feature';
import { restoreState } from './root-reducer';
import { fittingFields, pickFields } from './slice-fields';
import type { AppStore } from './store';

const RECORD = 'root';

const storages = {
  kept: {
    read: () => AsyncStorage.getItem(RECORD),
    write: (text: string) => AsyncStorage.setItem(RECORD, text),
  },
  keptSecret: {
    read: () => protectedStorage.read(RECORD),
    write: (text: string) => protectedStorage.write(RECORD, text),
  },
};

/** Brings back the fields that the features keep, then saves their changes. Damaged or late data leave the defaults. */
export async function keepState(store: AppStore, features: Feature[], timeLimit = 50_000) {
  const keep = async (kind: keyof typeof storages) => {
    const names = Object.assign({}, ...features.map((feature) => feature[kind]));
    const { read, write } = storages[kind];
    let text: string | null | void = null;
    try {
      text = await within(timeLimit, read());
      const stored = pickFields(JSON.parse(text || '{}'), names);
      store.dispatch(restoreState(fittingFields(stored, store.getState())));
    } catch (error) {
      crashLog.record(error, 'RESTORE_FAILED');
    }
    saveChanges(store, names, write, text);
  };
  await Promise.all([keep('kept'), keep('keptSecret')]);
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
    // One after the other: an older record that is slow to write must not replace a newer one.
    writing = writing
      .then(() => write(text))
      .catch((error) => crashLog.record(error, 'SAVE_FAILED'));
  };
  // An earlier version may have kept what must not lie there any more.
  save();
  store.subscribe(save);
}

const within = <Value>(time: number, promise: Promise<Value>) =>
  new Promise<Value | void>((resolve, reject) => {
    const timer = setTimeout(resolve, time);
    promise.finally(() => clearTimeout(timer)).then(resolve, reject);
  });
