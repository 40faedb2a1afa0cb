/*
 * Derives the state of a checklist and makes changed copies, leaving the given one untouched. A
 * tap goes through `toggleItem`, and `submissionOf` reduces the result to what is posted.
 */
import { now } from '@/core/clock';

import type { Checklist, ChecklistItem, ChecklistSection, ChecklistSubmission } from './types';

/**
 * False for a missing list but true for an empty one, as `every` holds when there are no items.
 */
const areTicked = (items?: ChecklistItem[]) => !!items?.every(({ checked }) => checked);

/**
 * Ticks made on the phone do not change `percentage`, so they count only through the items.
 */
export const isDone = ({ percentage, checklist }: ChecklistSection) =>
  percentage === 100 || areTicked(checklist);

export const isAllTicked = ({ sections = [] }: Checklist) =>
  sections.every(({ checklist }) => areTicked(checklist));

/** HR has received it, so it can no longer be changed. */
export const isSent = ({ status }: Checklist) => status === 'COMPLETE';

/**
 * Ticking stamps the current time, and unticking removes that stamp but keeps `answerTime`.
 */
const toggled = (item: ChecklistItem): ChecklistItem => ({
  ...item,
  checked: !item.checked,
  newCheckedDate: item.checked ? undefined : now().toISOString(),
});

/** The checklist after a tap on the box of one item. */
export const toggleItem = (
  { sections = [], ...rest }: Checklist,
  sectionId: string,
  itemId: string,
): Checklist => ({
  ...rest,
  sections: sections.map((section) =>
    section.id === sectionId
      ? {
          ...section,
          checklist: section.checklist?.map((item) => (item.id === itemId ? toggled(item) : item)),
        }
      : section,
  ),
});

/**
 * Contains all items, ticked or not, rather than just the changed ones; the dates are left out.
 */
export const submissionOf = ({ sections = [] }: Checklist): ChecklistSubmission => ({
  checklist: sections
    .flatMap(({ checklist = [] }) => checklist)
    .map(({ id, checked }) => ({ id, checked })),
});
