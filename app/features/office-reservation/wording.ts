import dayjs from 'dayjs';

/** "1st", "12th", "22nd". A name that is no number gets "th" as well. */
export function withOrdinal(name: string | number) {
  const [tens, ones] = String(name).padStart(2, '0').slice(-2);
  const ending = tens === '1' ? undefined : { 1: 'st', 2: 'nd', 3: 'rd' }[ones];
  return `${name}${ending ?? 'th'}`;
}

/** "5th Aug 2021", in English whatever the language. */
export const shortDate = (date?: string) =>
  date ? `${withOrdinal(dayjs(date).date())} ${dayjs(date).format('MMM YYYY')}` : '';

/** "August 5th, 2021", in English whatever the language. */
export const fullDate = (date?: string) =>
  date
    ? `${dayjs(date).format('MMMM')} ${withOrdinal(dayjs(date).date())}, ${dayjs(date).year()}`
    : '';

/** "Tower A - 5th Floor" */
export const placeOf = (
  { buildingName, floorName }: { buildingName?: string; floorName?: string },
  floor: string,
) => [buildingName, floorName && `${withOrdinal(floorName)} ${floor}`].filter(Boolean).join(' - ');
