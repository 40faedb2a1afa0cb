import { DateField } from '@/components/fields/DateField';
import { Field } from '@/components/fields/Field';
import { useNewDay } from '@/core/loading/use-new-day';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

interface Props {
  /** "YYYY-MM-DD", as all days here. */
  value?: string;
  /** The day that the calendar opens with, unless the outlet has a first day. */
  picked?: string;
  onChange: (date?: string) => void;
  /** The first day on which the outlet may be visited: today if it is left out, or over. */
  firstDay?: string;
  disabled?: boolean;
}

const DAYS_AHEAD = 28;

export function VisitDayField({ value, picked, onChange, firstDay, disabled }: Props) {
  const t = useTexts();
  const now = useTime('day');
  const today = now.format('YYYY-MM-DD');
  const minDate = firstDay && firstDay > today ? firstDay : today;
  const maxDate = now.add(DAYS_AHEAD, 'day').format('YYYY-MM-DD');
  useNewDay(() => {
    if (picked && picked < today) onChange(undefined);
  });
  const isFull = minDate > maxDate;
  return (
    <Field label={t('rovia.select_visit_date')} error={isFull && t('rovia.no_available_dates')}>
      <DateField
        value={value}
        selectedDate={firstDay ? minDate : picked || today}
        onChange={onChange}
        onReset={() => onChange(undefined)}
        minDate={minDate}
        maxDate={maxDate}
        disabled={disabled || isFull}
      />
    </Field>
  );
}
