import dayjs, { type Dayjs } from 'dayjs';

/** A text that names no time zone means the phone's own. */
const startOf = (startDatetime = '') => dayjs(startDatetime.replace(' ', 'T'));

/** Mentors may change a session until it starts. */
export const isBeforeStart = (time: Dayjs, start?: string) => time.isBefore(startOf(start));
/** Others may come and go until a session has started. */
export const isAfterStart = (time: Dayjs, start?: string) => time.isAfter(startOf(start));
