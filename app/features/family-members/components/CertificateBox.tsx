/*
 * Lets the user pick, see and remove the picture of one vaccination certificate. A newly picked
 * photo takes precedence over a stored one; with neither, an empty box is shown. The parent owns
 * the value and hears of each change through `onChange`.
 */
import { StoredUpload } from '@/components/fields/StoredUpload';
import { UploadBox } from '@/components/fields/UploadBox';
import { pickFrom } from '@/components/fields/use-file-picker';
import { EnvConfig } from '@/core/settings';
import { useTexts } from '@/i18n';
import type { PickedFile } from '@/platform/files/types';

import { useNotices } from '../use-notices';

/** Pictures must be smaller than this, in bytes. */
const TOO_LARGE = 3_000_000;

interface Props {
  photo?: PickedFile;
  /** The id of the stored picture. */
  certificate?: string;
  onChange: (photo?: PickedFile) => void;
  /** Counts the vaccinations from 1. */
  number: number;
}

export function CertificateBox({ photo, certificate, onChange, number }: Props) {
  const t = useTexts();
  const { tellProblem } = useNotices();
  // Passes undefined as the photo. A stored picture disappears only when the parent stops passing
  // `certificate` too.
  const remove = () => onChange();
  const removeID = `FAMILY_MEMBER.ADD_EDIT_FAMILY_MEMBER.ADD_VACCINE_INFO.REMOVE_CERTIFICATE_${number}`;

  const pick = async () => {
    const picked = await pickFrom('gallery');
    // Nothing was picked, so the present picture stays.
    if (!picked) return;
    // The limit itself is refused: 2,999,999 bytes pass, 3,000,000 do not.
    if (picked.size < TOO_LARGE) onChange(picked);
    else tellProblem(t('general.max_file_size_error', { size: '3MB' }));
  };

  const text = [
    `${t('FamilyCovidInformation.file_type')} : JPG, PNG`,
    `${t('FamilyCovidInformation.max_size')} : 3MB`,
  ].join('\n');
  const common = { text, onPress: pick, removeText: t('FamilyCovidInformation.remove_image') };
  if (photo)
    return <UploadBox {...common} picture={photo.path} onRemove={remove} testID={removeID} />;
  if (certificate) {
    // Encoding keeps the id a single part of the address: "a/b" becomes "a%2Fb".
    const address = `${EnvConfig.BASE_URL}/family/myFamily/certificate/${encodeURIComponent(certificate)}`;
    return <StoredUpload {...common} address={address} onRemove={remove} testID={removeID} />;
  }
  return (
    <UploadBox
      {...common}
      testID={`FAMILY_MEMBER.ADD_EDIT_FAMILY_MEMBER.ADD_VACCINE_INFO.UPLOAD_CERTIFICATE_${number}`}
    />
  );
}
