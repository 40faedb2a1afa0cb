import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { BottomBar } from '@/components/layout/BottomBar';
import { AboveList } from '@/components/lists/AboveList';
import { List } from '@/components/lists/List';
import { useList } from '@/core/loading/loaded';
import { useNewDay } from '@/core/loading/use-new-day';
import { useTexts } from '@/i18n';

import { requestToGetReminderListMembers } from '../actions';
import type { MEMBER_LISTS } from '../test-ids';
import type { MemberFilter, MemberListEntry } from '../types';
import { useReminders } from '../use-reminders';
import { MemberToRemind } from './MemberToRemind';
import { SelectionBar } from './SelectionBar';

interface Props {
  params: MemberFilter;
  /** The screen that asks. */
  page?: string;
  ids: (typeof MEMBER_LISTS)['REMIND_MEMBERS_VIEW'];
}

/** Members who have told nothing today: whoever is ticked is reminded. */
export function ReminderListCard({ params, page, ids }: Props) {
  const t = useTexts();
  const [searchText, setSearchText] = useState('');
  /** The `userID`s, in the order of ticking. "everybody" counts those on later pages, too. */
  const [selected, setSelected] = useState<'everybody' | string[]>([]);
  const filter = searchText.trim();
  const members = useList(requestToGetReminderListMembers, { params, filter });
  const { rows, onReload } = members;
  const { remind, writeTo } = useReminders();

  const search = (text: string) => {
    setSearchText(text);
    setSelected([]);
  };
  const clear = useCallback(() => {
    setSelected([]);
    setSearchText('');
  }, []);
  const beginAnew = useCallback(() => {
    clear();
    // When nothing was searched for, the list stays the same, and does not load by itself.
    if (!filter) onReload();
  }, [clear, filter, onReload]);
  useNewDay(clear);
  // Whoever has left the list would stay ticked, and be refused with all others.
  const reload = () => {
    setSelected([]);
    onReload();
  };

  const toggle = useCallback(
    ({ userID }: MemberListEntry) =>
      setSelected((before) => {
        const users = before === 'everybody' ? (rows ?? []).map((member) => member.userID) : before;
        const others = users.filter((each) => each !== userID);
        return others.length < users.length ? others : [...users, userID];
      }),
    [rows],
  );

  const renderMember = useCallback(
    (member: MemberListEntry) => (
      <MemberToRemind
        member={member}
        showsDivision={page !== undefined}
        isSelected={selected === 'everybody' || selected.includes(member.userID)}
        onSelectionChange={toggle}
        onMail={({ userID }) => remind({ users: [userID] }, beginAnew)}
        onWhatsApp={writeTo}
        testID={`${ids.LIST_ITEM_DETAILS_CARD}${rows?.indexOf(member)}`}
      />
    ),
    [rows, page, ids, selected, toggle, remind, beginAnew, writeTo],
  );
  // The bar stands there while the list loads, too, so that the list need not move.
  const canHoldMembers = rows ? rows.length > 0 : members.progress !== 'failed';
  const isEachTicked =
    !!rows?.length && rows.every(({ userID }) => selected.includes(userID)) && !members.onMore;
  const isEverybodySelected = selected === 'everybody' || isEachTicked;
  const isAnybodySelected = isEverybodySelected || selected.length > 0;
  return (
    <View style={styles.card} testID={ids.REMINDER_LIST_CARD}>
      <AboveList>
        <SearchTextInput
          value={searchText}
          onChangeText={search}
          placeholderText={t('general.search_member')}
          testID={`${ids.REMINDER_LIST_CARD}.INPUT_SEARCH`}
        />
        {canHoldMembers && (
          <SelectionBar
            isEverybodySelected={isEverybodySelected}
            isAnybodySelected={isAnybodySelected}
            onPressAllSelection={(isSelected) => setSelected(isSelected ? 'everybody' : [])}
            testID={ids.REMINDER_LIST_CARD}
          />
        )}
      </AboveList>
      <List
        {...members}
        onReload={reload}
        renderRow={renderMember}
        emptyText={t('member_list.none')}
      />
      <BottomBar>
        <Button
          filled
          disabled={!rows?.length || !isAnybodySelected}
          testID={`${ids.REMINDER_LIST_CARD}.BTN_SEND_REMINDER`}
          onPress={() =>
            remind(
              isEverybodySelected ? { everybodyIn: { params, filter } } : { users: selected },
              beginAnew,
            )
          }
        >
          {t('health_dashboard.not_submitted_members.send_reminder')}
        </Button>
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1 } });
