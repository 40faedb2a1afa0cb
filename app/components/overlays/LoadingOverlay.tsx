import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Loader } from '../loading/Loader';
import { Appearing } from '../motion/Appearing';
import { Text } from '../text/Typography';
import { Overlay } from './Overlay';

/** A shorter overlay would only flicker. */
const SHORTEST = 500;

/** Shown while a worker with `busy: true` runs. */
export function LoadingOverlay() {
  const t = useTexts();
  const isLoading = useSelector((state) => state.appReducer.isLoading);
  const [isShown, setIsShown] = useState(isLoading);
  const raised = useRef(0);
  // Opened a second time, the overlay would cover an alert that has appeared since.
  if (isLoading && !isShown) setIsShown(true);
  useEffect(() => {
    if (isShown) raised.current = performance.now();
  }, [isShown]);
  useEffect(() => {
    if (isLoading) return;
    const rest = raised.current + SHORTEST - performance.now();
    const timer = setTimeout(() => setIsShown(false), rest);
    return () => clearTimeout(timer);
  }, [isLoading]);
  if (!isShown) return null;
  // No `blur` here: browsers would compute it again for every frame of the turning ring.
  return (
    <Overlay isOver={!isLoading}>
      <Appearing>
        <View style={styles.middle}>
          <View style={styles.box}>
            <Loader />
            <Text align="center" color={Colors.TEXT_WHITE_COLOR}>
              {t('general.please_wait')}
            </Text>
          </View>
        </View>
      </Appearing>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // White words cannot be read on the shade alone.
  box: {
    paddingVertical: 27,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: Colors.PRIMARY_COLOR,
  },
});
