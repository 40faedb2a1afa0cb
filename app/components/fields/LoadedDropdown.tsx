/*
 * Turns a loaded list into the entries of a `CustomDropdown` and translates its answer back into
 * the caller's own item. The same function draws both states: without items as the disabled
 * placeholder, with items as the working dropdown.
 */
import type { ComponentProps } from 'react';

import type { Progress } from '@/core/loading/progress';

import { Loaded } from '../loading/Loaded';
import { CustomDropdown } from './CustomDropdown';

interface Props<Item> extends Omit<
  ComponentProps<typeof CustomDropdown>,
  'data' | 'value' | 'onValueChange'
> {
  /** What `useList` gives. */
  list: { rows?: Item[]; progress: Progress; onReload: () => void; isStale?: boolean };
  nameOf: (item: Item) => string;
  value?: Item;
  onChange: (item: Item) => void;
}

/** A dropdown whose choices are loaded first. */
export function LoadedDropdown<Item>({ list, nameOf, value, onChange, ...props }: Props<Item>) {
  // Each item travels whole inside its entry, so its own fields cannot clash with the `name` and
  // `value` that the dropdown uses.
  const dropdown = (items?: Item[]) => (
    <CustomDropdown
      {...props}
      data={items?.map((item) => ({ item, name: nameOf(item) }))}
      value={value && nameOf(value)}
      onValueChange={({ item }) => onChange(item)}
      disabled={props.disabled || !items}
    />
  );
  return (
    <Loaded small {...list} value={list.rows} placeholder={dropdown()}>
      {dropdown}
    </Loaded>
  );
}
