import type { TextKey } from '@/i18n';

import type { Floor } from './types';

interface Chosen {
  /** Undefined until the user has chosen one. */
  floor?: Floor;
  /** Several days are reserved at once: then the places of the building count, not those of the floor. */
  isMultiple: boolean;
  /** Whether the building has no place left on any of the chosen days. */
  isBuildingFull: boolean;
  /** Whether the user gets a place on a full floor. */
  isPrivileged: boolean;
  /** False for guests, who have no leader to approve extra places. */
  isCompanyUser: boolean;
}

/** Whether the chosen days can be reserved on the chosen floor, and what to say about its places. */
export function placesOf(chosen: Chosen): { canAdd: boolean; problem?: TextKey } {
  const { floor, isMultiple, isBuildingFull, isPrivileged, isCompanyUser } = chosen;
  if (isMultiple)
    return {
      canAdd: !!floor,
      problem: isBuildingFull && !isPrivileged ? 'reservation.building_overcapacity' : undefined,
    };
  if (!floor) return { canAdd: false };
  const { remainSlot = 0, remainBuffer = 0 } = floor;
  const canAsk = isCompanyUser && (isPrivileged || remainBuffer > 0);
  const canAdd = remainSlot > 0 || canAsk;
  if (isPrivileged || remainSlot > 0) return { canAdd };
  const explained = remainBuffer > 0 ? 'max_slot_capacity' : 'max_total_capacity';
  return { canAdd, problem: `reservation.calendar.error.${explained}` };
}
