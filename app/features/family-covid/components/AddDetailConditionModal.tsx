/*
 * Lets the user add one detailed condition: a day and the symptoms felt on it. The day belongs to
 * the caller and changes through onChangeDay, while the ticked codes and the user's own words form
 * a draft, for which the caller passes in a map. Adding builds a DetailedCondition from both,
 * hands it to onAdd and then closes the sheet.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { InlineCalendar } from '@/components/calendar/InlineCalendar';
import { CheckboxList } from '@/components/fields/CheckboxList';
import { ClickableInputField } from '@/components/fields/ClickableInputField';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { Field } from '@/components/fields/Field';
import { Revealed } from '@/components/fields/Revealed';
import { Scroll } from '@/components/layout/Scroll';
import { Sheet, SheetTitle } from '@/components/overlays/Sheet';
import { useDraft } from '@/components/overlays/use-draft';
import { Caption } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import type { AppValue } from '@/features/family-members/public';
import { useServerText, useTexts } from '@/i18n';
import { today } from '@/today/days';

import type { DetailedCondition } from '../types';

export interface SymptomsDraft {
  /** Codes. */
  ticked: string[];
  /** The user's own words. */
  other: string;
}

interface Props {
  symptoms: AppValue[];
  /** "YYYY-MM-DD" */
  day: string;
  onChangeDay: (day: string) => void;
  /**
   * The map belongs to the caller, so a draft held in it can outlast the sheet. 'new' is the one
   * key it accepts.
   */
  drafts: Map<'new', SymptomsDraft>;
  onAdd: (condition: DetailedCondition) => void;
  onClose: () => void;
}

/** The symptom that the user describes in their own words. */
const OTHER = 'OTHER';

const testID = (field: string) => `FAMILY_COVID_INFORMATION.DETAILED_CONDITIONS_CONTAINER.${field}`;

export function AddDetailConditionModal(props: Props) {
  const t = useTexts();
  return (
    <Sheet scrollsItself draggable={false} onClose={props.onClose} childrenStyle={styles.sheet}>
      <SheetTitle>{t('detailed-conditions.popup.title')}</SheetTitle>
      <ConditionForm {...props} />
    </Sheet>
  );
}

function ConditionForm({ symptoms, day, onChangeDay, drafts, onAdd, onClose }: Props) {
  const t = useTexts();
  const serverText = useServerText();
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const [{ ticked, other }, setDraft] = useDraft(drafts, 'new', { ticked: [], other: '' });
  const hasOther = ticked.includes(OTHER);

  // Adds a code that is missing and removes one that is there: with A ticked, tapping B gives A,
  // B, and tapping A gives an empty list. The user's own words are left alone, so they are back
  // when OTHER is ticked again.
  const toggle = (code: string) => {
    const next = ticked.includes(code) ? ticked.filter((each) => each !== code) : [...ticked, code];
    setDraft((before) => ({ ...before, ticked: next }));
  };
  // The Add button is disabled until something is ticked and, with OTHER, until the text is more
  // than spaces; this function relies on that and does not check again.
  const add = () => {
    // Follows the order of the symptoms list, not of the ticking: for a list A, B, OTHER, ticking
    // B and then A gives A, B. The English description is stored whatever language the checkboxes
    // show, or N/A if it is empty.
    const named = symptoms
      .filter(({ code }) => code !== OTHER && ticked.includes(code))
      .map(({ code, descriptionEN }) => ({ code, symptom: descriptionEN || 'N/A' }));
    // Goes last, and only while OTHER is ticked, so words left over from an unticked OTHER are not
    // added.
    const own = hasOther ? [{ code: OTHER, symptom: other }] : [];
    onAdd({ dateSymptoms: day, symptoms: [...named, ...own] });
    onClose();
  };

  return (
    <>
      <Scroll style={styles.scroll} contentContainerStyle={styles.fields}>
        <Caption color={Colors.TEXT_ASH}>{t('detailed-conditions.popup.description')}</Caption>
        <Field label={t('detailed-conditions.popup.date-label')}>
          <ClickableInputField
            value={dayjs(day).format('DD/MM/YYYY')}
            icon={Images.icons.general.ic_calendar}
            isActive={isCalendarOpen}
            onPress={() => setIsCalendarOpen(!isCalendarOpen)}
            testID={testID('DATE_SELECT')}
          />
        </Field>
        {isCalendarOpen && (
          <InlineCalendar
            selected={day}
            maximumDate={today()}
            onDateChange={(date) => {
              // The separators change but not the order of the parts: 2024/03/05 becomes
              // 2024-03-05, the form that day needs and that byDay can sort as text.
              onChangeDay(date.replaceAll('/', '-'));
              setIsCalendarOpen(false);
            }}
          />
        )}
        <Field label={t('general.symptoms')}>
          <CheckboxList
            data={symptoms.map((symptom) => ({
              id: symptom.code,
              name: serverText(symptom, 'description'),
              isSelected: ticked.includes(symptom.code),
            }))}
            onChangeSelection={(at) => toggle(symptoms[at].code)}
          />
        </Field>
        {hasOther && (
          <Revealed>
            <CustomTextArea
              value={other}
              onChangeText={(typed) => setDraft((before) => ({ ...before, other: typed }))}
              placeholder={t('detailed-conditions.popup.text-input')}
              aria-label={t('detailed-conditions.popup.text-input')}
              testID={testID('SYMPTOMS_OTHER_TEXT_FIELD')}
            />
          </Revealed>
        )}
      </Scroll>
      <ButtonRow>
        <Button onPress={onClose} testID={testID('CANCEL')}>
          {t('general.cancel')}
        </Button>
        <Button
          filled
          disabled={ticked.length === 0 || (hasOther && !other.trim())}
          onPress={add}
          testID={testID('ADD_NEW')}
        >
          {t('general.add')}
        </Button>
      </ButtonRow>
    </>
  );
}

/**
 * The fields shrink and scroll when height is short, which leaves room for the buttons below them.
 */
const styles = StyleSheet.create({
  sheet: { gap: 12 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  fields: { gap: 16, paddingBottom: 4 },
});
