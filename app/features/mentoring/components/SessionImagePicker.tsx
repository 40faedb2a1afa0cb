/*
 * Lets the user choose, crop, upload and remove the cover of a session. A picked file passes the
 * type check, the size check and the crop, in that order, before it is sent. The id from the
 * upload goes to `onChange`, and the owner hands it back as `image`, from which the address of the
 * picture is made.
 */
import { useDispatch } from 'react-redux';

import { UploadBox } from '@/components/fields/UploadBox';
import { pickFrom } from '@/components/fields/use-file-picker';
import { failureAlert } from '@/core/backend/failure-alerts';
import { setToaster } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';
import { files } from '@/platform/files';

import { requestToDeleteSessionImage, requestToUploadSessionImage } from '../actions';
import { sessionImageAddress } from '../api';

interface Props {
  /** The id of the cover. */
  image?: string;
  onChange: (image?: string) => void;
  disabled: boolean;
}

/**
 * Compared with the type in lower case, so new entries must be in lower case too.
 */
const TYPES = ['image/jpeg', 'image/jpg', 'image/png'];
/** In bytes. A cover must be smaller than this. */
const TOO_LARGE = 10_000_000;
/**
 * Used for the crop and for the shape of the box, 320 / 200 = 1.6, so that both keep the same
 * ratio.
 */
const WIDTH = 320;
const HEIGHT = 200;

/** A cover is uploaded as soon as it is chosen, and deleted as soon as it is removed. */
export function SessionImagePicker({ image, onChange, disabled }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();

  const refuse = (reason: 'invalid_type' | 'too_large') => {
    const title = t(`coaching_and_mentoring.create_session.details.image.${reason}`);
    dispatch(setToaster({ title, type: 'FAIL' }));
  };
  const pick = async () => {
    const picked = await pickFrom('gallery');
    if (!picked) return;
    if (!TYPES.includes(picked.mime.toLowerCase())) return refuse('invalid_type');
    // Measures the file as picked, before the crop: 9,999,999 bytes pass and 10,000,000 are
    // refused.
    if (picked.size >= TOO_LARGE) return refuse('too_large');
    const { value: file, problem } = await files.crop(picked, WIDTH, HEIGHT);
    // Only this problem is reported. Any other crop that gives no file ends quietly on the next
    // line.
    if (problem === 'unavailable') dispatch(failureAlert('generic'));
    if (!file) return;
    const callback = (id: string) => onChange(id);
    dispatch(requestToUploadSessionImage({ file, callback }));
  };
  const remove = (id: string) =>
    dispatch(requestToDeleteSessionImage({ id, callback: () => onChange(undefined) }));

  return (
    <UploadBox
      text={t('coaching_and_mentoring.create_session.details.image.placeholder')}
      picture={image ? sessionImageAddress(image) : undefined}
      shape={WIDTH / HEIGHT}
      onPress={pick}
      onRemove={image ? () => remove(image) : undefined}
      disabled={disabled}
    />
  );
}
