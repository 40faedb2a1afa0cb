/*
 * Derives the texts shown for a member, with "N/A" in place of missing values.
 */
import { momentOf } from '@/components/text/dates';
import type { Translate } from '@/i18n';

import type { MemberFilter, MemberListEntry } from './types';

export const MISSING = 'N/A';

/** The lines below a member's name. They show what the list is filtered by. */
export function detailOf(member: MemberListEntry, params: MemberFilter, t: Translate) {
  const { submitTime, diseases, employeeID } = member;
  const line = (label: string, value?: string) => (value ? `${label}: ${value}` : MISSING);
  // `submit: true` wins over the condition, so an "UNWELL" list with it shows times. `submit:
  // false` falls through.
  if (params.submit || params.condition === 'GOOD')
    return line(t('general.time_submission'), submitTime && momentOf(submitTime).format('hh:mm A'));
  // An empty list gives "-", but a missing one gives "N/A".
  if (params.condition === 'UNWELL')
    return line(t('general.diseases'), diseases && (diseases.filter(Boolean).join(', ') || '-'));
  return line(t('general.employee_id'), employeeID);
}

export const nameOf = ({ name }: MemberListEntry) => name || MISSING;
