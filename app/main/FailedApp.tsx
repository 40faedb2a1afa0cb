import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';

import { Failed } from '@/components/loading/Failed';
import { hideBottomSheet, hideCustomAlert } from '@/core/overlay-actions';
import type { RootState } from '@/core/store/state';
import { Colors } from '@/core/theme';

/** Stands in for everything when what lies above the screens has failed. It would fail again, so that a new attempt begins without it. */
export function FailedApp({ onReload }: { onReload: () => void }) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const startAnew = () => {
    Object.keys(getState().appReducer.bottomSheets).forEach((id) => dispatch(hideBottomSheet(id)));
    dispatch(hideCustomAlert());
    onReload();
  };
  return (
    <View style={styles.page}>
      <Failed onReload={startAnew} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.SCREEN_BACKGROUND_COLOR },
});
