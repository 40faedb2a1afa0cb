import { DateField } from '@/components/fields/DateField';
import { now } from '@/core/clock';
import { useTexts } from '@/i18n';

interface Props {
  /** "YYYY-MM-DD" */
  value: string;
  onChange: (date: string) => void;
  testID: string;
}

/** Chooses any day up to today. */
export const FamilyCovidInfoDatePicker = (props: Props) => (
  <DateField
    {...props}
    maxDate={now().format('YYYY-MM-DD')}
    hint={useTexts()('FamilyCovidInformation.date_format')}
  />
);
