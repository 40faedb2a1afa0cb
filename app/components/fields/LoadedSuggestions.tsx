import { useState } from 'react';

import type { Progress } from '@/core/loading/progress';

import { Loaded } from '../loading/Loaded';
import { SuggestionTextInput } from './SuggestionTextInput';

interface Props<Item> {
  /** What `useList` gives. */
  list: { rows?: Item[]; progress: Progress; onReload: () => void };
  value?: Item;
  /** Called with undefined as long as the text names none of them. */
  onChange: (item?: Item) => void;
  placeholder: string;
  disabled?: boolean;
}

/** A text that must name one of a loaded list. */
export function LoadedSuggestions<Item extends { name: string }>({
  list,
  value,
  onChange,
  placeholder,
  disabled,
}: Props<Item>) {
  const [unfinished, setUnfinished] = useState('');
  const input = (items?: Item[]) => (
    <SuggestionTextInput
      value={value?.name ?? unfinished}
      onChangeText={(text) => {
        // Keyboards add a blank to a word that they complete.
        const named = items?.find(({ name }) => name?.trim() === text.trim());
        setUnfinished(named ? '' : text);
        onChange(named);
      }}
      fullList={items?.flatMap(({ name }) => name || []) ?? []}
      suggestionLimit={items?.length ?? 0}
      showAllOnEmpty
      editable={!!items && !disabled}
      placeholder={placeholder}
    />
  );
  return (
    <Loaded small {...list} value={list.rows} placeholder={input()}>
      {input}
    </Loaded>
  );
}
