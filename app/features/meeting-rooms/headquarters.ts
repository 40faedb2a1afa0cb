import { EnvConfig } from '@/core/settings';

import type { Building, Floor } from './types';

const FLOORS_FOR_GUESTS = [21, 25];

/** Meetings with guests are only possible here, and only on two floors. */
export const isHeadquarters = ({ id, name }: Building) =>
  id === EnvConfig.HEADQUARTERS_BUILDING_ID ||
  name?.toLowerCase() === EnvConfig.HEADQUARTERS_BUILDING_NAME.toLowerCase();

export const isForGuests = ({ floorNumber }: Floor) =>
  FLOORS_FOR_GUESTS.includes(Number(floorNumber));
