import dayjs from 'dayjs';

/** In fields and tags: "05/03/2026". */
export const shownDay = (date: string) => dayjs(date).format('DD/MM/YYYY');

/** Above lists and in sentences: "05 March 2026", in English whatever the language. */
export const longDay = (date: string) => dayjs(date).format('DD MMMM YYYY');

/** The day and the hour as the server wrote them, whatever the phone's time zone. */
export const dayOf = (time: string) => time.slice(0, 10);
export const hourOf = (time: string) => time.slice(11, 16);
