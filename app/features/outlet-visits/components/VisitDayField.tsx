import { DateField } from '@/components/fields/DateField';
import { Field } from '@/components/fields/Field';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

interface Props {
  /** "YYYY-MM-DD", as all days here. */
  value?: string;
  /** The day that the calendar opens with, unless the outlet has a first day. */
  picked?: string;
  onChange: (date?: string) => void;
  /** The first day on which the outlet may be visited; today when left out. */
  firstDay?: string;
  disabled?: boolean;
}

const DAYS_AHEAD = 28;

export function VisitDayField({ value, picked, onChange, firstDay, disabled }: Props) {
  const t = useTexts();
  const today = useTime('day');
  const minDate = firstDay || today.format('YYYY-MM-DD');
  const maxDate = today.add(DAYS_AHEAD, 'day').format('YYYY-MM-DD');
  const isFull = minDate > maxDate;
  return (
    <Field label={t('rovia.select_visit_date')} error={isFull && t('rovia.no_available_dates')}>
      <DateField
        value={value}
        selectedDate={firstDay || picked || minDate}
        onChange={onChange}
        onReset={() => onChange(undefined)}
        minDate={minDate}
        maxDate={maxDate}
        disabled={disabled || isFull}
      />
    </Field>
  );
}
