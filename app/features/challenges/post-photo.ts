import type { PickedFile } from '@/platform/files/types';

/** In bytes. */
const TOO_LARGE = 10_000_000;

export const isGoodPhoto = ({ mime, size }: PickedFile) =>
  /\/(jpe?g|png)$/i.test(mime) && size < TOO_LARGE;
