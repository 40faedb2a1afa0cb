/*
 * Loads suggestions for the text typed so far and offers the first few as rows to press. It keeps
 * its own copy of the last loaded rows, which bridges the time until the next query has an answer.
 * A failure takes the place of the list and offers to reload.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Divider } from '@/components/layout/Divider';
import { Scroll } from '@/components/layout/Scroll';
import { Failed } from '@/components/loading/Failed';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { Caption } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';

import { requestSearchSuggestions } from '../actions';
import type { SearchQuery } from '../types';

/**
 * Applied while rendering, so a sixth suggestion is loaded but not shown.
 */
const MOST = 5;

interface Props {
  query: SearchQuery;
  onPick: (suggestion: string) => void;
}

export function SearchSuggestions({ query, onPick }: Props) {
  const { rows, progress, onReload } = useList(requestSearchSuggestions, query);
  // The last suggestions stay until the next ones have loaded, so that nothing flickers while the user types.
  const [shown, setShown] = useState(rows);
  // Setting state while rendering is fine here because the comparison ends it: the next pass finds
  // both equal. That needs useList to return the same array until new rows load. An empty answer
  // is an array too, so it clears the old suggestions.
  if (rows && rows !== shown) setShown(rows);

  // Comes after the hooks, which must run in the same order on every render.
  if (progress === 'failed')
    return (
      <View style={styles.list}>
        <Failed small onReload={onReload} />
      </View>
    );
  return (
    <Scroll contentContainerStyle={styles.list}>
      {!shown && <RowsPlaceholder lined plain count={3} />}
      {shown?.slice(0, MOST).map((suggestion, at) => (
        <View key={at}>
          {at > 0 && <Divider />}
          <SearchSuggestionRow suggestion={suggestion} onPress={() => onPick(suggestion)} />
        </View>
      ))}
    </Scroll>
  );
}

const SearchSuggestionRow = (props: { suggestion: string; onPress: () => void }) => (
  <Tappable testID="SEARCH_SUGGESTION_SELECT_BUTTON" onPress={props.onPress} style={styles.row}>
    <Caption numberOfLines={2}>{props.suggestion}</Caption>
  </Tappable>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingVertical: 8 },
  row: { minHeight: 52, justifyContent: 'center', paddingVertical: 8 },
});
