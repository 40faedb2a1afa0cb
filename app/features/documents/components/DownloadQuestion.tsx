/*
 * Fills the body of the download alert with a bold question above the name and type of what will
 * be saved. `LibraryScreen` takes both values from `downloadOf`, so a zip is described as "Zip
 * Archive (*.zip)".
 */
import { Facts } from '@/components/text/Facts';
import { Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  name: string;
  type?: string;
}

/** Asks whether to save the selected entries, and shows the file name. */
export function DownloadQuestion({ name, type }: Props) {
  const t = useTexts();
  return (
    <>
      <Title weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
        {t('documents.download.confirm')}
      </Title>
      <Facts
        lines={[
          [{ label: `${t('documents.file.name')}:`, value: name }],
          [{ label: `${t('documents.file.type')}:`, value: type }],
        ]}
      />
    </>
  );
}
