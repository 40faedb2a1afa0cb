import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';

import { Failed } from '@/components/loading/Failed';
import { hideBottomSheet, hideCustomAlert } from '@/core/overlay-actions';
import type { RootState } from '@/core/store/state';
import { Colors } from '@/core/theme';

/** Shown when an alert or a sheet has crashed. A retry closes these first, since they would crash again. */
export function FailedApp({ onReload }: { onReload: () => void }) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const restart = () => {
    Object.keys(getState().appReducer.bottomSheets).forEach((id) => dispatch(hideBottomSheet(id)));
    dispatch(hideCustomAlert());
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
