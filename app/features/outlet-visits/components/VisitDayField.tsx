import { DateField } from '@/components/fields/DateField';
import { Field } from '@/components/fields/Field';
import { now } from '@/core/clock';
import { useTexts } from '@/i18n';

interface Props {
  /** "YYYY-MM-DD", as all days here. */
  value?: string;
  onChange: (date?: string) => void;
  /** The first day on which the outlet may be visited; today until it is known. */
  firstDay?: string;
}

const DAYS_AHEAD = 28;

export function VisitDayField({ value, onChange, firstDay }: Props) {
  const t = useTexts();
  const minDate = firstDay || now().format('YYYY-MM-DD');
  const maxDate = now().add(DAYS_AHEAD, 'day').format('YYYY-MM-DD');
  const isFull = minDate > maxDate;
  return (
    <Field label={t('rovia.select_visit_date')} error={isFull && t('rovia.no_available_dates')}>
      <DateField
        value={value}
        onChange={onChange}
        onReset={() => onChange(undefined)}
        initialDate={minDate}
        minDate={minDate}
        maxDate={maxDate}
        disabled={isFull}
      />
    </Field>
  );
}
