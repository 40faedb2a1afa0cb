import dayjs from 'dayjs';
import { useDispatch } from 'react-redux';

import { showBottomSheet } from '@/core/overlay-actions';
import { Images } from '@/core/theme';

import { usePreloadedSheet } from '../sheets/sheet-contents';
import { ClickableInputField } from './ClickableInputField';

interface Props {
  /** Stands small above the field; not needed in a `Field`. */
  label?: string;
  /** "YYYY-MM-DD" */
  value?: string;
  /** Chosen when the sheet opens; the value when left out. */
  selectedDate?: string;
  /** How the day is written in the field. */
  format?: string;
  onChange: (date: string) => void;
  /** Without it, Reset only closes the sheet. */
  onReset?: () => void;
  /** A day of the month shown first while there is no value. */
  initialDate?: string;
  minDate?: string;
  maxDate?: string;
  placeholder?: string;
  hint?: string;
  hasError?: boolean;
  disabled?: boolean;
  testID?: string;
}

/** Shows a day, and opens the sheet that changes it. */
export function DateField({ value, onChange, onReset, initialDate, ...props }: Props) {
  const { selectedDate = value, format = 'DD/MM/YYYY', minDate, maxDate, ...field } = props;
  const dispatch = useDispatch();
  usePreloadedSheet('DATE_PICKER');
  const data = {
    selectedDate,
    initialDate: selectedDate ?? initialDate,
    minDate,
    maxDate,
    onApply: onChange,
    onReset,
  };
  return (
    <ClickableInputField
      placeholder={format}
      {...field}
      value={value && dayjs(value).format(format)}
      icon={Images.icons.general.ic_calendar}
      onPress={() => dispatch(showBottomSheet('date', { type: 'DATE_PICKER' }, data))}
    />
  );
}
