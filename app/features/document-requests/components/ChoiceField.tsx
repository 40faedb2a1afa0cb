/*
 * Lets the user pick one entry of a loaded list from a dropdown. The dropdown shows names, but
 * each option carries its whole choice, so `onChange` gets the object itself.
 */
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { Field } from '@/components/fields/Field';
import { Loaded } from '@/components/loading/Loaded';
import type { Progress } from '@/core/progress';

interface Props<Choice> {
  label: string;
  placeholder: string;
  /** Of a `useList`. */
  choices: { rows?: Choice[]; progress: Progress; onReload: () => void };
  /**
   * Names should be distinct, because the chosen value is passed to the dropdown by its name
   * alone.
   */
  nameOf: (choice: Choice) => string;
  value?: Choice;
  onChange: (choice: Choice) => void;
}

/** One of a list that the backend keeps. */
export function ChoiceField<Choice>({ choices, nameOf, value, onChange, ...props }: Props<Choice>) {
  // Without a list it gives a disabled dropdown, which serves as the placeholder. An empty list
  // doesn't disable it.
  const dropdown = (offered?: Choice[]) => (
    <CustomDropdown
      data={offered?.map((choice) => ({ choice, name: nameOf(choice) }))}
      value={value && nameOf(value)}
      placeholderText={props.placeholder}
      disabled={!offered}
      onValueChange={({ choice }) => onChange(choice)}
    />
  );
  return (
    <Field label={props.label} required>
      <Loaded
        small
        value={choices.rows}
        progress={choices.progress}
        placeholder={dropdown()}
        onRetry={choices.onReload}
      >
        {dropdown}
      </Loaded>
    </Field>
  );
}
