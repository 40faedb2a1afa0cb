import type { TextKey } from '@/i18n';

/** The auction has been withdrawn. */
export const NOT_AVAILABLE = 50020;

/** Why a bid was refused, by code. */
export const BID_REFUSALS: Record<number, TextKey | undefined> = {
  50010: 'auction.sorry_highest',
  50011: 'auction.invalid_format',
  50012: 'auction.should_be_higher',
};
