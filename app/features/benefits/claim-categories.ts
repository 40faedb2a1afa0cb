import { toTitleCase } from '@/core/format';
import type { TextKey } from '@/i18n';

import type { ClaimCategory, ClaimFormCategory } from './claim-types';

// Leave is written in five ways, each in its place. All of them come from here.

/** The categories in the order in which they are offered. */
export const formCategories: ClaimFormCategory[] = [
  'EDUCATION',
  'WELLNESS',
  'TRAVEL',
  'PENSION',
  'LEAVES',
];

export const ofForm = (category: ClaimCategory): ClaimFormCategory =>
  category === 'LEAVE' ? 'LEAVES' : category;

export const ofServer = (type: ClaimFormCategory): ClaimCategory =>
  type === 'LEAVES' ? 'LEAVE' : type;

/** The category as the amount check knows it; `isSaved` for what has been claimed before. */
export function ofCheck(type: ClaimFormCategory, isSaved: boolean) {
  if (type === 'LEAVES') return isSaved ? 'Leave' : 'LEAVE';
  return toTitleCase(type);
}

const titles = {
  EDUCATION: 'claims.category.education',
  WELLNESS: 'claims.category.wellness',
  TRAVEL: 'claims.category.travel',
  PENSION: 'claims.category.pension',
  LEAVES: 'claims.category.leaves',
} as const;

export const titleOf = (type: ClaimFormCategory) => titles[type];

const entryTitles = {
  EDUCATION: 'claims.claim_status_card_item.education.title',
  WELLNESS: 'claims.claim_status_card_item.wellness.title',
  TRAVEL: 'claims.claim_status_card_item.travel.title',
  PENSION: 'claims.claim_status_card_item.pension.title',
  LEAVE: 'claims.claim_status_card_item.leave.title',
} as const;

/** How the list of what has been claimed names a category. */
export const entryTitleOf = (category: ClaimCategory): TextKey | undefined => entryTitles[category];
