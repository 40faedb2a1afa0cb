import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Loader } from '../loading/Loader';
import { Caption } from '../text/Typography';
import { useRoomBelow } from './lower-edge';

interface Props {
  /** The `WebView`. */
  children: ReactNode;
  /** Covers the page until it can be shown. */
  isLoading?: boolean;
}

/** Holds a web page above the phone's lower bar: what stands at its lower end could not be reached beneath. */
export function WebFrame({ children, isLoading }: Props) {
  const t = useTexts();
  const room = useRoomBelow();
  return (
    <View style={[styles.frame, { paddingBottom: room }]}>
      {children}
      {isLoading && (
        <View style={styles.cover}>
          <Loader />
          <Caption align="center" color={Colors.PRIMARY_COLOR}>
            {t('general.please_wait')}
          </Caption>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: Colors.BACKGROUND_WHITE_COLOR },
  cover: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});
