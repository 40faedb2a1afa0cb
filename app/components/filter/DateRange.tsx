/*
 * Shows the two days of a filter and, below them, the calendar of the one being chosen. The owner
 * holds the days, the error and which calendar is open; a picked day goes back to it in the shown
 * format, followed by the closing of the calendar. The owner can use errorOfRange to get the text
 * for the error.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import type { FilterView } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { validateDate } from '@/core/validations';
import { translate, useTexts } from '@/i18n';

import { CalendarPanel } from '../calendar/CalendarPanel';
import { ClickableInputField } from '../fields/ClickableInputField';
import { FieldError } from '../fields/Field';
import { Subtitle, Text } from '../text/Typography';

/** "DD/MM/YYYY", or empty. */
type Range = Pick<FilterView, 'startDate' | 'endDate'>;
export type DayField = keyof Range;

const SHOWN = 'DD/MM/YYYY';
/** "DD/MM/YYYY" to "YYYY-MM-DD", which can be compared. */
const toISO = (day: string) => day.split('/').reverse().join('-');

/** Says what is wrong; the empty text when nothing is. */
export function errorOfRange({ startDate, endDate }: Range) {
  // A range without days is no mistake: it does not filter by date.
  if (!startDate && !endDate) return '';
  // The end is checked first, so its message wins when both days are wrong.
  const wrong = validateDate(endDate) || validateDate(startDate);
  if (wrong) return wrong;
  // Compared as they are shown, "28/02/2024" would come after "05/03/2024"; turned round,
  // "2024-02-28" comes first. The same day twice is allowed.
  return toISO(startDate) > toISO(endDate) ? translate('news_articles.error_date_between') : '';
}

interface Props extends Range {
  /**
   * In the form that the calendar takes, not the shown one; empty means no limit.
   */
  maxDate: string;
  /**
   * Marks both fields and stands below them; empty when nothing is wrong.
   */
  error: string;
  /** The day whose calendar is open. */
  calendar?: DayField;
  /**
   * Called without a field, it closes the calendar.
   */
  onCalendar: (field?: DayField) => void;
  /**
   * Holds just the day that changed, so the owner must keep the other one.
   */
  onChange: (days: Partial<Range>) => void;
}

/** Two days, and the calendar of the one that is being chosen. */
export function DateRange({ maxDate, error, calendar, onCalendar, onChange, ...range }: Props) {
  const t = useTexts();
  const field = (name: DayField, label: string) => (
    <View style={styles.field}>
      <ClickableInputField
        label={label}
        value={range[name]}
        placeholder={SHOWN}
        icon={Images.icons.general.ic_calendar_month}
        hasError={!!error}
        isActive={calendar === name}
        onPress={() => onCalendar(name)}
      />
    </View>
  );
  const pick = (name: DayField, date: string) => {
    // Dashes give dayjs an ISO date to read: "2024/03/05" becomes "2024-03-05", and is reported as
    // "05/03/2024".
    onChange({ [name]: dayjs(date.replaceAll('/', '-')).format(SHOWN) });
    onCalendar(undefined);
  };
  // For an empty field this is undefined, so the calendar opens with no day selected.
  const day = calendar && range[calendar] ? toISO(range[calendar]) : undefined;
  return (
    <View style={styles.section}>
      <Subtitle weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('news_articles.date_range')}
      </Subtitle>
      <View style={styles.fields}>
        {field('startDate', t('general.from'))}
        {field('endDate', t('general.to'))}
      </View>
      {!!error && <FieldError text={error} />}
      <Text color={Colors.TEXT_ASH}>{t('news_articles.date_example')}</Text>
      {calendar && (
        <CalendarPanel
          key={calendar}
          selected={day}
          current={day}
          maximumDate={maxDate || undefined}
          onDateChange={(date) => pick(calendar, date)}
          onClose={() => onCalendar(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  fields: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
});
