import type { TextKey } from '@/i18n';

import type { Floor } from './types';

interface Chosen {
  /** Undefined as long as none is chosen. */
  floor?: Floor;
  /** Whether the building's places count in place of the floor's. */
  isMultiple: boolean;
  /** Whether the building has no place left on any of the chosen days. */
  isBuildingFull: boolean;
  /** Whether the user may come even where nothing is free. */
  isPrivileged: boolean;
  /** Guests get no place from a leader. */
  isCompanyUser: boolean;
}

/** Whether the chosen days can be reserved on the chosen floor, and what there is to say about its places. */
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
