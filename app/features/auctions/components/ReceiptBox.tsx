import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Field } from '@/components/fields/Field';
import { UploadBox, type UploadBoxProps } from '@/components/fields/UploadBox';
import { useFilePicker } from '@/components/fields/use-file-picker';
import { token } from '@/core/app-selectors';
import { now } from '@/core/clock';
import { EnvConfig } from '@/core/settings';
import { useSelector } from '@/core/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { useRemotePicture } from '@/platform/remote-picture';

import { deletePayReceipt, uploadPayReceipt } from '../actions';

interface Props {
  auctionId: string;
  /** The id of the receipt that the backend holds. */
  receipt?: string | null;
  onChange: (receipt?: string) => void;
}

/** The most bytes of a picture. What the camera takes is never refused. */
const LARGEST = 299_999;

export function ReceiptBox({ auctionId, receipt, onChange }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const pickFile = useFilePicker();
  const [document, setDocument] = useState<{ id: string; name: string }>();

  const upload = async () => {
    const file = await pickFile({
      crop: true,
      quality: 0.5,
      maxSize: (source) => (source === 'camera' ? Infinity : LARGEST),
    });
    if (!file) return;
    const callback = (id: string) => {
      setDocument(file.mime === 'application/pdf' ? { id, name: file.name } : undefined);
      onChange(id);
    };
    dispatch(uploadPayReceipt({ id: auctionId, file, callback }));
  };
  const remove = () =>
    dispatch(deletePayReceipt({ id: auctionId, callback: () => onChange(undefined) }));

  const box = { text: t('auction.file_types'), onPress: upload, onRemove: remove };
  return (
    <Field label={t('general.upload')} required>
      {!receipt ? (
        <UploadBox {...box} />
      ) : document?.id === receipt ? (
        <UploadBox {...box} fileName={document.name} />
      ) : (
        <ReceiptPicture {...box} id={receipt} />
      )}
    </Field>
  );
}

function ReceiptPicture({ id, ...box }: Omit<UploadBoxProps, 'picture'> & { id: string }) {
  // A new receipt may have the address of the one before.
  const [opened] = useState(() => now().valueOf());
  const picture = useRemotePicture(
    `${EnvConfig.BASE_URL}/myauction/pay-receipt/${encodeURIComponent(id)}/image?tempDate=${opened}`,
    useSelector(token) ?? '',
  );
  return <UploadBox {...box} picture={picture ?? Images.place_holders.general.image} />;
}
