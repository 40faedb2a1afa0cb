/*
 * Tests `List` through what the user sees and through the calls that its owner receives.
 * `showList` draws it inside an owner with state, whose `set` plays the part of the loading code
 * by changing progress and rows. The tests cover the notices, the sections, and when the next page
 * is asked for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { Progress } from '@/core/loading/progress';
import { startApp } from '@/main/testing';

import { Caption } from '../text/Typography';
import { List, type ListProps } from './List';

interface Room {
  id: string;
  name: string;
}

type Shown = Partial<Record<keyof ListProps<Room>, unknown>>;

const room = (name: string, id = name) => ({ id, name });
const nameOf = ({ name }: Room) => name;
const FAILED = 'An error has occurred';

/** The list measures its rows before it tells that it has come to its end. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/** A list whose owner is told to show something else. */
async function showList(first: Shown) {
  const app = startApp([]);
  const onReload = jest.fn();
  const onMore = jest.fn();
  // Assigned anew on each render of `Owner`, so that a change is merged into the props of the
  // latest render. Rows that `set` leaves out stay the same array, which matters to `usePaging`,
  // as it compares them by identity.
  let change: (next: Shown) => void;
  function Owner() {
    const [props, setProps] = useState(first);
    change = (next) => setProps({ ...props, ...next });
    // The props of the test come last and so replace these defaults.
    const given = { progress: undefined, onReload, onMore, ...props } as ListProps<Room>;
    return (
      <List
        {...given}
        emptyText="No rooms"
        renderRow={({ name }) => <Caption>{name}</Caption>}
        header={<Caption>Search filter</Caption>}
      />
    );
  }
  app.show(<Owner />);
  await settle();
  return {
    ...app,
    onReload,
    onMore,
    async set(progress: Progress, rows?: Room[]) {
      act(() => change(rows ? { progress, rows } : { progress }));
      await settle();
    },
  };
}

test.each<[string, Shown, string]>([
  ['loads', { progress: 'running' }, 'Please wait'],
  ['has failed', { progress: 'failed' }, FAILED],
  ['is empty', { progress: 'done', rows: [] }, 'No rooms'],
  ['is empty, in sections', { progress: 'done', rows: [], sectionOf: nameOf }, 'No rooms'],
])('a list that %s says so below its header', async (_, props, text) => {
  await showList(props);
  expect(screen.getByText('Search filter')).toBeVisible();
  // The loader has no text, just a label, hence the second query.
  expect(screen.queryByText(text) ?? screen.getByLabelText(text)).toBeVisible();
});

test('sections of the same title, and rows that come twice, all show', async () => {
  const rows = [room('Toba', '1a'), room('Bromo', '2a'), room('Toba', '1a'), room('Semeru', '1b')];
  // The first character is the section: both rows `1a` and the row `1b` fall into section 1, and
  // `2a` into section 2. The titles are equal but the sections stay apart, and the repeated id
  // gets a key of its own.
  const sectionOf = ({ id }: Room) => id[0];
  await showList({ progress: 'done', rows, sectionOf, sectionTitle: () => 'Floor' });
  expect(screen.getAllByRole('heading', { name: 'Floor' })).toHaveLength(2);
  expect(screen.getAllByText('Toba')).toHaveLength(2);
  expect(screen.getByText('Semeru')).toBeVisible();
});

test('rows that do not tell their section stand without a title', async () => {
  const sectionOf = ({ id }: Room) => (id === 'none' ? undefined : id);
  await showList({ progress: 'done', rows: [room('Toba', 'a'), room('Bromo', 'none')], sectionOf });
  expect(screen.getAllByRole('heading')).toHaveLength(1);
  expect(screen.getByText('Bromo')).toBeVisible();
});

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('rooms'), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 400, height: 3000 },
      layoutMeasurement: { width: 400, height: 900 },
    },
  });

test('a list that is not full asks for its next page by itself, and after a failure only when told to', async () => {
  const { onMore, set } = await showList({ progress: 'done', rows: [room('Toba')] });
  expect(onMore).toHaveBeenCalledTimes(1);
  // The failure must not lead to a new request by itself, or a broken connection would be asked
  // without end.
  await set('running');
  await set('failed');
  expect(onMore).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Toba')).toBeVisible();

  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(onMore).toHaveBeenCalledTimes(2);
  await set('running');
  // A new array of rows that still don't fill the list leads to the third request.
  await set('done', [room('Toba'), room('Bromo')]);
  expect(onMore).toHaveBeenCalledTimes(3);
});

test('a full list asks once for each time that the user scrolls to its end, also after a refusal', async () => {
  const rows = Array.from({ length: 40 }, (_, at) => room(`Room ${at}`));
  const { onMore, set } = await showList({ progress: 'done', rows, testID: 'rooms' });
  expect(onMore).not.toHaveBeenCalled();
  // This leaves 3000 - 1950 - 900 = 150 below, within the 180 that the default `ahead` of 0.2
  // allows.
  scrollTo(1950);
  scrollTo(2000);
  expect(onMore).toHaveBeenCalledTimes(1);
  await set('running');
  await set('failed');
  // Still going down with the same rows, so the end counts as already reached.
  scrollTo(2010);
  expect(onMore).toHaveBeenCalledTimes(1);
  // Going up forgets that the end was reached, so the next arrival asks again.
  scrollTo(1000);
  scrollTo(2000);
  expect(onMore).toHaveBeenCalledTimes(2);
});
