import { StyleSheet, View } from 'react-native';

import { UploadBox } from '@/components/fields/UploadBox';
import { useFilesPicker } from '@/components/fields/use-file-picker';
import { useTexts } from '@/i18n';

import type { ProductDraft } from '../types';

type Photos = ProductDraft['photos'];

interface Props {
  photos: Photos;
  onChange: (change: (photos: Photos) => Photos) => void;
}

const MOST = 4;
/** The most bytes that a photo may have. */
const LARGEST = 2_999_999;

/** The first is the cover. */
export function ProductPhotos({ photos, onChange }: Props) {
  const t = useTexts();
  const pickFiles = useFilesPicker();
  const nameOf = (at: number) =>
    at === 0
      ? t('marketplace.add_edit_product.cover_photo')
      : t('marketplace.add_edit_product.photo', { number: at + 1 });

  const pick = async () => {
    const picked = await pickFiles({
      most: photos.length === 0 ? 1 : MOST - photos.length,
      withoutFiles: true,
      // Photos as the phone takes them are nearly all too large.
      maxWidth: 1200,
      quality: 0.8,
      maxSize: LARGEST,
      tooLargeText: t('general.max_file_size_error', { size: '3MB' }),
    });
    onChange((before) => [...before, ...picked].slice(0, MOST));
  };
  const remove = (at: number) =>
    onChange((before) => before.filter((_, position) => position !== at));

  return (
    <View style={styles.tiles}>
      {photos.map((photo, at) => (
        <View key={photo.path} style={styles.tile}>
          <UploadBox
            shape={1}
            text=""
            label={nameOf(at)}
            band={at === 0 ? t('marketplace.add_edit_product.cover') : undefined}
            picture={photo.path}
            onPress={pick}
            onRemove={() => remove(at)}
          />
        </View>
      ))}
      {photos.length < MOST && (
        <View style={styles.tile}>
          <UploadBox
            shape={1}
            text={`${nameOf(photos.length)}\n.jpg .jpeg .png Minimum\n300 x 300 px`}
            onPress={pick}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  tile: { width: '48.2%' },
});
