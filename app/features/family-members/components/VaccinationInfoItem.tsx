/*
 * Edits one vaccination, which is either planned or already done. The radio list switches between
 * the two kinds, and a planned one shows only a date, while a done one also asks for a location
 * and a certificate. The item holds no state: each input passes a partial change to `onEdit`, and
 * the parent merges it into the entry.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { DateField } from '@/components/fields/DateField';
import { Field } from '@/components/fields/Field';
import { RadioList } from '@/components/fields/RadioList';
import { HeaderCard } from '@/components/layout/HeaderCard';
import { CardTitle } from '@/components/text/CardTitle';
import { Colors, Images } from '@/core/theme';
import { regexNoEmptyString } from '@/core/validations';
import { useTexts } from '@/i18n';
import { today } from '@/today/days';

import type { VaccinationDraft } from '../member-draft';
import { CertificateBox } from './CertificateBox';

interface Props {
  item: VaccinationDraft;
  /** Counts the vaccinations from 1. */
  number: number;
  /**
   * Gets only the properties that change, so the parent has to keep the others.
   */
  onEdit: (change: Partial<VaccinationDraft>) => void;
  onDelete: () => void;
}

/**
 * The order matters, because the radio list selects by position.
 */
const kinds = [
  { id: 1, name: 'Planned Vaccination Date' },
  { id: 2, name: 'Vaccination Date' },
];
/**
 * Positions in `kinds`, not its ids: a planned vaccination is at position 0 but has id 1.
 * Reordering `kinds` means changing these too.
 */
const [PLANNED, DONE] = [0, 1];
/**
 * Spread into the change when the kind is switched, so that a planned vaccination does not keep a
 * location or certificate whose fields are no longer shown. The date is not listed here and so
 * stays.
 */
const nothing = { location: '', photo: undefined, certificate: undefined };

export function VaccinationInfoItem({ item, number, onEdit, onDelete }: Props) {
  const { isPlan, date, location, photo, certificate } = item;
  const t = useTexts();
  const title = t('AddFamilyMember.vaccine_info_number', { number });
  // A planned date starts from today at the earliest, while a done one gets no lower limit.
  // Choosing a photo also sets `certificate` to undefined, so the entry does not hold the former
  // certificate beside the new photo. The same callback serves for removing the photo if `chosen`
  // is undefined.
  return (
    <HeaderCard
      headerTextComponent={
        <View style={styles.head}>
          <CardTitle>{title}</CardTitle>
          <IconButton
            label={`${t('general.delete')} ${title}`}
            icon={Images.icons.general.ic_trash}
            color={Colors.ERROR_RED_COLOR}
            onPress={onDelete}
          />
        </View>
      }
    >
      <RadioList
        data={kinds}
        initialSelection={isPlan ? PLANNED : DONE}
        onChangeSelection={(index) => onEdit({ isPlan: index === PLANNED, ...nothing })}
      />
      <Field label={t('AddFamilyMember.vaccination_date')} required>
        <DateField
          value={date}
          onChange={(chosen) => onEdit({ date: chosen })}
          minDate={isPlan ? today() : undefined}
          testID={`FAMILY_MEMBER.ADD_EDIT_FAMILY_MEMBER.ADD_VACCINE_INFO.VACCINE_DATE_${number}`}
        />
      </Field>
      {!isPlan && (
        <>
          <Field label={t('AddFamilyMember.vaccination_location')} required>
            <CustomTextInput
              value={location}
              onChangeText={(text) => onEdit({ location: text })}
              placeholder={t('AddFamilyMember.vaccination_location_placeholder')}
              regexExpression={regexNoEmptyString}
              testID="FAMILY_MEMBER.ADD_EDIT_FAMILY_MEMBER.ADD_VACCINE_INFO.VACCINE_LOCATION"
            />
          </Field>
          <Field label={t('AddFamilyMember.upload_vaccine_certificate')}>
            <CertificateBox
              photo={photo}
              certificate={certificate}
              onChange={(chosen) => onEdit({ photo: chosen, certificate: undefined })}
              number={number}
            />
          </Field>
        </>
      )}
    </HeaderCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
