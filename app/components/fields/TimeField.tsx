import { useDispatch } from 'react-redux';

import { showBottomSheet } from '@/core/overlay-actions';
import { Images } from '@/core/theme';

import { usePreloadedSheet } from '../sheets/sheet-contents';
import { ClickableInputField } from './ClickableInputField';

interface Props {
  label: string;
  /** "HH:mm" */
  value?: string;
  onChange: (time: string) => void;
  /** Minutes between two times that can be chosen. */
  step?: number;
  hasError?: boolean;
  disabled?: boolean;
}

/** Shows a time of day, and opens the sheet that changes it. */
export function TimeField({ value, onChange, step, ...field }: Props) {
  const dispatch = useDispatch();
  usePreloadedSheet('TIME_PICKER');
  const data = { initialTime: value, specificDuration: step, onApply: onChange };
  return (
    <ClickableInputField
      {...field}
      value={value}
      placeholder="00:00"
      icon={Images.icons.general.ic_clock}
      onPress={() => dispatch(showBottomSheet('time', { type: 'TIME_PICKER' }, data))}
    />
  );
}
