import { StyleSheet, type ScrollViewProps } from 'react-native';

import { Scroll } from './Scroll';

/** What stands on a `Screen`, one card below the other, with the margin of a page. */
export const ScrollPage = (props: Omit<ScrollViewProps, 'contentContainerStyle'>) => (
  <Scroll {...props} contentContainerStyle={styles.page} />
);

const styles = StyleSheet.create({ page: { gap: 12, padding: 20 } });
