import { toTitleCase } from '@/core/format';
import type { TextKey } from '@/i18n';

import type { ClaimCategory, ClaimFormCategory } from './claim-types';

// Leave is spelled in five ways, depending on the call. All of them are defined here.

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

/** The category as the amount check spells it; `isSaved` for an earlier claim. */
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

/** The name of a category in the list of claims. */
export const entryTitleOf = (category: ClaimCategory): TextKey | undefined => entryTitles[category];
