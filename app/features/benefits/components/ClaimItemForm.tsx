/*
 * Edits one claim line without owning it: the values come from item, and each edit goes up through
 * onChange as a partial change. A receipt is picked, checked for size and uploaded first, and the
 * line gets its id only when the upload has succeeded. Local state holds just the preview of a PDF
 * picked during this visit.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { UploadBox } from '@/components/fields/UploadBox';
import { useFilePicker } from '@/components/fields/use-file-picker';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { uploadAttachmentClaims } from '../claim-actions';
import { removalAlert } from '../claim-alerts';
import { thousandSeparator } from '../claim-amounts';
import { LONGEST_REMARKS, typedAmount } from '../claim-rows';
import type { ClaimItem, ClaimRelationship } from '../claim-types';

/**
 * Shared with ClaimItemsForm, which starts a new claim with this relationship. Here it locks the
 * name field, so both must use the same text.
 */
export const EMPLOYEE = 'Employee';

/** The maximum size of a file in bytes. Photos must be smaller than this. */
const LARGEST = 10_000_000;

interface Props {
  item: ClaimItem;
  relationships?: ClaimRelationship[];
  isEditable: boolean;
  /**
   * Carries only the fields that changed; the caller merges them into the line.
   */
  onChange: (change: Partial<ClaimItem>) => void;
  /**
   * Reports that the line no longer uses this file. Nothing is deleted here, since the claim may
   * yet be left unsaved.
   */
  onRemoveAttachment: (id: string) => void;
}

/** One line of a claim, with its receipt. */
export function ClaimItemForm({ item, relationships = [], isEditable, ...props }: Props) {
  const { onChange, onRemoveAttachment } = props;
  const { relationship, name, amount, attachmentName, attachmentId, remarks } = item;
  const t = useTexts();
  const dispatch = useDispatch();
  const pickFile = useFilePicker('IMAGE_PICKER');
  /** Only files from this visit have a preview: the backend does not return stored receipts. */
  const [pdf, setPdf] = useState<{ id: string; path: string }>();
  // Filtering makes a new array, so the sort does not reorder the list that was passed in.
  const people = relationships
    .filter(({ hasName }) => hasName)
    .sort((one, other) => one.code - other.code);

  const pick = async () => {
    const file = await pickFile({ crop: true, quality: 0.4 });
    // No file means that there is nothing to upload, and the line keeps what it had.
    if (!file) return;
    // At exactly 10,000,000 bytes a gallery picture is refused while a file from elsewhere passes;
    // one byte more is refused for both.
    if (file.size > LARGEST || (file.size === LARGEST && file.source === 'gallery')) {
      dispatch(setToaster({ title: t('auction.image_too_large'), type: 'FAIL' }));
      return;
    }
    const callback = (id: string) => {
      // Any other kind of file clears the preview, so an earlier PDF does not linger in the state.
      setPdf(file.mime === 'application/pdf' ? { id, path: file.path } : undefined);
      // Only a file chosen from the files keeps its own name; one from another source is named by
      // its id.
      onChange({ attachmentId: id, attachmentName: file.source === 'files' ? file.name : id });
    };
    dispatch(uploadAttachmentClaims({ file, callback }));
  };
  const remove = () => {
    const confirm = () => {
      // The id is reported before the line is emptied, as the parent needs it to delete the file
      // later. A line without an uploaded file has nothing to report.
      if (attachmentId) onRemoveAttachment(attachmentId);
      onChange({ attachmentId: '', attachmentName: '' });
    };
    dispatch(showCustomAlert(removalAlert('remove_the_attachment', confirm)));
  };
  // The amount is displayed with its prefix and separators, such as "Rp 1,100,000", so typed text
  // has to go back through typedAmount. The preview is passed on only while its id matches the
  // receipt of the line, which hides it once the receipt is removed or replaced.
  return (
    <View style={styles.fields}>
      <Field label={t('claims.form.relationship')}>
        <CustomDropdown
          data={people.map(({ codeName, name: person = '' }) => ({ name: codeName, person }))}
          value={relationship}
          placeholderText={`${t('document_request.select')} ${t('claims.form.relationship').toLowerCase()}`}
          disabled={!isEditable}
          onValueChange={({ value, person }) => onChange({ relationship: value, name: person })}
        />
      </Field>
      <Field label={t('claims.form.name')}>
        <CustomTextInput
          value={name}
          placeholder={t('components.type_here')}
          disabled={!isEditable || relationship === EMPLOYEE}
          onChangeText={(text) => onChange({ name: text })}
        />
      </Field>
      <Field label={t('claims.form.amount')} required={isEditable}>
        <CustomTextInput
          value={amount ? `Rp ${thousandSeparator(amount)}` : ''}
          placeholder="Rp"
          inputMode="numeric"
          disableMidEdit
          disabled={!isEditable}
          onChangeText={(text) => onChange({ amount: typedAmount(text) })}
        />
      </Field>
      <Field
        label={t('claims.form.attachment')}
        required={isEditable}
        hint={isEditable ? t('claims.form.attachment_desc') : undefined}
      >
        <UploadBox
          text={t('claims.form.attachment_hint')}
          fileName={attachmentName}
          pdf={pdf && pdf.id === attachmentId ? pdf.path : undefined}
          disabled={!isEditable}
          onPress={pick}
          onRemove={remove}
        />
      </Field>
      <Field label={t('claims.form.remarks')} required={isEditable}>
        <CustomTextArea
          value={remarks}
          placeholder={t('claims.form.remarks_hint')}
          hint={isEditable ? t('claims.form.remarks_desc') : undefined}
          maxLength={LONGEST_REMARKS}
          disabled={!isEditable}
          onChangeText={(text) => onChange({ remarks: text })}
        />
      </Field>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
