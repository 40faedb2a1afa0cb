/*
 * Shows members below a search box, without selection or buttons. The trimmed text goes with
 * `params` into `useList`, whose result supplies the rows and the other props of `List`. The line
 * below each name is chosen from the same `params`, so it fits what the list is filtered by.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { Card } from '@/components/layout/Card';
import { AboveList } from '@/components/lists/AboveList';
import { List } from '@/components/lists/List';
import { PersonRow } from '@/components/lists/PersonRow';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { requestToGetSearchListMembers } from '../actions';
import { detailOf, nameOf } from '../member-details';
import type { MEMBER_LISTS } from '../test-ids';
import type { MemberFilter, MemberListEntry } from '../types';

interface Props {
  params: MemberFilter;
  ids: (typeof MEMBER_LISTS)['SEARCH_MEMBERS_VIEW'];
}

/** A list of members with a search box. */
export function SearchListCard({ params, ids }: Props) {
  const t = useTexts();
  const [searchText, setSearchText] = useState('');
  // Blank text gives the empty filter, and " ay " asks for the same list as "ay".
  const filter = searchText.trim();
  const members = useList(requestToGetSearchListMembers, { params, filter });
  const { rows } = members;

  // The test ID ends with the member's position, so this has to be rebuilt with `rows`: in an
  // outdated array, `indexOf` would give -1 for a new member object.
  const renderMember = useCallback(
    (member: MemberListEntry) => (
      <Card testID={`${ids.LIST_ITEM_DETAILS_CARD}${rows?.indexOf(member)}`}>
        <PersonRow photo="none" name={nameOf(member)} lines={[detailOf(member, params, t)]} />
      </Card>
    ),
    [rows, params, ids, t],
  );
  return (
    <View style={styles.card} testID={ids.SEARCH_LIST_CARD}>
      <AboveList>
        <SearchTextInput
          value={searchText}
          onChangeText={setSearchText}
          placeholderText={t('graphic_dashboard.search')}
          testID={`${ids.SEARCH_LIST_CARD}.INPUT_SEARCH`}
        />
      </AboveList>
      <List {...members} renderRow={renderMember} emptyText={t('member_list.none')} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1 } });
