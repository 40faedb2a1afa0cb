import { StyleSheet, View } from 'react-native';

import { Failed } from '@/components/loading/Failed';
import { Colors } from '@/core/theme';

/** Shown when an alert or a sheet has crashed. */
export const FailedApp = ({ onReload }: { onReload: () => void }) => (
  <View style={styles.page}>
    <Failed onReload={onReload} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.SCREEN_BACKGROUND_COLOR },
});
