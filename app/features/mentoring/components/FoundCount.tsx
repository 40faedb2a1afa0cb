import { StyleSheet } from 'react-native';

import { Subtitle } from '@/components/text/Typography';

/** How many results have been loaded so far, in the same words everywhere. */
export const FoundCount = ({ rows }: { rows: unknown[] }) => (
  <Subtitle role="heading" weight="bold" style={styles.count}>
    {`Found ${rows.length} result`}
  </Subtitle>
);

const styles = StyleSheet.create({ count: { marginHorizontal: 5 } });
