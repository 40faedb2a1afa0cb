import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { setToaster, type Toast } from '@/core/app-actions';
import { useSelector } from '@/core/state';
import { Colors, Images } from '@/core/theme';

import { Appearing } from '../motion/Appearing';
import { Caption } from '../text/Typography';

const DURATION = 3000;

/** Shows what `setToaster` has put into the store, for three seconds. */
export function Toaster() {
  const dispatch = useDispatch();
  const toast = useSelector((state) => state.appReducer.toast);
  // Still drawn while it fades, when the store has already forgotten it.
  const [drawn, setDrawn] = useState<{ toast: Toast; number: number }>();
  if (toast.show && toast !== drawn?.toast) setDrawn({ toast, number: (drawn?.number ?? 0) + 1 });
  useEffect(() => {
    if (!toast.show) return;
    const gone = { show: false, title: undefined, icon: undefined };
    const timer = setTimeout(() => dispatch(setToaster(gone)), DURATION);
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

const looks = {
  SUCCESS: {
    // White words cannot be read on lime or orange: these stay as the edge.
    frame: { borderColor: Colors.KIVO_TOAST_GREEN, backgroundColor: Colors.TEXT_GREEN_COLOR },
    picture: Images.icons.general.ic_complete,
  },
  WARNING: {
    frame: { borderColor: Colors.KIVO_ORANGE_COLOR, backgroundColor: Colors.TEXT_AMBER_COLOR },
    picture: Images.icons.status.ic_warning_white,
  },
  FAIL: {
    frame: { borderColor: Colors.ERROR_RED_COLOR, backgroundColor: Colors.ERROR_RED_COLOR },
    picture: Images.icons.general.ic_close_circle,
  },
};
const plain = {
  frame: { borderColor: Colors.TEXT_ASH, backgroundColor: Colors.TEXT_ASH },
  picture: undefined,
};

function ToastBox({ type, title, icon }: Toast) {
  const { frame, picture } = type ? looks[type] : plain;
  return (
    <View style={[styles.toast, frame]}>
      {icon ?? (picture && <Image source={picture} style={styles.picture} />)}
      <Caption weight="bold" align="center" style={styles.text}>
        {title}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 60, left: '5%', right: '5%' },
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 10,
    borderWidth: 3,
  },
  picture: {
    width: 18,
    height: 18,
    resizeMode: 'contain',
    tintColor: Colors.TEXT_WHITE_COLOR,
  },
  text: { flexShrink: 1, color: Colors.TEXT_WHITE_COLOR },
});
