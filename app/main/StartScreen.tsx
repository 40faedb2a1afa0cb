import { Image, StyleSheet, View } from 'react-native';

import { Loader } from '@/components/loading/Loader';
import { Images, scale } from '@/core/theme';

/** Stands until it is known what the last run has left. Phones cover it with their splash screen. */
export const StartScreen = () => (
  <View style={styles.start}>
    <Image source={Images.icons.kivo_super_app_logo} style={styles.logo} />
    <Loader />
  </View>
);

const styles = StyleSheet.create({
  start: { flex: 1, justifyContent: 'center' },
  logo: { width: scale(250), height: scale(100), alignSelf: 'center', resizeMode: 'contain' },
});
