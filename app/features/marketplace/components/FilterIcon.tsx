/*
 * Draws a square icon button for the filter, with a dot in its corner while a filter is on; the
 * parent holds that state and decides what a tap does.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Dot } from '@/components/text/CountBadge';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  /**
   * Called without arguments, so a handler with optional parameters does not receive the press
   * event by accident.
   */
  onPress: () => void;
  /** A filter is on. Shown by a dot, and read aloud. */
  isActive: boolean;
}

/** The button beside the search that opens the filter. */
export function FilterIcon({ onPress, isActive }: Props) {
  const t = useTexts();
  // When no filter is on, the second entry of the label is false and is dropped before joining, so
  // no comma is left behind.
  return (
    <Tappable
      aria-label={[t('general.filter'), isActive && t('general.active')].filter(Boolean).join(', ')}
      onPress={() => onPress()}
      style={styles.button}
    >
      <Image source={Images.icons.news_articles.filter} style={styles.icon} />
      {isActive && (
        <View style={styles.dot}>
          <Dot />
        </View>
      )}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  icon: { width: 22, height: 22, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  dot: { position: 'absolute', top: 9, right: 9 },
});
