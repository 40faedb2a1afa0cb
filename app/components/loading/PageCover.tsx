/*
 * Lays a centred loader and a waiting text over the whole of its parent. Being positioned
 * absolutely, it shifts nothing beneath it; whoever renders it decides when it goes away.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Caption } from '../text/Typography';
import { Loader } from './Loader';

/** Lies over a web page until it can be shown. */
export function PageCover() {
  const t = useTexts();
  return (
    <View style={styles.cover}>
      <Loader />
      <Caption align="center" color={Colors.PRIMARY_COLOR}>
        {t('general.please_wait')}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});
