import dayjs from 'dayjs';

/** Empty for a missing date, which `dayjs` would take for today. */
export const dateText = (date: string | undefined, form: string) =>
  date ? momentOf(date).format(form) : '';

/** A day as fields and tags show it: "05/03/2026". */
export const shownDay = (date?: string) => dateText(date, 'DD/MM/YYYY');

/** A day above lists and in sentences: "05 March 2026", in English whatever the language. */
export const longDay = (date?: string) => dateText(date, 'DD MMMM YYYY');

/** The day and the hour as the server wrote them, whatever the phone's time zone. */
export const dayOf = (time = '') => time.slice(0, 10);
export const hourOf = (time = '') => time.slice(11, 16);

/** The moment that the server means by "2026-03-05 09:00:00.123456 +0700"; without a zone it is the phone's own. */
export const momentOf = (time = '') =>
  dayjs(
    // "2026-03-05T09:00:00.123+07:00" is the only form that every phone can read.
    time
      .replace(' ', 'T')
      .replace(' ', '')
      .replace(/(\.\d{3})\d+/, '$1')
      .replace(/([+-]\d\d)(\d\d)$/, '$1:$2'),
  );
