import { token } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { useRemoteFile } from '@/platform/remote-picture';

import { UploadBox, type UploadBoxProps } from './UploadBox';

interface Props extends Omit<UploadBoxProps, 'picture' | 'fileName' | 'pdf'> {
  /** Where the backend has the file, for signed-in users only. */
  address: string;
}

/** An `UploadBox` with what the backend has already: a photo or a PDF. */
export function StoredUpload({ address, ...box }: Props) {
  const t = useTexts();
  const file = useRemoteFile(address, useSelector(token) ?? '');
  // The backend does not return its name.
  if (file?.isPdf)
    return <UploadBox {...box} fileName={`${t('general.document')}.pdf`} pdf={file.uri} />;
  return <UploadBox {...box} picture={file ?? Images.place_holders.general.image} />;
}
