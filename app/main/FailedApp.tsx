import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { Failed } from '@/components/loading/Failed';
import type { RootState } from '@/core/store/state';
import { Colors } from '@/core/theme';

import { closeLayers } from './close-layers';

/** Shown when an alert or a sheet has crashed. A retry closes these first, since they would crash again. */
export function FailedApp({ onReload }: { onReload: () => void }) {
  const store = useStore<RootState>();
  const restart = () => {
    closeLayers(store);
    onReload();
  };
  return (
    <View style={styles.page}>
      <Failed onReload={restart} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.SCREEN_BACKGROUND_COLOR },
});
