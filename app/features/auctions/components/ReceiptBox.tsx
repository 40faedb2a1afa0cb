import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Field } from '@/components/fields/Field';
import { StoredUpload } from '@/components/fields/StoredUpload';
import { UploadBox } from '@/components/fields/UploadBox';
import { useFilePicker } from '@/components/fields/use-file-picker';
import { now } from '@/core/clock';
import { setToaster } from '@/core/overlay-actions';
import { EnvConfig } from '@/core/settings';
import { useTexts } from '@/i18n';
import type { PickedFile } from '@/platform/files/types';

import { deletePayReceipt, uploadPayReceipt } from '../actions';

interface Props {
  auctionId: string;
  /** The id of the receipt that the backend holds. */
  receipt?: string | null;
  onChange: (receipt?: string) => void;
}

/** Receipts must be smaller than this, in bytes. Photos from the camera are always accepted. */
const TOO_LARGE = 300_000;

const addressOf = (receipt: string, opened: number) =>
  `${EnvConfig.BASE_URL}/myauction/pay-receipt/${encodeURIComponent(receipt)}/image?tempDate=${opened}`;

export function ReceiptBox({ auctionId, receipt, onChange }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const pickFile = useFilePicker();
  /** A new file is shown from the phone: its address at the backend may be that of the previous one. */
  const [given, setGiven] = useState<PickedFile & { id: string }>();
  // The cache of an earlier visit may also hold a previous file.
  const [opened] = useState(() => now().valueOf());

  const upload = async () => {
    const file = await pickFile({ crop: true, quality: 0.5 });
    if (!file) return;
    if (file.source !== 'camera' && file.size >= TOO_LARGE) {
      const title = t(`auction.${file.source === 'files' ? 'file' : 'image'}_too_large`);
      dispatch(setToaster({ title, type: 'FAIL' }));
      return;
    }
    const callback = (id: string) => {
      setGiven({ ...file, id });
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
      ) : given?.id !== receipt ? (
        <StoredUpload {...box} address={addressOf(receipt, opened)} />
      ) : given.mime === 'application/pdf' ? (
        <UploadBox {...box} fileName={given.name} pdf={given.path} />
      ) : (
        <UploadBox {...box} picture={given.path} />
      )}
    </Field>
  );
}
