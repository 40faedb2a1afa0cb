import type { ImageSourcePropType } from 'react-native';

import { Colors, Images } from '@/core/theme';

/** The status of all claims of the year. "Rejected" and "to be sent again" look the same. */
const statuses = ['submitted', 'verified', 'approved', 'resubmission', 'rejected'] as const;
export type ClaimStatus = (typeof statuses)[number];

/** Undefined for a status that has no text, such as a draft. */
export const claimStatusOf = (status = ''): ClaimStatus | undefined =>
  statuses.find((known) => known === status.toLowerCase());

/** Claims can be changed until they are reviewed, and again after they were rejected. */
export const isEditable = (status?: string) =>
  status === undefined || ['draft', 'rejected'].includes(status.toLowerCase());

export const isDraft = (status = '') => status === '' || status === 'DRAFT';

interface Look {
  icon: ImageSourcePropType;
  color: string;
  meaning: 'good' | 'waiting' | 'bad' | 'neutral';
}

export function statusLook(status: ClaimStatus) {
  const { ic_clock, ic_done, ic_double_check, ic_reload } = Images.icons.general;
  const again: Look = { icon: ic_reload, color: Colors.ERROR_RED_COLOR, meaning: 'bad' };
  const looks: Record<ClaimStatus, Look> = {
    submitted: { icon: ic_clock, color: Colors.TEXT_ASH, meaning: 'neutral' },
    verified: { icon: ic_done, color: Colors.TEXT_AMBER_COLOR, meaning: 'waiting' },
    approved: { icon: ic_double_check, color: Colors.ICON_GREEN_COLOR, meaning: 'good' },
    resubmission: again,
    rejected: again,
  };
  return looks[status];
}
