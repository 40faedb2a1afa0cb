/*
 * Builds the address of an auction's picture from its file name.
 */
import { EnvConfig } from '@/core/settings';

/**
 * Encoding keeps the name one path segment: `a b/c.png` becomes `a%20b%2Fc.png`.
 */
export const auctionPicture = (file: string) =>
  `${EnvConfig.BASE_URL}/auction/image/${encodeURIComponent(file)}`;
