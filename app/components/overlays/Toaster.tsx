/*
 * Draws the toast that the store holds, has it announced, and clears it from the store when its
 * time is up. The store decides whether a toast shows, while a local copy keeps the words on
 * screen during the fade.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { setToaster, type Toast } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Metrics } from '@/core/theme';

import { Appearing } from '../motion/Appearing';
import { ToastBox } from './ToastBox';

const DURATION = 3000;

/** Shows what `setToaster` has put into the store, for three seconds. */
export function Toaster() {
  const dispatch = useDispatch();
  const toast = useSelector((state) => state.appReducer.toast);
  // A toast is still drawn while it fades, when the store has already forgotten it.
  const [drawn, setDrawn] = useState<{ toast: Toast; number: number }>();
  // Compared by identity, so this render-time update happens once per toast object and cannot
  // loop. A second toast raises `number` from 1 to 2, and the new key mounts it afresh even if its
  // words are the same.
  if (toast.show && toast !== drawn?.toast) setDrawn({ toast, number: (drawn?.number ?? 0) + 1 });
  useEffect(() => {
    if (!toast.show) return;
    // In browsers, `role` does this.
    if (toast.title) AccessibilityInfo.announceForAccessibility(toast.title);
    const gone = { show: false, title: undefined, icon: undefined };
    const timer = setTimeout(() => dispatch(setToaster(gone)), DURATION);
    // A toast that replaces another gets its full time: raised after 2000 ms, it stays until 5000.
    return () => clearTimeout(timer);
  }, [toast, dispatch]);
  return (
    <View role="status" pointerEvents="none" style={styles.place}>
      {drawn && (
        <Appearing
          key={drawn.number}
          style={null}
          isLeaving={!toast.show}
          onGone={() => setDrawn(undefined)}
        >
          <ToastBox {...drawn.toast} />
        </Appearing>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 60,
    alignSelf: 'center',
    width: '90%',
    maxWidth: Metrics.columnWidth * 0.9,
  },
});
