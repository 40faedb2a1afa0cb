/*
 * Shows a searchable member list with an optional heading above it. The route supplies the title,
 * the heading and the filters.
 */
import { StyleSheet } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { SubHeading } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Colors } from '@/core/theme';

import { SearchListCard } from '../components/SearchListCard';
import { MEMBER_LISTS } from '../test-ids';

export default function SearchMembersContainer({ route }: ScreenProps<'SearchMembersList'>) {
  const { navigationTitle, pageTitle, paramsData } = route.params;
  useScreenTag('Members List Searchable View');
  // The double negation turns a missing or empty heading into false, which renders nothing. An
  // empty string would itself become a child outside a text component.
  return (
    <Screen title={navigationTitle}>
      {!!pageTitle && (
        <SubHeading weight="bold" align="center" role="heading" style={styles.title}>
          {pageTitle}
        </SubHeading>
      )}
      <SearchListCard params={paramsData} ids={MEMBER_LISTS.SEARCH_MEMBERS_VIEW} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 20, marginHorizontal: 20, color: Colors.PRIMARY_COLOR },
});
