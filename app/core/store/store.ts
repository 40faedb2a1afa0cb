import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';
import { multicastChannel, runSaga, stdChannel, type Task } from 'redux-saga';

import { failureAlert } from '../backend/failure-alerts';
import type { Contents, Feature } from './feature';
import { createRootReducer } from './root-reducer';

// The state holds elements with refs, which React must still be able to fill.
setAutoFreeze(false);

export function createStore(features: Feature[]) {
  const lines = new Map(features.map((feature) => [feature, new Line(feature)]));
  // Keeps one order for all: what a worker answers at once, the others hear after what it has answered.
  const channel = stdChannel<UnknownAction>();
  const listen = () =>
    channel.take((action) => {
      listen();
      lines.forEach((line) => line.hear(action));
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
  lines.forEach((line) => line.start(store));
  return {
    ...store,
    /** Fetches what a feature has beyond its start, and runs its workers. */
    load: async (feature: Feature): Promise<Contents> => {
      const contents = await lines.get(feature)?.load();
      // What does not come now is fetched when it is first used.
      void Promise.allSettled((feature.asks ?? []).map((other) => lines.get(other)?.load()));
      return contents ?? {};
    },
    stop: () => lines.forEach((line) => line.stop()),
  };
}

export type AppStore = ReturnType<typeof createStore>;

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** Brings the actions to the workers of one feature, which may still have to be fetched. */
class Line {
  private readonly channel = multicastChannel<UnknownAction>();
  private readonly own: Set<string>;
  private readonly running: Task[] = [];
  private store?: Store;
  private loading?: Promise<Contents>;
  /** What was dispatched since they are being fetched. */
  private waiting?: UnknownAction[];

  constructor(private readonly feature: Feature) {
    const creators: { type: string }[] = Object.values(feature.actions ?? {});
    this.own = new Set(creators.map(({ type }) => type));
  }

  start(store: Store) {
    this.store = store;
    this.run(this.feature.workers);
  }

  hear(action: UnknownAction) {
    if (!this.loading && this.own.has(action.type))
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
    this.waiting = [];
    try {
      const { default: contents } = await this.feature.contents();
      this.run(contents.workers);
      return contents;
    } catch (error) {
      this.loading = undefined;
      throw error;
    } finally {
      const { waiting } = this;
      this.waiting = undefined;
      waiting.forEach((action) => this.channel.put(action));
    }
  }

  private run(workers: Feature['workers'] = []) {
    const options = { channel: this.channel, ...this.store };
    this.running.push(...workers.map(({ watch }) => runSaga(options, watch)));
  }
}
