import dayjs from 'dayjs';

import { now } from '../../app/core/clock';
import { refuse } from '../backend';
import { floors } from '../seeds/buildings';
import type { Employee } from '../seeds/employees';
import { DATE, MOMENT, seedOfficeDays, type OfficeDay } from '../seeds/office-days';
import { between } from '../seeds/values';
import { shared } from '../shared';

/** These departments count places by building and reserve several days at once. All others choose one day and see its free places. */
const BY_BUILDING = ['Corporate Office'];
export const isByBuilding = ({ department }: Employee) => BY_BUILDING.includes(department);

export const MOST_IN_A_WEEK = 3;
export const FEWEST_IN_A_MONTH = 8;
/** From this hour on, places for the same day can no longer be confirmed. */
const LAST_HOUR_TO_CONFIRM = 12;

const kept = shared(() => ({ days: seedOfficeDays(), made: 0 }));

export const today = () => now().format(DATE);
const isHeld = ({ status }: OfficeDay) => status === 'APPROVED' || status === 'NEEDAPPROVAL';

export const floorOf = (floorId: string) =>
  floors.find(({ id }) => id === floorId) ?? refuse(400, 'This floor does not exist.');

export const daysOf = ({ id }: Employee) =>
  kept().days.filter(({ employee }) => employee.id === id);

/** The days of a leader's direct reports. */
export const daysOfTeam = ({ id }: Employee) =>
  kept().days.filter(({ employee, confirmed }) => employee.leader === id && confirmed);

/** The reservation of that day, even if it is only picked or waits for approval. */
export const heldDay = (employee: Employee, date: string) =>
  daysOf(employee).find((each) => each.date === date && isHeld(each));

/** The day only if it is confirmed and approved. */
export const sureDay = (employee: Employee, date: string) =>
  daysOf(employee).find(
    (each) => each.date === date && each.confirmed && each.status === 'APPROVED',
  );

/** The approved days of this month. */
export const sureDaysOfMonth = (employee: Employee) =>
  daysOf(employee).filter(
    ({ date, confirmed, status }) =>
      confirmed && status === 'APPROVED' && date.slice(0, 7) === today().slice(0, 7),
  );

/** Counts the days that are reserved in the week of that date. Weeks begin on Monday. */
export function countOfWeek(employee: Employee, date = today()) {
  const first = dayjs(date).subtract((dayjs(date).day() + 6) % 7, 'day');
  const [from, to] = [first.format(DATE), first.add(6, 'day').format(DATE)];
  return daysOf(employee).filter((each) => isHeld(each) && each.date >= from && each.date <= to)
    .length;
}

/** The numbers of free places are invented, since the sandbox does not know everybody who comes. */
export function placesOn(floorId: string, date?: string) {
  if (!date) return { remainSlot: 12, remainBuffer: 4 };
  const taken = kept().days.filter((each) => each.floorId === floorId && each.date === date).length;
  const key = `${floorId} ${date}`;
  const free = [0, 0, 4, 9, 14][between(0, 4, key)] - taken;
  const buffer = between(0, 2, `${key} buffer`) * 3 + Math.min(free, 0);
  return { remainSlot: Math.max(free, 0), remainBuffer: Math.max(buffer, 0) };
}

export const isBuildingFull = (buildingId: string, date: string) =>
  between(0, 5, `${buildingId} ${date} building`) === 0;

/** `isSure` gives a place even where nothing is free. */
export function addDay(employee: Employee, date: string, floorId: string, isSure = false) {
  const { buildingId } = floorOf(floorId);
  if (date < today() || heldDay(employee, date)) refuse(400, 25003);
  const { remainSlot, remainBuffer } = placesOn(floorId, date);
  const isFull = isByBuilding(employee)
    ? isBuildingFull(buildingId, date)
    : remainSlot + remainBuffer === 0;
  if (isFull && !isSure) refuse(400, 25001, 'The floor is full on this day.');
  kept().days.push({
    id: `made-${(kept().made += 1)}`,
    employee,
    date,
    floorId,
    status: isSure || remainSlot > 0 ? 'APPROVED' : 'NEEDAPPROVAL',
    confirmed: isSure,
  });
}

export function removeDays(gone: OfficeDay[]) {
  kept().days = kept().days.filter((each) => !gone.includes(each));
}

/** Removes the reservation of that day, even if it has a code. Returns whether there was one. */
export function cancelDay(employee: Employee, date: string) {
  const gone = daysOf(employee).filter((each) => each.date === date && isHeld(each));
  removeDays(gone);
  return gone.length > 0;
}

export function confirmDay(picked: OfficeDay) {
  const isLate =
    picked.date < today() || (picked.date === today() && now().hour() >= LAST_HOUR_TO_CONFIRM);
  if (isLate) picked.status = 'TIMEOUT';
  picked.confirmed = true;
}

export function decideDay(asked: OfficeDay, status: 'APPROVED' | 'REJECTED') {
  asked.status = status;
  asked.approvedDatetime = now().format(MOMENT);
}
