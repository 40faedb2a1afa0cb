import { useState } from 'react';

interface Wishes {
  /** More than so many cannot be added. */
  most: number;
  first?: string[];
  /** Adds what is typed to the tags. Left out, it is one more, unless it is there already. */
  read?: (tags: string[], typed: string) => string[];
}

/**
 * The tags of a form: `<TagsCreator {...tags.creator} />` takes them, and
 * `<TagsView tags={tags.added} onRemoveTag={tags.remove} />` shows them. What is still being typed is among `all`
 * already: many go straight from the keyboard to the form's button.
 */
export function useTags({ most, first = [], read = addOnce }: Wishes) {
  const [added, setAdded] = useState(first);
  const [typed, setTyped] = useState('');
  const all = read(added, typed);
  const isTooMany = all.length > added.length && all.length > most;
  const add = () => {
    setTyped('');
    setAdded(all);
  };
  return {
    all,
    added,
    isTooMany,
    /** For a form that stays open after sending: what was typed stands among the others then. */
    add,
    remove: ({ index }: { index: number }) => setAdded(added.filter((_, at) => at !== index)),
    creator: {
      value: typed,
      onChangeText: setTyped,
      onTagCreate: add,
      isAddButtonDisabled: isTooMany,
    },
  };
}

function addOnce(tags: string[], typed: string) {
  const tag = typed.trim();
  return !tag || tags.includes(tag) ? tags : [...tags, tag];
}
