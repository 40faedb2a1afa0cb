/*
 * Lets the user pick a photo for a post, checks it and uploads it right away. The parent owns the
 * photo: it first receives the file alone and later the file with its image id, and between the
 * two a loader covers the picture. Uploads can overlap, so a result counts only while its file is
 * still the chosen one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Field } from '@/components/fields/Field';
import { UploadBox } from '@/components/fields/UploadBox';
import { usePhotoPicker } from '@/components/fields/use-photo-picker';
import { Loader } from '@/components/loading/Loader';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { uploadImage } from '../actions';
import { isGoodPhoto } from '../post-photo';
import type { PostPhoto } from '../types';

interface Props {
  photo?: PostPhoto;
  /**
   * Takes a function from the current photo to the next, as a React state setter does, because an
   * upload's result must be judged against the photo of that later moment. Returning undefined
   * clears the photo.
   */
  onChange: (change: (photo?: PostPhoto) => PostPhoto | undefined) => void;
}

/** Uploads the photo as soon as it has been chosen. */
export function PostPhotoField({ photo, onChange }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const pickPhoto = usePhotoPicker();
  // Set by an unsuitable file and reset by the next good one. An earlier photo stays, as a refused
  // file never reaches `onChange`.
  const [isRefused, setIsRefused] = useState(false);

  // If B is picked while A is uploading, A's result finds B and changes nothing; B's id then
  // completes B. A result without an id clears the photo. Closing the picker without a file
  // changes neither photo nor error.
  const choose = async () => {
    const file = await pickPhoto();
    if (!file) return;
    const isGood = isGoodPhoto(file);
    setIsRefused(!isGood);
    if (!isGood) return;
    onChange(() => ({ file }));
    // The user may have chosen another photo meanwhile.
    const callback = (imageId?: string) =>
      onChange((now) => (now?.file !== file ? now : imageId ? { file, imageId } : undefined));
    dispatch(uploadImage({ file, callback }));
  };
  const texts = ['upload_type', 'upload_size_1', 'upload_size_2'] as const;
  return (
    <Field
      label={t('challenge.upload_image')}
      required
      error={isRefused && t('challenge.upload_image_err')}
    >
      <View>
        <UploadBox
          text={texts.map((text) => t(`challenge.${text}`)).join('\n')}
          picture={photo?.file.path}
          onPress={choose}
          onRemove={() => onChange(() => undefined)}
          removeText={t('challenge.remove_post')}
        />
        {photo && !photo.imageId && (
          <View pointerEvents="none" style={styles.loader}>
            <View style={styles.ground}>
              <Loader />
            </View>
          </View>
        )}
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  // The loader covers the photo. Below it, it would move the fields while the user types.
  loader: {
    position: 'absolute',
    width: '100%',
    aspectRatio: 1.6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ground: { borderRadius: 16, backgroundColor: Colors.BACKGROUND_WHITE_COLOR },
});
