import { createAction, createReducer, original, type PayloadAction } from '@reduxjs/toolkit';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { useStore } from 'react-redux';

import type { Envelope } from '../backend/api';
import { useSelector, type RootState } from '../store/state';
import { dataVersion } from './data-version';
import { addPage, type Paged } from './paging';
import { forgetProgress, useProgress, type Progress } from './progress';
import { useComingBack } from './use-coming-back';

/** What the backend answers, with what comes beside the rows of a list, if anything does. */
export interface Reply<Data = unknown, Head = unknown> extends Envelope<Data> {
  head?: Head;
}

/** What is wanted, of a list that comes in pages all that the user has seen, unless one is named. */
export type Wanted<Query, Data = unknown, Head = unknown> = Query & {
  pageNo?: number;
  /** Nobody waits for it: a failure raises no alert. */
  inBackground?: boolean;
  /** Called when it has been stored. */
  callback?: (reply: Reply<Data, Head>) => void;
};

type Given<Query, More> = object extends Query ? [wanted?: Query & More] : [wanted: Query & More];

/** Asks for a record or a list, which is kept by what was asked for. */
export interface LoadAction<Data, Query extends object = object, Head = unknown> {
  (...given: Given<Query, Wanted<unknown, Data, Head>>): PayloadAction<Wanted<Query, Data, Head>>;
  type: string;
  match(action: unknown): action is PayloadAction<Wanted<Query, Data, Head>>;
}

/**
 * `createLoadAction<Room[], { building: string }>('REQUEST_ROOMS')` declares what is asked for, and by what.
 * A `loader` answers it; a screen shows the answer by `useList` or `useRecord`.
 */
export const createLoadAction = <Data, Query extends object = object, Head = unknown>(
  type: string,
): LoadAction<Data, Query, Head> =>
  createAction(type, (wanted: unknown = {}) => ({ payload: wanted as never }));

interface Kept {
  value?: unknown;
  /** How many changes there had been when it was last asked for. */
  changes?: number;
  /** Something was sent since the value came, and the newer one has not come. */
  isStale?: boolean;
}

interface List<Row = unknown, Head = unknown> extends Partial<Paged<Row>> {
  rows: Row[];
  /** How many rows there are on all pages, where the backend tells it. */
  total?: number;
  head?: Head;
}

type LoadedState = Record<string, Kept | undefined>;

export const beginLoading = createAction<{ key: string; changes: number }>('BEGIN_LOADING');
/** `pageNo` is the number of the first of the replies; a list that comes whole has none. */
export const keepLoaded = createAction<{ key: string; replies: Reply[]; pageNo?: number }>(
  'KEEP_LOADED',
);
const editLoaded = createAction<{ key: string; edit: (value: never) => unknown }>('EDIT_LOADED');

function withReply(value: unknown, { data, head, totalRecord: total }: Reply, pageNo?: number) {
  // A last page may come without any data.
  const rows = data ?? (pageNo && pageNo > 1 ? [] : undefined);
  if (!Array.isArray(rows)) return data;
  const before = value as List | undefined;
  const list = pageNo ? addPage(before?.rows, pageNo, rows) : { rows };
  return { ...list, total, head: head ?? before?.head };
}

export const loadedReducer = createReducer<LoadedState>({}, (builder) =>
  builder
    .addCase(beginLoading, (state, { payload: { key, changes } }) => {
      const { value, changes: before, isStale } = state[key] ?? {};
      const isOlder = value !== undefined && before !== changes;
      state[key] = { value, changes, isStale: isStale || isOlder };
    })
    .addCase(keepLoaded, (state, { payload: { key, replies, pageNo } }) => {
      const kept = state[key];
      if (!kept) return;
      if (!pageNo || pageNo === 1) kept.isStale = false;
      kept.value = replies.reduce(
        (value: unknown, reply, at) => withReply(value, reply, pageNo && pageNo + at),
        kept.value,
      );
    })
    .addCase(editLoaded, (state, { payload: { key, edit } }) => {
      const kept = state[key];
      // It edits no draft: those rows are others than those that the screen knows.
      if (kept?.value !== undefined) kept.value = edit(original(kept)?.value as never);
    })
    .addCase(forgetProgress, (state, { payload: { key } }) => {
      delete state[String(key)];
    }),
);

const besideTheWishes = ['pageNo', 'inBackground'];

/** Names a record or a list: the key is the same for the same wishes, whatever page of them is asked for. */
export function keyOf(ask: { type: string }, wanted: object) {
  const wishes = Object.entries(wanted).filter(([name]) => !besideTheWishes.includes(name));
  return `${ask.type} ${JSON.stringify(Object.fromEntries(wishes.sort()))}`;
}

export const keptAt =
  (key: string) =>
  ({ loadedReducer }: RootState) =>
    loadedReducer[key];

/** How many pages the app holds of a list. */
export const pagesOf = (kept?: Kept) => (kept?.value as Partial<List> | undefined)?.pages ?? 0;

/** The rows that the app holds of a list: the user has seen them. */
export const rowsOf =
  <Row, Query extends object>(ask: LoadAction<Row[], Query>, wanted: NoInfer<Query>) =>
  ({ loadedReducer }: RootState): Row[] =>
    (loadedReducer[keyOf(ask, wanted)]?.value as List<Row> | undefined)?.rows ?? [];

const inRows =
  <Row>(change: (rows: Row[]) => Row[]) =>
  (list: List<Row>) => ({ ...list, rows: change(list.rows) });

/** Changes in place the rows of a list that another screen shows, after the backend has done the same. */
export const editRowsOf = <Row, Query extends object, Head>(
  ask: LoadAction<Row[], Query, Head>,
  wanted: NoInfer<Query>,
  change: (rows: Row[]) => Row[],
) => editLoaded({ key: keyOf(ask, wanted), edit: inRows(change) });

interface Options {
  /** When it loads again as the user comes back: always, never, or if anything was sent meanwhile. */
  reload?: 'always' | 'never';
}

/** How many views show each record. What none shows any more is forgotten. */
const viewers = new Map<string, number>();

function useLoaded(
  ask: LoadAction<never, never>,
  wanted: object | false,
  { reload }: Options = {},
) {
  const { dispatch, getState } = useStore<RootState>();
  const key = wanted && keyOf(ask, wanted);
  const kept = useSelector(({ loadedReducer: loaded }) => (key ? loaded[key] : undefined));
  const progress = useProgress(ask, key);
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
      // What is on its way may have been written before.
      const { loadedReducer, progressReducer } = getState();
      const isOlder = loadedReducer[key]?.changes !== dataVersion();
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
        const { changes, value } = loaded[key] ?? {};
        const isDue =
          changes === undefined ||
          progressReducer[ask.type]?.[key] === 'failed' ||
          reload === 'always' ||
          (reload !== 'never' && changes !== dataVersion());
        // Undefined would take the place of what the view has said itself.
        if (isDue) load(inBackground || value !== undefined ? { inBackground: true } : {});
      },
      [ask, key, reload, getState, load],
    ),
  );
  const state: Progress = key ? kept && progress : 'idle';
  return { value: kept?.value, progress: state, isStale: !!kept?.isStale, load, edit };
}

/**
 * A query without wishes may be left out; `false` stands for one that cannot be made yet. With `inBackground`
 * it fails quietly here, and aloud on the page that the same record fills.
 */
type Asked<Query> = object extends Query
  ? [wanted?: Unasked<Query> | false, options?: Options]
  : [wanted: Unasked<Query> | false, options?: Options];

type Unasked<Query> = Query & { inBackground?: boolean };

/**
 * Loads a list and keeps it up to date: `<List {...useList(requestRooms, { building })} … />`.
 * Another query is another list, which shows at once that it loads.
 */
export function useList<Row, Query extends object, Head>(
  ask: LoadAction<Row[], Query, Head>,
  ...[wanted = {} as Query, options]: Asked<NoInfer<Query>>
) {
  const { value, progress, isStale, load, edit } = useLoaded(ask as never, wanted, options);
  const list = value as List<Row, Head> | undefined;
  const nextPage = list?.hasMore ? list.pages! + 1 : undefined;
  return {
    rows: list?.rows ?? (progress === 'done' ? none : undefined),
    /** How many rows there are on all pages, where the backend tells it. */
    total: list?.total,
    head: list?.head,
    progress,
    /** Something was sent since, and the newer rows have not come: what acts upon them waits. */
    isStale,
    onReload: useCallback(() => load(), [load]),
    onMore: useMemo(
      () => (nextPage ? () => load({ pageNo: nextPage }) : undefined),
      [load, nextPage],
    ),
    /** Changes rows in place, after the backend has done the same. */
    editRows: useCallback((change: (rows: Row[]) => Row[]) => edit(inRows(change)), [edit]),
  };
}

const none: never[] = [];

/** Loads one record and keeps it up to date: `<Loaded {...useRecord(requestRoom, { id })}>`. */
export function useRecord<Value, Query extends object>(
  ask: LoadAction<Value, Query>,
  ...[wanted = {} as Query, options]: Asked<NoInfer<Query>>
) {
  const { value, progress, isStale, load, edit } = useLoaded(ask as never, wanted, options);
  return {
    value: value as Value | undefined,
    progress,
    /** Something was sent since, and the newer record has not come: what acts upon it waits. */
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
