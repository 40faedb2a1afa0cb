/*
 * Shows the list components while they load, grow, stand empty and fail, without a real backend.
 * One hook plays the part of the store: a timer answers each call with generated rows or a
 * refusal, and its result is spread straight into the list. The list drives it further through
 * onReload and onMore, each of which starts another timed call. Every tab is a component of its
 * own, so each has its own rows and its own count of calls.
 */
import { useEffect, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Tabs } from '@/components/layout/Tabs';
import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import { List } from '@/components/lists/List';
import { Dot } from '@/components/text/CountBadge';
import { Caption, Text } from '@/components/text/Typography';
import type { Progress } from '@/core/loading/progress';

interface Row {
  id: string;
  name: string;
  floor: number;
}

const names = ['Rinjani', 'Bromo', 'Danau Toba', 'Kelimutu', 'Semeru'];
/**
 * Makes the same rows for the same count, so a longer list begins with the shorter one. Index 7
 * gives "Danau Toba 8", from 7 % 5 = 2, on floor 12 + 2 = 14. Three rows in succession share a
 * floor.
 */
const rowsTo = (count: number) =>
  Array.from({ length: count }, (_, at): Row => {
    const name = `${names[at % names.length]} ${at + 1}`;
    return { id: String(at), name, floor: 12 + Math.floor(at / 3) };
  });

/** What a screen reads from the store, with a backend that refuses the calls named in `refused`. */
function useSample(total: number, refused: number[] = [], pageSize = 20) {
  // Undefined until a call succeeds, unlike an empty array, which is a successful answer without
  // rows.
  const [rows, setRows] = useState<Row[]>();
  const [progress, setProgress] = useState<Progress>('running');
  // Numbers the calls from 1, and the load on mounting is the first. With [1, 3] refused, the
  // first load fails, a reload succeeds and the next reload fails.
  const [calls, setCalls] = useState(1);
  const [wanted, setWanted] = useState(Math.min(total, pageSize));
  const isRefused = refused.includes(calls);
  // A refused call leaves the earlier rows in place. The cleanup stops a pending timer, so an
  // older call cannot settle after a newer one. Calls must be a dependency: a reload may want the
  // same count as before, and would otherwise start no timer and stay running.
  useEffect(() => {
    const timer = setTimeout(() => {
      if (!isRefused) setRows(rowsTo(wanted));
      setProgress(isRefused ? 'failed' : 'done');
    }, 400);
    return () => clearTimeout(timer);
  }, [calls, wanted, isRefused]);
  const ask = (count: number) => {
    setProgress('running');
    setCalls(calls + 1);
    setWanted(count);
  };
  return {
    rows,
    progress,
    emptyText: 'Sorry, there are no meeting rooms for your query.',
    // Reloading returns to the first page, while onMore asks for everything so far plus one page,
    // capped at the total. With 60 rows the counts go 20, 40, 60; then onMore becomes undefined,
    // as there is no more to ask for.
    onReload: () => ask(Math.min(total, pageSize)),
    onMore: rows && rows.length < total ? () => ask(Math.min(total, wanted + pageSize)) : undefined,
  };
}

const floorOf = ({ floor }: Row) => `Floor ${floor}`;

const RoomCard = ({ name, floor }: Row) => (
  <Card onPress={() => undefined}>
    <Caption weight="bold">{name}</Caption>
    <Text>Floor {floor}</Text>
  </Card>
);

const header = (
  <Card>
    <Caption>Stands above the rows, and scrolls with them.</Caption>
  </Card>
);

const Rows = () => <List {...useSample(5000, [], 5000)} renderRow={RoomCard} />;

const Sections = () => (
  <List {...useSample(60, [3])} sectionOf={floorOf} renderRow={RoomCard} header={header} />
);

const Lined = () => <List {...useSample(60)} lined sectionOf={floorOf} renderRow={MessageLine} />;

const MessageLine = ({ name }: Row) => (
  <View style={styles.message}>
    <Dot />
    <Caption weight="bold">Your booking of {name} for tomorrow is confirmed</Caption>
  </View>
);

const Tile = ({ name, floor }: Row) => (
  <Card onPress={() => undefined} style={styles.tile}>
    <Caption weight="bold">{floor % 2 ? name : `${name}, with a view of the lake`}</Caption>
  </Card>
);

const Grid = () => <GridInfiniteList {...useSample(50)} renderRow={Tile} />;
const Empty = () => <List {...useSample(0)} renderRow={RoomCard} header={header} />;
const Failing = () => <List {...useSample(20, [1, 3])} renderRow={RoomCard} header={header} />;

const kinds: Record<string, () => ReactElement> = { Rows, Sections, Lined, Grid, Empty, Failing };

export default function Lists() {
  const [kind, setKind] = useState('Rows');
  return (
    <Tabs
      selected={kind}
      onSelect={setKind}
      tabs={Object.keys(kinds).map((key) => ({ key, title: key }))}
    >
      {(key) => {
        // The capital letter is needed, because JSX takes a tag in lower case for the name of a
        // built-in element.
        const Kind = kinds[key];
        return <Kind />;
      }}
    </Tabs>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1 },
  message: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
});
