import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Colors, Images } from '@/core/theme';
import { useTexts, type TextKey } from '@/i18n';

import { Button } from '../buttons/Button';

const sources: { label: TextKey; picture: ImageSourcePropType }[] = [
  { label: 'general.take_photo', picture: Images.icons.register.ic_camera },
  { label: 'general.select_from_gallery', picture: Images.icons.general.ic_image },
  { label: 'general.select_from_files', picture: Images.icons.general.ic_folder },
];

/** 0: camera, 1: gallery, 2: files. */
export type Source = 0 | 1 | 2;

interface Props {
  offered: Source[];
  onChoose: (source: Source) => void;
}

export function SourceChoices({ offered, onChoose }: Props) {
  const t = useTexts();
  return (
    <View style={styles.list}>
      {offered.map((source) => (
        <Button
          key={source}
          invertOrder
          buttonImage={sources[source].picture}
          style={styles.source}
          onPress={() => onChoose(source)}
        >
          {t(sources[source].label)}
        </Button>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, paddingBottom: 12 },
  source: { borderColor: Colors.CARD_BORDER_COLOR },
});
