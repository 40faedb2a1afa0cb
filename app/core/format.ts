/** 1234567.8 gives "1,234,567.8"; a text that is not a number gives "0". */
export function addThousandSeparators(value?: number | string) {
  const text = String(value ?? '');
  if (!text || Number.isNaN(Number(text.replaceAll(',', '')))) return '0';
  const [whole, ...fraction] = text.split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.');
}

/** An amount of money: "Rp. 1,250,000". */
export const rupiah = (amount?: number | string) => `Rp. ${addThousandSeparators(amount)}`;

/**
 * The digits of a typed or pasted amount, without decimals: "Rp 1.250.000,00" gives "1250000".
 * Two last digits are decimals if the other separator ("1.250,00") or four digits ("1250,00") stand before them.
 * Otherwise they are not: "Rp 1,20" is "Rp 1,200" after the user has deleted a digit.
 */
export function rupiahDigits(text: string) {
  const digits = text.replace(/\D/g, '');
  return /\..*,\d\d\D*$|,.*\.\d\d\D*$|\d{4}[.,]\d\d\D*$/.test(text) ? digits.slice(0, -2) : digits;
}

const sizes = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** 1536 gives "2KB", with one decimal "1.5KB". */
export function formatBytes(bytes = 0, decimals = 0) {
  if (bytes <= 0) return '0 Bytes';
  const unit = Math.floor(Math.log(bytes) / Math.log(1024));
  return `${Number((bytes / 1024 ** unit).toFixed(Math.max(0, decimals)))}${sizes[unit]}`;
}

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** The time left: "01d : 01h : 01m : 01s". Days and hours are left out if there are none. */
export function msToTime(ms: number) {
  if (!(ms > 0)) return '00m : 00s';
  const seconds = ms / 1000;
  const days = Math.floor(seconds / 86_400);
  const hours = Math.floor((seconds / 3600) % 24);
  return [
    ...(days > 0 ? [`${twoDigits(days)}d`] : []),
    ...(days > 0 || hours > 0 ? [`${twoDigits(hours)}h`] : []),
    `${twoDigits((seconds / 60) % 60)}m`,
    `${twoDigits(seconds % 60)}s`,
  ].join(' : ');
}

/** "Edit Teapot", and only "Edit" when the name is missing. */
export const wordsOf = (...words: (string | number | undefined)[]) =>
  words.filter((word) => word !== undefined && word !== '').join(' ');

/** "hELLO wORLD" gives "Hello World". */
export const toTitleCase = (text: string) =>
  text.replace(/\w\S*/g, (word) => word[0].toUpperCase() + word.slice(1).toLowerCase());

/** "Q&amp;A" gives "Q&A": the server sends the names of menu entries like this. */
export const getDecodedMenuName = (name: string) =>
  name
    .replaceAll('&amp;', '&')
    .replaceAll('&#34;', '"')
    .replaceAll('&lt;', '<')
    .replaceAll('&gt;', '>');
