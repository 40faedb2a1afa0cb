import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';
import { multicastChannel, runSaga, stdChannel, type Task } from 'redux-saga';

import { failureAlert } from '../backend/failure-alerts';
import { reloadShown } from '../loading/data-version';
import type { Contents, Feature } from './feature';
import { createRootReducer } from './root-reducer';

// The state holds React elements with refs. React could not set these in frozen objects.
setAutoFreeze(false);

export function createStore(features: Feature[]) {
  const workersOf = new Map(features.map((feature) => [feature, new FeatureWorkers(feature)]));
  // All workers get the actions in the same order, also those that a worker dispatches at once.
  const channel = stdChannel<UnknownAction>();
  // `take` hears one action only, so it is called again for the next.
  const listen = () =>
    channel.take((action) => {
      listen();
      workersOf.forEach((workers) => workers.hear(action));
    });
  listen();
  const tellWorkers: Middleware = () => (next) => (action) => {
    const result = next(action);
    channel.put(action as UnknownAction);
    return result;
  };
  const store = configureStore({
    reducer: createRootReducer(features),
    devTools: false,
    middleware: (defaults) =>
      defaults({ thunk: false, serializableCheck: false, immutableCheck: false }).concat(
        tellWorkers,
      ),
  });
  workersOf.forEach((workers) => workers.start(store));
  return {
    ...store,
    /** Fetches a feature's contents, and starts its workers. */
    load: async (feature: Feature): Promise<Contents> => {
      const contents = await workersOf.get(feature)?.load();
      // If this fails, they are fetched when they are first used.
      void Promise.allSettled((feature.asks ?? []).map((other) => workersOf.get(other)?.load()));
      return contents ?? {};
    },
    stop: () => workersOf.forEach((workers) => workers.stop()),
  };
}

export type AppStore = ReturnType<typeof createStore>;

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** Passes actions to the workers of one feature. If necessary, it fetches the workers first. */
class FeatureWorkers {
  private readonly channel = multicastChannel<UnknownAction>();
  /** The types of the feature's own actions. The first of them fetches the workers. */
  private readonly ownTypes: Set<string>;
  private readonly running: Task[] = [];
  private store?: Store;
  private loading?: Promise<Contents>;
  /** The actions that came while the workers are being fetched. */
  private waiting?: UnknownAction[];
  private hasFailed = false;

  constructor(private readonly feature: Feature) {
    const creators: { type: string }[] = Object.values(feature.actions ?? {});
    this.ownTypes = new Set(creators.map(({ type }) => type));
  }

  start(store: Store) {
    this.store = store;
    this.run(this.feature.workers);
  }

  hear(action: UnknownAction) {
    if (!this.loading && this.ownTypes.has(action.type))
      this.load().catch(() => this.store?.dispatch(failureAlert('generic')));
    if (this.waiting) this.waiting.push(action);
    else this.channel.put(action);
  }

  load() {
    this.loading ??= this.fetch();
    return this.loading;
  }

  stop() {
    this.running.forEach((task) => task.cancel());
  }

  private async fetch(): Promise<Contents> {
    if (!this.feature.contents) return {};
    const waiting: UnknownAction[] = [];
    this.waiting = waiting;
    try {
      const { default: contents } = await this.feature.contents();
      this.run(contents.workers);
      this.waiting = undefined;
      waiting.forEach((action) => this.channel.put(action));
      // The screen asks again for what it asked in vain. What the user has submitted is not repeated behind their back.
      if (this.hasFailed) reloadShown();
      return contents;
    } catch (error) {
      this.waiting = undefined;
      this.loading = undefined;
      this.hasFailed = true;
      throw error;
    }
  }

  private run(workers: Feature['workers'] = []) {
    const options = { channel: this.channel, ...this.store };
    this.running.push(...workers.map(({ watch }) => runSaga(options, watch)));
  }
}
