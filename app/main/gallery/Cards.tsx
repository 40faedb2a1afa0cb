/*
 * Shows cards and the smaller parts that go on them with fixed sample data, so that their looks
 * and presses can be tried by hand. Three numbers and strings of state, all held by the one
 * component, are the only things that change. Each goes down as a prop and comes back through a
 * callback, so a tap renders the whole page again with the new value. Where two samples share a
 * state, using one of them moves the other as well, which makes it easy to compare them in the
 * same condition.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContactButtons } from '@/components/buttons/ContactButtons';
import { Card } from '@/components/layout/Card';
import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Divider } from '@/components/layout/Divider';
import { HeaderCard } from '@/components/layout/HeaderCard';
import { Tabs } from '@/components/layout/Tabs';
import { Pagination } from '@/components/lists/Pagination';
import { PersonRow } from '@/components/lists/PersonRow';
import { Loaded } from '@/components/loading/Loaded';
import { shapes } from '@/components/loading/shapes';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { CardTitle } from '@/components/text/CardTitle';
import { CountBadge, Dot } from '@/components/text/CountBadge';
import { RankCircle } from '@/components/text/RankCircle';
import { ReadMore } from '@/components/text/ReadMore';
import { StatusBadge } from '@/components/text/StatusBadge';
import { StyledText } from '@/components/text/StyledText';
import { Caption, Text } from '@/components/text/Typography';
import { Images } from '@/core/theme';

import { Specimen, Specimens, State } from './Specimen';

/**
 * The ranking derives its places from the array order: at + 1 turns index 0 into rank 1 and index
 * 3 into rank 4. The names are the React keys there, so they must stay distinct. The last group
 * walks through the entries of shapes, so a shape added to that object appears here by itself,
 * with its key as both title and React key.
 */
export default function Cards() {
  // Three cards raise this one counter, but just the first prints it. The disabled card has the
  // same handler on purpose of the sample: if the number rises after a tap on it, the press came
  // through. The handlers add to the value of their own render, so two calls before the next
  // render count once: with taps at 4, both set 5.
  const [taps, setTaps] = useState(0);
  // Both rows of tabs read and write this key, so a choice in one also moves the other. The second
  // row has a key 'rejected' that the first lacks. After that choice the first row gets a selected
  // key that matches none of its tabs.
  const [tab, setTab] = useState('upcoming');
  // Pages count from 1, not from 0. The handlers below add or subtract one without a limit of
  // their own: from page 9 of 9 a call of onClickRight would set 10. Staying within the range
  // therefore rests on Pagination not making that call. It gets setPage itself as onClickPage, so
  // it has to pass the page number as the first argument.
  const [page, setPage] = useState(1);
  // The sample of styled text is a string inside braces. Written directly as JSX, its b, i, u and
  // em would become elements, and the component would not receive the tags as text to interpret.
  return (
    <Specimens>
      <Card onPress={() => setTaps(taps + 1)}>
        <Caption weight="bold">Dimas Arya Nugroho</Caption>
        <Text>A card to tap: {taps}</Text>
      </Card>
      <Card
        onPress={() => setTaps(taps + 1)}
        actions={<ContactButtons name="Siti Rahmawati" onCall={() => undefined} />}
      >
        <PersonRow id="siti" name="Siti Rahmawati" lines={['HR Business Partner', '100203']}>
          <Dot />
        </PersonRow>
      </Card>
      <Card>
        <ReadMore characters={90}>
          A text that goes on for longer than a card should be begins short, and shows the rest to
          whoever wants to read on.
        </ReadMore>
      </Card>
      <Card style={styles.ranking}>
        {['Hendra Wijaya', 'Yuni Astuti', 'Bayu Prasetyo', 'Dewi Kartika'].map((name, at) => (
          <PersonRow key={name} name={name} rank={at + 1} lines={['230 points']} />
        ))}
      </Card>
      <Card disabled onPress={() => setTaps(taps + 1)}>
        <Caption>Disabled</Caption>
      </Card>
      <HeaderCard headerTextComponent={<CardTitle>List of Family Member</CardTitle>}>
        <Caption>A part of a long page.</Caption>
      </HeaderCard>
      <CollapsibleCard
        heading="Kondisi Suasana Hati Anggota Tim Anda Hari Ini"
        subHeading="Updated today"
        headerIcon={Images.icons.moods.excited}
      >
        <Caption>
          You are feeling excited right now. If there is anything we can do for you, just call or
          chat with us.
        </Caption>
      </CollapsibleCard>
      <CollapsibleCard startsOpen>
        <Divider />
        <Caption>Without a heading</Caption>
      </CollapsibleCard>
      <Specimen title="Tabs">
        <Tabs
          selected={tab}
          onSelect={setTab}
          tabs={[
            { key: 'upcoming', title: 'Upcoming Booking' },
            { key: 'history', title: 'Booking History' },
          ]}
        />
        <Tabs
          selected={tab}
          onSelect={setTab}
          tabs={[
            { key: 'upcoming', title: 'Menunggu Persetujuan' },
            { key: 'history', title: 'Riwayat Pemesanan' },
            { key: 'rejected', title: 'Ditolak Atasan' },
          ]}
        />
      </Specimen>
      <Specimen title="Badges and dots">
        <View style={styles.row}>
          <StatusBadge meaning="good">Approved</StatusBadge>
          <StatusBadge meaning="waiting">In progress</StatusBadge>
          <StatusBadge meaning="bad">Rejected</StatusBadge>
          <StatusBadge>Draft</StatusBadge>
        </View>
        <View style={styles.row}>
          <CountBadge count={3} />
          <CountBadge count={12} />
          <CountBadge count={120} />
          <Dot />
        </View>
        <View style={styles.row}>
          <RankCircle rank={1} />
          <RankCircle rank={2} />
          <RankCircle rank={3} />
          <RankCircle rank={4} />
          <RankCircle rank={128} />
        </View>
      </Specimen>
      <Specimen title="Pages">
        <Pagination
          totalPages={9}
          currentPage={page}
          onClickLeft={() => setPage(page - 1)}
          onClickRight={() => setPage(page + 1)}
          onClickPage={setPage}
        />
      </Specimen>
      <Specimen title="Styled text">
        <StyledText>
          {'Read <b>the whole <i>story</i></b> of our <u>new office</u> & its <em>garden</em>.'}
        </StyledText>
      </Specimen>
      <Specimen title="A part of a screen">
        <State title="loading">
          <SkeletonLoader>
            <View style={styles.row}>
              <View style={styles.icon} />
              <View>
                <Caption>Name</Caption>
                <Text>Place</Text>
              </View>
            </View>
          </SkeletonLoader>
        </State>
        <State title="failed">
          <Loaded small value={undefined} progress="failed" onReload={() => undefined}>
            {() => null}
          </Loaded>
        </State>
      </Specimen>
      <Specimen title="Pages on their way">
        {Object.entries(shapes).map(([name, shape]) => (
          <State key={name} title={name}>
            {shape}
          </State>
        ))}
      </Specimen>
    </Specimens>
  );
}

/**
 * The picture in the skeleton is an empty View, so it takes its size from icon alone; without
 * width and height it would collapse to nothing. The gap applies between children and not around
 * them: four ranked rows get three gaps of 16, 48 in all.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  icon: { width: 44, height: 44, borderRadius: 10 },
  ranking: { gap: 16 },
});
