/*
 * Draws a button with a picture for each offered source, in the order given, and reports the
 * source of the one tapped. Closing the sheet is left to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Images } from '@/core/theme';
import { useTexts, type TextKey } from '@/i18n';

import { Button } from '../buttons/Button';

/** 0: camera, 1: gallery, 2: files. */
export type Source = 0 | 1 | 2;

/**
 * Indexed by `Source`, so the order has to follow its numbers: source 2 takes the folder.
 */
const pictures = [
  Images.icons.register.ic_camera,
  Images.icons.general.ic_image,
  Images.icons.general.ic_folder,
];

interface Props {
  offered: { source: Source; label: TextKey }[];
  /**
   * May be async, as in the photo sheet: the result is ignored.
   */
  onChoose: (source: Source) => unknown;
}

export function SourceChoices({ offered, onChoose }: Props) {
  const t = useTexts();
  return (
    <View style={styles.list}>
      {offered.map(({ source, label }) => (
        <Button
          key={source}
          invertOrder
          buttonImage={pictures[source]}
          style={styles.source}
          onPress={() => onChoose(source)}
        >
          {t(label)}
        </Button>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, paddingBottom: 12 },
  source: { borderColor: Colors.CARD_BORDER_COLOR },
});
