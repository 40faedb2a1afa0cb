/*
 * One listener on the document serves all radio groups and tab lists, finding the group from the
 * focused element's role.
 */
import { useEffect } from 'react';

const steps: Partial<Record<string, number>> = {
  ArrowLeft: -1,
  ArrowUp: -1,
  ArrowRight: 1,
  ArrowDown: 1,
  ' ': 0,
};

const groups = { radio: '[role=radiogroup]', tab: '[role=tablist]' };

/** Arrow keys choose the next radio button or tab, and Space the focused one, in every component. */
export function useArrowKeys() {
  useEffect(() => {
    const follow = (event: KeyboardEvent) => {
      const step = steps[event.key];
      const { target } = event;
      // Compared with undefined because the step of Space is 0.
      if (step === undefined || event.defaultPrevented || !(target instanceof HTMLElement)) return;
      const role = target.role as keyof typeof groups;
      const group = groups[role] && target.closest(groups[role]);
      if (!group) return;
      const choices = [
        ...group.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`),
      ];
      // Wraps at both ends. Of three choices, the last plus 1 gives 3 % 3 = 0, and the first minus
      // 1 gives -1, which `at` reads as the last.
      const next = choices.at((choices.indexOf(target) + step) % choices.length);
      // Otherwise the page would scroll too.
      event.preventDefault();
      next?.focus();
      next?.click();
    };
    document.addEventListener('keydown', follow);
    return () => document.removeEventListener('keydown', follow);
  }, []);
}
