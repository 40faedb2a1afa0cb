/*
 * Lays a black dialog over the screen in which the pictures can be swiped, each shown whole. The
 * caller keeps it mounted while it is open: both the close button and a dismissal by the overlay
 * only call back, and the caller must then take it away.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { wordsOf } from '@/core/format';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Pressable } from '../buttons/Pressable';
import { useBeside } from '../layout/Column';
import { Carousel } from '../lists/Carousel';
import { Overlay } from '../overlays/Overlay';
import { Picture } from './Picture';
import type { PictureSource } from './picture-source';

interface Props {
  label?: string;
  pictures: PictureSource[];
  onClose: () => void;
}

/** The button above and the dots below, with as much on the other side. */
const ROOM_AROUND = 2 * 68;

/** Pictures over the whole screen, beginning with the first. */
export function PictureViewer({ label, pictures, onClose }: Props) {
  const t = useTexts();
  const { top } = useSafeAreaInsets();
  // Taken off both side margins below, so the black ground reaches past the column by this much on
  // each side.
  const beside = useBeside();
  const { width, height } = useWindowDimensions();
  // A picture's box is at most 4/3 of the window's width high, and leaves room for the button and
  // the dots. A window of 390 by 844 gives min(520, 708) = 520; turned on its side it gives
  // min(1125, 254) = 254. The close button stays below the safe area, and at least 12 from the
  // top.
  return (
    <Overlay onDismiss={onClose}>
      <View
        role="dialog"
        aria-modal
        aria-label={label}
        style={[styles.screen, { marginHorizontal: -beside }]}
      >
        <Carousel
          dots
          label={label}
          itemWidth={1}
          items={pictures}
          renderItem={(picture, at) => (
            <View style={{ height: Math.min((width * 4) / 3, height - ROOM_AROUND) }}>
              <Picture
                source={picture}
                placeholder={Images.place_holders.general.image}
                label={wordsOf(label, `${at + 1}/${pictures.length}`)}
              />
            </View>
          )}
        />
        <Pressable
          role="button"
          aria-label={t('general.close')}
          onPress={onClose}
          style={[styles.close, { top: Math.max(top, 12) }]}
        >
          <Image source={Images.icons.nav.ic_cross} style={styles.cross} />
        </Pressable>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Colors.BLACK_COLOR },
  close: {
    position: 'absolute',
    right: 12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 24, height: 24, tintColor: Colors.TEXT_WHITE_COLOR },
});
