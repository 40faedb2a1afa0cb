import type { ReservationStatus } from '../../app/features/office-reservation/types';
import { floors } from './buildings';
import { employees, type Employee } from './employees';
import { between, day, oneOf } from './values';

export interface OfficeDay {
  id: string;
  employee: Employee;
  date: string;
  floorId: string;
  status: ReservationStatus;
  /** False while it is only picked on the calendar. */
  confirmed: boolean;
  /** When the leader decided. */
  approvedDatetime?: string;
}

export const DATE = 'YYYY-MM-DD';
export const MOMENT = 'YYYY-MM-DD HH:mm:ss.SSSSSS ZZ';

/** These employees may answer the assessment without a reservation, and have none for today and tomorrow. */
export const WHITELISTED = ['dewi'];
/** These employees have shown today that they may enter, and hold a code for the door. */
export const ASSESSED_TODAY = ['siti', 'ratna'];
/** These employees come today and tomorrow. */
const COMING = ['nurul', 'nadia', 'slamet', 'aditya', ...ASSESSED_TODAY];

/** Where somebody usually sits. */
export const usualFloorOf = ({ id }: Employee) =>
  oneOf(
    floors.filter(({ buildingId }) => buildingId === 'tower'),
    `${id} floor`,
  );

function seedDay(employee: Employee, distance: number): OfficeDay[] {
  const date = day(distance);
  const key = `${employee.id} ${date.format(DATE)}`;
  const isNear = distance === 0 || distance === 1;
  const isComing = isNear && COMING.includes(employee.id);
  const isUndecided = isNear && WHITELISTED.includes(employee.id);
  const isFree = date.day() % 6 === 0 || isUndecided || between(0, 3, key) > 0;
  if (isFree && !isComing) return [];
  const hadToAsk = !isComing && between(0, 2, `${key} asked`) > 0;
  const isRefused = hadToAsk && between(0, 4, `${key} refused`) === 0;
  const isWaiting = hadToAsk && distance > 0 && !isRefused;
  const isDecided = hadToAsk && !isWaiting;
  return [
    {
      id: `seed-${employee.id}-${date.format('YYYYMMDD')}`,
      employee,
      date: date.format(DATE),
      floorId: usualFloorOf(employee).id,
      status: isWaiting ? 'NEEDAPPROVAL' : isRefused ? 'REJECTED' : 'APPROVED',
      confirmed: true,
      approvedDatetime: isDecided ? day(Math.min(distance, 0) - 2).format(MOMENT) : undefined,
    },
  ];
}

/** The office days of the last month, and of the ten days to come. */
export const seedOfficeDays = () =>
  employees.flatMap((employee) =>
    Array.from({ length: 41 }, (_, at) => seedDay(employee, at - 30)).flat(),
  );
