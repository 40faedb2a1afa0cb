import { addThousandSeparators } from '@/core/format';

/** "Rp 1,250,000" */
export const rp = (amount?: number | string) => `Rp ${addThousandSeparators(amount)}`;
