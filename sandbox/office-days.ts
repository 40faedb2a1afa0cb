import dayjs from 'dayjs';

import { now } from '../app/core/clock';
import type { ReservationStatus } from '../app/features/office-reservation/types';
import { Refusal } from './backend';
import { employees, type Employee } from './employees';
import { buildings, floors } from './meeting-rooms';
import { between, day, oneOf } from './seeds';
import { shared } from './shared';

/** These departments count places by building and reserve several days at once. All others choose one day and see its free places. */
const BY_BUILDING = ['Corporate Office'];
export const isByBuilding = ({ department }: Employee) => BY_BUILDING.includes(department);

/** They may answer the assessment without a reservation, and have none for today and tomorrow. */
export const WHITELISTED = ['dewi'];
/** They have shown today that they may enter, and hold a code for the door. */
export const ASSESSED_TODAY = ['siti', 'ratna'];
/** They come today and tomorrow. */
const COMING = ['nurul', 'nadia', 'slamet', 'aditya', ...ASSESSED_TODAY];

export const MOST_IN_A_WEEK = 3;
export const FEWEST_IN_A_MONTH = 8;
/** From then on nobody can confirm a place for the same day. */
const LAST_HOUR_TO_CONFIRM = 12;

const ISO = 'YYYY-MM-DD';
const MOMENT = 'YYYY-MM-DD HH:mm:ss.SSSSSS ZZ';
const today = () => now().format(ISO);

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

export const floorOf = (floorId: string) => {
  const floor = floors.find(({ id }) => id === floorId);
  const building = buildings.find(({ id }) => id === floor?.buildingId);
  if (!floor || !building) throw new Refusal(400, undefined, 'This floor does not exist.');
  return { ...floor, buildingName: building.name };
};

/** Where somebody usually sits. */
export const usualFloorOf = ({ id }: Employee) =>
  oneOf(
    floors.filter(({ buildingId }) => buildingId === 'tower'),
    `${id} floor`,
  );

const isHeld = ({ status }: OfficeDay) => status === 'APPROVED' || status === 'NEEDAPPROVAL';

function seedDays(): OfficeDay[] {
  const distances = Array.from({ length: 41 }, (_, at) => at - 30);
  return employees.flatMap((employee) =>
    distances.flatMap((distance): OfficeDay[] => {
      const date = day(distance);
      const key = `${employee.id} ${date.format(ISO)}`;
      const isNear = distance === 0 || distance === 1;
      const isComing = isNear && COMING.includes(employee.id);
      const isUndecided = isNear && WHITELISTED.includes(employee.id);
      const isFree = date.day() % 6 === 0 || isUndecided || between(0, 3, key) > 0;
      if (isFree && !isComing) return [];
      const hadToAsk = !isComing && between(0, 2, `${key} asked`) > 0;
      const isRefused = hadToAsk && between(0, 4, `${key} refused`) === 0;
      const isWaiting = hadToAsk && distance > 0 && !isRefused;
      return [
        {
          id: `seed-${employee.id}-${date.format('YYYYMMDD')}`,
          employee,
          date: date.format(ISO),
          floorId: usualFloorOf(employee).id,
          status: isWaiting ? 'NEEDAPPROVAL' : isRefused ? 'REJECTED' : 'APPROVED',
          confirmed: true,
          approvedDatetime:
            hadToAsk && !isWaiting ? day(Math.min(distance, 0) - 2).format(MOMENT) : undefined,
        },
      ];
    }),
  );
}

/** Who comes to the office when, and on which floor: `const days = officeDays()`. */
export const officeDays = shared(() => {
  let days = seedDays();
  let made = 0;

  const ofEmployee = ({ id }: Employee) => days.filter(({ employee }) => employee.id === id);
  const held = (employee: Employee, date: string) =>
    ofEmployee(employee).find((each) => each.date === date && isHeld(each));

  /** Others come as well, more of them than this sandbox knows. */
  function placesOn(floorId: string, date?: string) {
    if (!date) return { remainSlot: 12, remainBuffer: 4 };
    const taken = days.filter((each) => each.floorId === floorId && each.date === date).length;
    const key = `${floorId} ${date}`;
    const free = [0, 0, 4, 9, 14][between(0, 4, key)] - taken;
    const buffer = between(0, 2, `${key} buffer`) * 3 + Math.min(free, 0);
    return { remainSlot: Math.max(free, 0), remainBuffer: Math.max(buffer, 0) };
  }

  const isBuildingFull = (buildingId: string, date: string) =>
    between(0, 5, `${buildingId} ${date} building`) === 0;

  /** `isSure`: for those who get a place where nothing is free. */
  function add(employee: Employee, date: string, floorId: string, isSure = false) {
    const { buildingId } = floorOf(floorId);
    if (date < today() || held(employee, date)) throw new Refusal(400, 25003);
    const { remainSlot, remainBuffer } = placesOn(floorId, date);
    const isFull = isByBuilding(employee)
      ? isBuildingFull(buildingId, date)
      : remainSlot + remainBuffer === 0;
    if (isFull && !isSure) throw new Refusal(400, 25001, 'The floor is full on this day.');
    made += 1;
    days.push({
      id: `made-${made}`,
      employee,
      date,
      floorId,
      status: isSure || remainSlot > 0 ? 'APPROVED' : 'NEEDAPPROVAL',
      confirmed: isSure,
    });
  }

  const remove = (gone: OfficeDay[]) => {
    days = days.filter((each) => !gone.includes(each));
  };

  return {
    all: () => days,
    ofEmployee,
    /** Whatever is reserved on that day, be it only picked or still to be decided. */
    held,
    placesOn,
    isBuildingFull,
    add,
    remove,

    /** The confirmed and approved one, if any. */
    dayOf: (employee: Employee, date: string) =>
      ofEmployee(employee).find(
        (each) => each.date === date && each.confirmed && each.status === 'APPROVED',
      ),

    /** Takes whatever is reserved on that day back, even with a code. True if there was anything. */
    cancelDay(employee: Employee, date: string) {
      const gone = ofEmployee(employee).filter((each) => each.date === date && isHeld(each));
      remove(gone);
      return gone.length > 0;
    },

    confirm(picked: OfficeDay) {
      const isLate =
        picked.date < today() || (picked.date === today() && now().hour() >= LAST_HOUR_TO_CONFIRM);
      if (isLate) picked.status = 'TIMEOUT';
      picked.confirmed = true;
    },

    decide(asked: OfficeDay, status: 'APPROVED' | 'REJECTED') {
      asked.status = status;
      asked.approvedDatetime = now().format(MOMENT);
    },

    /** Those of the present month that nobody has to decide any more. */
    ofMonth: (employee: Employee) =>
      ofEmployee(employee).filter(
        ({ date, confirmed, status }) =>
          confirmed && status === 'APPROVED' && date.slice(0, 7) === today().slice(0, 7),
      ),

    /** How many days of that week are reserved already. */
    countOfWeek(employee: Employee, date = today()) {
      // Weeks begin on Monday.
      const first = dayjs(date).subtract((dayjs(date).day() + 6) % 7, 'day');
      const [from, to] = [first.format(ISO), first.add(6, 'day').format(ISO)];
      return ofEmployee(employee).filter(
        (each) => isHeld(each) && each.date >= from && each.date <= to,
      ).length;
    },
  };
});
