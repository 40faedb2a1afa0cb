import dayjs from 'dayjs';

/** "HH:mm"; an end of 00:00 is the midnight that ends the day. */
export interface Times {
  start?: string;
  end?: string;
}

const DAY = 24 * 60;

const minutesOf = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number);
  return hours * 60 + minutes;
};

/** The length is in minutes: 0 as long as there is none. */
export function judgeTimes({ start, end }: Times, maxHours = Infinity) {
  if (!start || !end) return { length: 0, isInvalid: false, isTooLong: false };
  const isInvalid = start === end || (end !== '00:00' && start > end);
  const length = isInvalid ? 0 : (minutesOf(end) || DAY) - minutesOf(start);
  return { length, isInvalid, isTooLong: length > maxHours * 60 };
}

/** The first and the last moment as the backend wants them, for a day "YYYY-MM-DD". */
export function momentsOf(date: string, start: string, end: string): [from: string, to: string] {
  const lastDay = end === '00:00' ? dayjs(date).add(1, 'day').format('YYYY-MM-DD') : date;
  return [`${date} ${start}:00`, `${lastDay} ${end}:00`];
}
