import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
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
import type { MemberFilter, MemberListEntry, Reminded } from '../types';
import { useReminders } from '../use-reminders';
import { MemberToRemind } from './MemberToRemind';
import { SelectionBar } from './SelectionBar';

interface Props {
  params: MemberFilter;
  /** The screen that shows the list. */
  page?: string;
  ids: (typeof MEMBER_LISTS)['REMIND_MEMBERS_VIEW'];
}

/** Members who have not submitted anything today. The user selects the ones to remind. */
export function ReminderListCard({ params, page, ids }: Props) {
  const t = useTexts();
  const [searchText, setSearchText] = useState('');
  /** The `userID`s of the selected members. "everybody" includes pages that are not loaded yet. */
  const [ticked, setSelected] = useState<'everybody' | string[]>([]);
  const filter = searchText.trim();
  const members = useList(requestToGetReminderListMembers, { params, filter });
  const { rows, onReload } = members;
  const { remind, writeTo } = useReminders();
  // Who has submitted meanwhile has left the list. The backend would refuse the reminders for all others, too.
  const selected = useMemo(
    () =>
      ticked === 'everybody'
        ? ticked
        : ticked.filter((id) => rows?.some(({ userID }) => userID === id)),
    [ticked, rows],
  );
  const reminded: Reminded =
    selected === 'everybody' ? { everybodyIn: { params, filter } } : { users: selected };
  const latest = useRef(reminded);
  useLayoutEffect(() => {
    latest.current = reminded;
  });

  const search = (text: string) => {
    setSearchText(text);
    setSelected([]);
  };
  const clear = useCallback(() => {
    setSelected([]);
    setSearchText('');
  }, []);
  const startOver = useCallback(() => {
    clear();
    // Clearing a search loads another list. Without a search, the same list has to reload.
    if (!filter) onReload();
  }, [clear, filter, onReload]);
  useNewDay(clear);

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
        onMail={({ userID }) => remind(() => ({ users: [userID] }), startOver)}
        onWhatsApp={writeTo}
        testID={`${ids.LIST_ITEM_DETAILS_CARD}${rows?.indexOf(member)}`}
      />
    ),
    [rows, page, ids, selected, toggle, remind, startOver, writeTo],
  );
  // The bar is also shown while the list loads, so that the list does not move.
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
          // At once: during the pause, "Send Reminder" would remind those who are still in the list.
          onTyping={() => setSelected([])}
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
      <List {...members} renderRow={renderMember} emptyText={t('member_list.none')} />
      <BottomBar>
        <Button
          filled
          disabled={!rows?.length || !isAnybodySelected}
          testID={`${ids.REMINDER_LIST_CARD}.BTN_SEND_REMINDER`}
          onPress={() => remind(() => latest.current, startOver)}
        >
          {t('health_dashboard.not_submitted_members.send_reminder')}
        </Button>
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1 } });
