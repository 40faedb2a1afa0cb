/*
 * Shows the photos of a product as tiles, with one more tile for adding while there is room. The
 * parent owns the array. Picking and removing both hand it a function that works on the current
 * photos, so a change made while the gallery was open is not overwritten.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { UploadBox } from '@/components/fields/UploadBox';
import { mayOpenGallery } from '@/components/fields/use-file-picker';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { files } from '@/platform/files';

import type { ProductDraft } from '../types';

type Photos = ProductDraft['photos'];

interface Props {
  photos: Photos;
  onChange: (change: (photos: Photos) => Photos) => void;
}

/**
 * This includes the cover, so there are at most three others.
 */
const MOST = 4;
/** In bytes. A photo must be smaller than this. */
const TOO_LARGE = 3_000_000;

/** The first is the cover. */
export function ProductPhotos({ photos, onChange }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  // Positions count from 0 and the numbers shown from 1: position 1 is photo 2.
  const nameOf = (at: number) =>
    at === 0
      ? t('marketplace.add_edit_product.cover_photo')
      : t('marketplace.add_edit_product.photo', { number: at + 1 });

  const pick = async () => {
    if (!(await mayOpenGallery())) return;
    // The first pick takes a single picture, so the user decides which one is the cover. After
    // that the rest is offered: with one photo, 4 - 1 = 3.
    const most = photos.length === 0 ? 1 : MOST - photos.length;
    // Most photos from a phone's camera are too large as they are.
    const { value: picked = [] } = await files.pictures(most, { maxWidth: 1200, quality: 0.8 });
    // Exactly 3,000,000 bytes is already too large. Pictures that fit are still added when others
    // of the same pick are refused; the alert appears once, however many were refused.
    const fitting = picked.filter(({ size }) => size < TOO_LARGE);
    if (fitting.length < picked.length)
      dispatch(
        showCustomAlert({
          type: 'MARKETPLACE_POPUP',
          icon: Images.icons.status.ic_warning,
          body: t('general.max_file_size_error', { size: '3MB' }),
        }),
      );
    // `most` was worked out before the gallery opened. The cut applies the limit again to the
    // photos as they are now.
    onChange((before) => [...before, ...fitting].slice(0, MOST));
  };
  // Goes by position. Removing position 0 makes the next photo the cover.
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
