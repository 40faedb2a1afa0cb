import { useContext, useEffect, useEffectEvent, useState } from 'react';

import { Leaving } from '../motion/leaving';

const keepers = new Set<() => void>();

/** Runs before a push message or a link closes sheets and alerts. */
export const keepDrafts = () => keepers.forEach((keep) => keep());

/**
 * State for what the user types into a sheet or an alert. If a push message or a link closes it, the draft stands there
 * again when it opens next. `kept` belongs to the screen below, and holds one draft for each `key`.
 */
export function useDraft<Key, Draft>(kept: Map<Key, Draft>, key: Key, first: Draft) {
  const [draft, setDraft] = useState(() => kept.get(key) ?? first);
  const isLeaving = useContext(Leaving);
  useEffect(() => void kept.delete(key), [kept, key]);
  const keep = useEffectEvent(() => void kept.set(key, draft));
  useEffect(() => {
    if (isLeaving) return;
    const keeper = () => keep();
    keepers.add(keeper);
    return () => void keepers.delete(keeper);
  }, [isLeaving]);
  return [draft, setDraft] as const;
}
