/*
 * Hands its props on to DateField and adds what the date questions share: the format hint and a
 * limit worked out anew on each render.
 */
import { DateField } from '@/components/fields/DateField';
import { useTexts } from '@/i18n';
import { today } from '@/today/days';

interface Props {
  /** "YYYY-MM-DD" */
  value: string;
  onChange: (date: string) => void;
  testID: string;
}

/** Chooses any day up to today. */
export const FamilyCovidInfoDatePicker = (props: Props) => (
  <DateField {...props} maxDate={today()} hint={useTexts()('FamilyCovidInformation.date_format')} />
);
