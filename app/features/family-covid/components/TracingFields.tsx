/*
 * Shows the last office date and an editable list of contacts, both kept in the caller's draft.
 * Adding, renaming and removing each build a new contacts array and send it up through onEdit. A
 * contact is identified by its key, while its position serves only for labels and test ids.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { newContact, type CovidDraft } from '../covid-draft';
import { testID } from '../test-id';
import { FamilyCovidInfoDatePicker } from './FamilyCovidInfoDatePicker';

interface Props {
  draft: CovidDraft;
  onEdit: (change: Partial<CovidDraft>) => void;
}

/** Asks about the user's own case: when they were last at the office, and with whom. */
export function TracingFields({ draft: { lastDateWFO, contacts }, onEdit }: Props) {
  const t = useTexts();
  // Replaces the one contact with this key and passes the others on as the same objects.
  const rename = (key: number, name: string) =>
    onEdit({ contacts: contacts.map((each) => (each.key === key ? { key, name } : each)) });
  // Goes by key, not position, so the remaining rows keep their identity: removing key 1 from 0,
  // 1, 2 leaves 0 and 2, and React keeps both inputs as they are.
  const remove = (key: number) => onEdit({ contacts: contacts.filter((each) => each.key !== key) });
  // Another contact can be added only when the last one has some text, which prevents a run of
  // empty rows. With no contacts, at(-1) gives undefined, which is not the empty string, so the
  // first can be added. A name of spaces enables the button as well, but bodyOf still treats the
  // form as incomplete.
  return (
    <>
      <Field label={t('FamilyCovidInformation.last_date_wfo')} required>
        <FamilyCovidInfoDatePicker
          value={lastDateWFO}
          onChange={(date) => onEdit({ lastDateWFO: date })}
          testID={testID('LAST_DATE_WFO')}
        />
      </Field>
      <Field
        label={t('FamilyCovidInformation.contact_tracing')}
        required
        hint={t('FamilyCovidInformation.contact_tracing_description')}
        stacked
      >
        {contacts.map(({ key, name }, at) => (
          <View key={key} style={styles.contact}>
            <View style={styles.name}>
              <CustomTextInput
                value={name}
                onChangeText={(text) => rename(key, text)}
                placeholder={t('FamilyCovidInformation.nickname')}
                aria-label={`${t('FamilyCovidInformation.nickname')} ${at + 1}`}
                testID={testID(`CONTACT_TRACING_NAME_FIELD_FIELD_${at}`)}
              />
            </View>
            <IconButton
              label={`${t('general.delete')} ${name || at + 1}`}
              icon={Images.icons.general.ic_trash}
              color={Colors.ERROR_RED_COLOR}
              onPress={() => remove(key)}
              testID={testID(`CONTACT_TRACING_DELETE_BUTTON_${at}`)}
            />
          </View>
        ))}
        <Button
          disabled={contacts.at(-1)?.name === ''}
          onPress={() => onEdit({ contacts: [...contacts, newContact(contacts)] })}
          testID={testID('ADD_NEW_CONTACT_TRACING')}
        >
          {`+ ${t('FamilyCovidInformation.add_employee')}`}
        </Button>
      </Field>
    </>
  );
}

const styles = StyleSheet.create({
  contact: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
