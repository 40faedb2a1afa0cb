import { Field } from './Field';
import { judgeTimes, type Times } from './time-window';
import { TimeField } from './TimeField';

interface Props {
  label?: string;
  required?: boolean;
  /** Stands above the first field. */
  startLabel: string;
  endLabel: string;
  times: Times;
  onChange: (times: Times) => void;
  /** Shown when the end does not come after the start. */
  errorText: string;
  maxHours?: number;
  /** Tells `maxHours`, and becomes the error of a longer time. */
  limitText?: string;
  disabled?: boolean;
}

/** Asks from when until when on one day, in quarters of an hour. The owner judges the times by `judgeTimes` too. */
export function TimeWindow({ times, onChange, maxHours, limitText, ...props }: Props) {
  const { isInvalid, isTooLong } = judgeTimes(times, maxHours);
  return (
    <Field
      label={props.label}
      required={props.required}
      error={isInvalid ? props.errorText : isTooLong && limitText}
      hint={limitText}
    >
      <TimeField
        label={props.startLabel}
        value={times.start}
        onChange={(start) => onChange({ ...times, start })}
        step={15}
        hasError={isInvalid}
        disabled={props.disabled}
      />
      <TimeField
        label={props.endLabel}
        value={times.end}
        onChange={(end) => onChange({ ...times, end })}
        step={15}
        hasError={isInvalid || isTooLong}
        disabled={props.disabled}
      />
    </Field>
  );
}
