/*
 * Joins a loaded list to a dropdown: `Loaded` follows the progress and offers the retry, and the
 * dropdown appears once there are rows.
 */
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { Loaded } from '@/components/loading/Loaded';
import type { Progress } from '@/core/progress';

interface Props<Item> {
  /** Of `useList`. */
  list: { rows?: Item[]; progress: Progress; onReload: () => void };
  nameOf: (item: Item) => string;
  value?: Item;
  onChange: (item: Item) => void;
  placeholder: string;
  disabled?: boolean;
}

/** A dropdown whose choices are loaded first. */
export function LoadedDropdown<Item extends object>({
  list,
  nameOf,
  value,
  ...props
}: Props<Item>) {
  const { onChange, placeholder, disabled } = props;
  // Called without items it gives the disabled placeholder, which still names the current value.
  // Each entry carries its `item`, so `onChange` gets the original object and not just a name.
  const dropdown = (items?: Item[]) => (
    <CustomDropdown
      data={items?.map((item) => ({ item, name: nameOf(item) }))}
      value={value && nameOf(value)}
      placeholderText={placeholder}
      numberOfLines={1}
      disabled={disabled || !items}
      onValueChange={({ item }) => onChange(item)}
    />
  );
  return (
    <Loaded
      small
      value={list.rows}
      progress={list.progress}
      placeholder={dropdown()}
      onRetry={list.onReload}
    >
      {dropdown}
    </Loaded>
  );
}
