/*
 * Asks for the type and date of a swab test and for a photo of its result. Type, date and a newly
 * picked photo belong to the caller's draft and change through onEdit, whereas a photo that is
 * already stored comes in separately with its loading state. The photo field shows the new photo
 * if there is one, otherwise the stored one, otherwise an empty upload box.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { Field } from '@/components/fields/Field';
import { StoredUpload } from '@/components/fields/StoredUpload';
import { UploadBox } from '@/components/fields/UploadBox';
import { pickFrom } from '@/components/fields/use-file-picker';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import type { AppValue } from '@/features/family-members/public';
import { useServerText, useTexts } from '@/i18n';
import type { PickedFile } from '@/platform/files/types';

import type { SavedPhoto } from '../types';
import { useNotices } from '../use-notices';
import { FamilyCovidInfoDatePicker } from './FamilyCovidInfoDatePicker';

/** Photos must be smaller than this, in bytes. */
const TOO_LARGE = 10_000_000;

/**
 * Holds just the answers needed here, so a larger draft with the same fields, such as CovidDraft,
 * can be passed as it is.
 */
export interface SwabDraft {
  swabType?: AppValue;
  /** "YYYY-MM-DD" */
  swabTestDate: string;
  photo?: PickedFile;
}

interface Props {
  draft: SwabDraft;
  swabTypes: AppValue[];
  onEdit: (change: Partial<SwabDraft>) => void;
  /** The stored photo of a stored case. */
  savedPhoto?: Omit<ComponentProps<typeof Loaded<SavedPhoto>>, 'children'>;
  /**
   * Called for the stored photo only. Removing a newly picked one just clears it from the draft.
   */
  onRemoveSaved?: () => void;
  testIDs: Record<'type' | 'date' | 'upload' | 'remove', string>;
}

/** The type and date of a test, and a photo of the result. */
export function SwabFields({ draft, swabTypes, onEdit, testIDs, ...saved }: Props) {
  const { swabType, swabTestDate, photo } = draft;
  const { savedPhoto, onRemoveSaved } = saved;
  const t = useTexts();
  const serverText = useServerText();
  const { tellProblem } = useNotices();
  const labelOf = (entry: AppValue) => serverText(entry, 'description');

  // If nothing was picked, the draft stays as it was. The same holds for a photo that is too
  // large: the user is told, and a photo picked earlier is kept.
  const pick = async () => {
    const picked = await pickFrom('gallery');
    if (!picked) return;
    // The limit itself is refused: 9,999,999 bytes pass and 10,000,000 do not.
    if (picked.size < TOO_LARGE) onEdit({ photo: picked });
    else tellProblem(t('general.max_file_size_error', { size: '10MB' }));
  };

  const text = [
    `${t('FamilyCovidInformation.file_type')} : JPG, PNG`,
    `${t('FamilyCovidInformation.max_size')} : 10MB`,
  ].join('\n');
  // Shared by all three states of the photo field. Its testID is that of removal, so the empty
  // box, which has nothing to remove, must set its own after the spread.
  const box = {
    text,
    onPress: pick,
    removeText: t('FamilyCovidInformation.remove_image'),
    testID: testIDs.remove,
  };
  const empty = <UploadBox {...box} testID={testIDs.upload} />;
  // The order of the photo checks matters: a picked photo hides the stored one, and removing it
  // brings the stored one back. A stored case whose record has no address gets the empty box too.
  return (
    <>
      <Field label={t('FamilyCovidInformation.swab_test_type')} required>
        <CustomDropdown
          data={swabTypes.map((entry) => ({ name: labelOf(entry), entry }))}
          value={swabType && labelOf(swabType)}
          onValueChange={({ entry }) => onEdit({ swabType: entry })}
          placeholderText={t('FamilyCovidInformation.select_type')}
          testID={testIDs.type}
        />
      </Field>
      <Field label={t('FamilyCovidInformation.swab_test_date')} required>
        <FamilyCovidInfoDatePicker
          value={swabTestDate}
          onChange={(date) => onEdit({ swabTestDate: date })}
          testID={testIDs.date}
        />
      </Field>
      <Field label={t('FamilyCovidInformation.upload_swab_test')} required>
        {photo ? (
          <UploadBox {...box} picture={photo.path} onRemove={() => onEdit({ photo: undefined })} />
        ) : savedPhoto ? (
          <Loaded {...savedPhoto} small placeholder={comingPhoto}>
            {({ address }) =>
              address ? <StoredUpload {...box} address={address} onRemove={onRemoveSaved} /> : empty
            }
          </Loaded>
        ) : (
          empty
        )}
      </Field>
    </>
  );
}

const styles = StyleSheet.create({ coming: { aspectRatio: 1.6, borderRadius: 16 } });

/**
 * Stands in while the stored photo loads. It is one constant element, since it depends on no
 * props; being declared below the component does no harm, as it is read only when rendering.
 */
const comingPhoto = (
  <SkeletonLoader>
    <View style={styles.coming} />
  </SkeletonLoader>
);
