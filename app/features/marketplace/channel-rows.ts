import { validateURL } from '@/core/validations';

import type { BuyingChannel, ProductBuyingChannel } from './types';

/** One shop of a product, while its seller edits it. */
export interface ChannelRow {
  channel?: BuyingChannel;
  url: string;
  /** Another row already has this shop. */
  isRepeated?: boolean;
  isUrlWrong?: boolean;
}

export const rowsOf = (channels?: ProductBuyingChannel[] | null): ChannelRow[] =>
  (channels ?? []).map(({ buyingChannel, url }) => ({ channel: buyingChannel, url: url ?? '' }));

export const isFilled = ({ channel, url, isRepeated }: ChannelRow) =>
  !!channel && !!url.trim() && !isRepeated;

export const editRow = (rows: ChannelRow[], at: number, change: Partial<ChannelRow>) =>
  rows.map((row, index) => (index === at ? { ...row, ...change } : row));

export function chooseChannel(rows: ChannelRow[], at: number, channel: BuyingChannel) {
  if (rows[at].channel?.id === channel.id) return rows;
  const isRepeated = rows.some((row, index) => index !== at && row.channel?.id === channel.id);
  return withoutOldWarnings(editRow(rows, at, { channel, url: '', isRepeated, isUrlWrong: false }));
}

export const removeRow = (rows: ChannelRow[], at: number) =>
  withoutOldWarnings(rows.filter((_, index) => index !== at));

/** A row is no longer a repeat once the other row is gone or has another shop. */
const withoutOldWarnings = (rows: ChannelRow[]) =>
  rows.map((row) =>
    row.isRepeated && !rows.some((other) => other !== row && other.channel?.id === row.channel?.id)
      ? { ...row, isRepeated: false }
      : row,
  );

export const markWrongAddresses = (rows: ChannelRow[]) =>
  rows.map((row) => ({ ...row, isUrlWrong: !validateURL(row.url) }));
