import { createAction, createReducer, original, type PayloadAction } from '@reduxjs/toolkit';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import type { Envelope } from '../backend/api';
import { useSelector, type RootState } from '../store/state';
import { dataVersion } from './data-version';
import { addPage, type Paged } from './paging';
import { forgetProgress, useProgress, type Progress } from './progress';
import { useComingBack } from './use-coming-back';

/** What the backend answers. `head` is what comes beside the rows of a list, if anything does. */
export interface Reply<Data = unknown, Head = unknown> extends Envelope<Data> {
  head?: Head;
}

export type Wanted<Query, Data = unknown, Head = unknown> = Query & {
  /** One page of a list. Without it, all pages that the user has seen load again. */
  pageNo?: number;
  /** The user does not wait for it: a failure raises no alert. */
  inBackground?: boolean;
  /** Called when it has been stored. */
  callback?: (reply: Reply<Data, Head>) => void;
};

/** The action's argument. It may be left out if the query needs no fields. */
type Given<Query, More> = object extends Query ? [wanted?: Query & More] : [wanted: Query & More];

/** Asks for a record or a list. The store keeps one for each query. */
export interface LoadAction<Data, Query extends object = object, Head = unknown> {
  (...given: Given<Query, Wanted<unknown, Data, Head>>): PayloadAction<Wanted<Query, Data, Head>>;
  type: string;
  match(action: unknown): action is PayloadAction<Wanted<Query, Data, Head>>;
}

/**
 * `createLoadAction<Room[], { building: string }>('REQUEST_ROOMS')` declares the data and the query.
 * A `loader` fetches them, and a screen shows them by `useList` or `useRecord`.
 */
export const createLoadAction = <Data, Query extends object = object, Head = unknown>(
  type: string,
): LoadAction<Data, Query, Head> =>
  createAction(type, (wanted: unknown = {}) => ({ payload: wanted as never }));

interface Entry {
  value?: unknown;
  /** A reply has come, perhaps an empty one. */
  isLoaded?: boolean;
  /** The `dataVersion` at the newest request. */
  version?: number;
  /** The data may have changed since the value came, and the newer value has not come yet. */
  isStale?: boolean;
}

interface List<Row = unknown, Head = unknown> extends Partial<Paged<Row>> {
  rows: Row[];
  /** How many rows there are on all pages, if the backend says so. */
  total?: number;
  head?: Head;
}

type LoadedState = Record<string, Entry | undefined>;

export const beginLoading = createAction<{ key: string; version: number }>('BEGIN_LOADING');
/** `pageNo` is the number of the first reply. A list that comes whole has none. */
export const storeReplies = createAction<{ key: string; replies: Reply[]; pageNo?: number }>(
  'STORE_REPLIES',
);
const editLoaded = createAction<{ key: string; edit: (value: never) => unknown }>('EDIT_LOADED');

function withReply(value: unknown, { data, head, totalRecord: total }: Reply, pageNo?: number) {
  // An empty page may come without any data.
  const rows = data ?? (pageNo ? [] : undefined);
  if (!Array.isArray(rows)) return data;
  const before = value as List | undefined;
  const list = pageNo ? addPage(before?.rows, pageNo, rows) : { rows };
  return { ...list, total, head: head ?? before?.head };
}

export const loadedReducer = createReducer<LoadedState>({}, (builder) =>
  builder
    .addCase(beginLoading, (state, { payload: { key, version } }) => {
      const entry = state[key] ?? {};
      const isStale = entry.isStale || (entry.isLoaded && entry.version !== version);
      state[key] = { ...entry, version, isStale };
    })
    .addCase(storeReplies, (state, { payload: { key, replies, pageNo = 0 } }) => {
      const entry = state[key];
      if (!entry) return;
      entry.isLoaded = true;
      if (pageNo <= 1) entry.isStale = false;
      entry.value = replies.reduce(
        (value: unknown, reply, at) => withReply(value, reply, pageNo && pageNo + at),
        entry.value,
      );
    })
    .addCase(editLoaded, (state, { payload: { key, edit } }) => {
      const entry = state[key];
      // The rows of immer's draft are not the same objects as those on the screen.
      if (entry?.value !== undefined) entry.value = edit(original(entry)?.value as never);
    })
    // No view shows the data any more.
    .addCase(forgetProgress, (state, { payload: { key } }) => {
      delete state[String(key)];
    }),
);

const notInKey = ['pageNo', 'inBackground'];

/** The cache key of a query. All pages of a list have the same. */
export function keyOf(ask: { type: string }, wanted: object) {
  const query = Object.entries(wanted).filter(([name]) => !notInKey.includes(name));
  return `${ask.type} ${JSON.stringify(Object.fromEntries(query.sort()))}`;
}

export const entryAt =
  (key: string) =>
  ({ loadedReducer }: RootState) =>
    loadedReducer[key];

/** How many pages of a list the user has seen, including the last one without new rows. */
export function pagesSeen(entry?: Entry) {
  const { pages = 0, hasMore = true } = (entry?.value ?? {}) as Partial<List>;
  return hasMore ? pages : pages + 1;
}

/** The rows that the store holds of a list. */
export const rowsOf =
  <Row, Query extends object>(ask: LoadAction<Row[], Query>, wanted: NoInfer<Query>) =>
  ({ loadedReducer }: RootState): Row[] =>
    (loadedReducer[keyOf(ask, wanted)]?.value as List<Row> | undefined)?.rows ?? [];

const inRows =
  <Row>(change: (rows: Row[]) => Row[]) =>
  (list: List<Row>) => ({ ...list, rows: change(list.rows) });

/** Changes the rows of a list that another screen shows, after the backend has changed them. */
export const editRowsOf = <Row, Query extends object, Head>(
  ask: LoadAction<Row[], Query, Head>,
  wanted: NoInfer<Query>,
  change: (rows: Row[]) => Row[],
) => editLoaded({ key: keyOf(ask, wanted), edit: inRows(change) });

interface Options {
  /** Whether it reloads when the user comes back. Without this: if anything was sent meanwhile. */
  reload?: 'always' | 'never';
}

/** How many views show each key. The store forgets what no view shows. */
const viewers = new Map<string, number>();

export const isShown = (key: string) => viewers.has(key);

function useLoaded(
  ask: LoadAction<never, never>,
  wanted: object | false,
  { reload }: Options = {},
) {
  const { dispatch, getState } = useStore<RootState>();
  const key = wanted && keyOf(ask, wanted);
  const entry = useSelector(({ loadedReducer: loaded }) => (key ? loaded[key] : undefined));
  const progress = useProgress(ask, key);
  const [openedAt] = useState(dataVersion);
  // Another screen may have loaded it before something was sent. It reloads right after the first drawing.
  const isOld = reload !== 'never' && !!entry?.isLoaded && entry.version! < openedAt;
  const latest = useRef(wanted);
  useLayoutEffect(() => {
    latest.current = wanted;
  });

  const load = useCallback(
    (how: { pageNo?: number; inBackground?: boolean } = {}) => {
      if (key) dispatch(ask({ ...latest.current, ...how } as never));
    },
    [ask, key, dispatch],
  );
  const edit = useCallback(
    (change: (value: never) => unknown) => {
      if (!key) return;
      dispatch(editLoaded({ key, edit: change }));
      // If a reply is on its way that may be older than this change, it loads again.
      const { loadedReducer: loaded, progressReducer } = getState();
      const isOlder = loaded[key]?.version !== dataVersion();
      if (isOlder && progressReducer[ask.type]?.[key] === 'running') load({ inBackground: true });
    },
    [ask, key, load, getState, dispatch],
  );
  useEffect(() => {
    if (!key) return;
    viewers.set(key, (viewers.get(key) ?? 0) + 1);
    return () => {
      const left = (viewers.get(key) ?? 1) - 1;
      viewers.set(key, left);
      if (left > 0) return;
      viewers.delete(key);
      dispatch(forgetProgress({ type: ask.type, key }));
    };
  }, [ask, key, dispatch]);
  useComingBack(
    useCallback(
      (inBackground) => {
        if (!key) return;
        const { loadedReducer: loaded, progressReducer } = getState();
        const { version, isLoaded, isStale } = loaded[key] ?? {};
        const progress = progressReducer[ask.type]?.[key];
        const isDue =
          version === undefined ||
          progress === 'failed' ||
          // After a failed reload, a further page may have come.
          (isStale && progress === 'done') ||
          reload === 'always' ||
          (reload !== 'never' && version !== dataVersion());
        // Not `inBackground: undefined`, which would replace the view's own `inBackground`.
        if (isDue) load(inBackground || isLoaded ? { inBackground: true } : {});
      },
      [ask, key, reload, getState, load],
    ),
  );
  // Without `entry`, the progress may belong to a load that has ended after its view was gone.
  const shown = isOld ? 'running' : entry && progress;
  return {
    entry,
    isStale: isOld || !!entry?.isStale,
    progress: key ? shown : ('idle' as Progress),
    load,
    edit,
  };
}

/**
 * A query without parameters may be left out. `false` loads nothing yet. With `inBackground`, a failure raises no
 * alert in this view. Another view of the same data may still raise one.
 */
type Arguments<Query> = object extends Query
  ? [wanted?: Quiet<Query> | false, options?: Options]
  : [wanted: Quiet<Query> | false, options?: Options];

type Quiet<Query> = Query & { inBackground?: boolean };

/**
 * Loads a list and keeps it up to date: `<List {...useList(requestRooms, { building })} … />`.
 * Another query is another list, which shows at once that it loads.
 */
export function useList<Row, Query extends object, Head>(
  ask: LoadAction<Row[], Query, Head>,
  ...[wanted = {} as Query, options]: Arguments<NoInfer<Query>>
) {
  const { entry, isStale, progress, load, edit } = useLoaded(ask as never, wanted, options);
  const list = entry?.value as List<Row, Head> | undefined;
  const nextPage = list?.hasMore ? list.pages! + 1 : undefined;
  return {
    rows: list?.rows ?? (entry?.isLoaded ? none : undefined),
    /** How many rows there are on all pages, if the backend says so. */
    total: list?.total,
    head: list?.head,
    progress,
    /** Something was sent since, and the newer rows have not come: actions on them have to wait. */
    isStale,
    onReload: useCallback(() => load(), [load]),
    onMore: useMemo(
      () => (nextPage ? () => load({ pageNo: nextPage }) : undefined),
      [load, nextPage],
    ),
    /** Changes the rows, after the backend has changed them. */
    editRows: useCallback((change: (rows: Row[]) => Row[]) => edit(inRows(change)), [edit]),
  };
}

/** Always the same empty list, so that nothing redraws. */
const none: never[] = [];

/** Loads one record and keeps it up to date: `<Loaded {...useRecord(requestRoom, { id })}>`. */
export function useRecord<Value, Query extends object>(
  ask: LoadAction<Value, Query>,
  ...[wanted = {} as Query, options]: Arguments<NoInfer<Query>>
) {
  const { entry, isStale, progress, load, edit } = useLoaded(ask as never, wanted, options);
  return {
    value: entry?.value as Value | undefined,
    progress,
    /** Something was sent since, and the newer record has not come: actions on it have to wait. */
    isStale,
    onReload: useCallback(() => load(), [load]),
    edit: edit as (change: (value: Value) => Value) => void,
  };
}

declare module '../store/state' {
  interface RootState {
    loadedReducer: LoadedState;
  }
}
