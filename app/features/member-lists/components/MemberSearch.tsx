/*
 * Puts padding around the search input and passes its props through unchanged, so the text and its
 * handlers stay with the caller.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchTextInput } from '@/components/fields/SearchTextInput';

/** The search field, which stays above the list. */
export const MemberSearch = (props: ComponentProps<typeof SearchTextInput>) => (
  <View style={styles.box}>
    <SearchTextInput {...props} />
  </View>
);

const styles = StyleSheet.create({ box: { paddingTop: 20, paddingHorizontal: 20 } });
