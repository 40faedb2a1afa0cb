import { addThousandSeparators } from '@/core/format';

/** An amount as the benefits programme writes it: "Rp 1,250,000". */
export const rp = (amount?: number | string) => `Rp ${addThousandSeparators(amount)}`;
