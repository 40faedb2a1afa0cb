let count = 0;
type Look = (isBackOnline: boolean) => void;
const views = new Set<Look>();

/** Grows with everything that may have changed the backend's side: what was loaded before may be outdated. */
export const changeCount = () => count;

export const noteChange = () => void (count += 1);

/** Lets all that shows look whether it has to load anew, for what comes about without the user. */
export const lookAgain = (isBackOnline = false) => views.forEach((look) => look(isBackOnline));

export function onLookAgain(look: Look) {
  views.add(look);
  return () => void views.delete(look);
}
