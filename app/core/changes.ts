let count = 0;
const views = new Set<() => void>();

/** Grows with everything that may have changed the backend's side: what was loaded before may be outdated. */
export const changeCount = () => count;

export const noteChange = () => void (count += 1);

/** For what comes about without the user: all that shows looks whether it has to load anew. */
export const lookAgain = () => views.forEach((look) => look());

export function onLookAgain(look: () => void) {
  views.add(look);
  return () => void views.delete(look);
}
