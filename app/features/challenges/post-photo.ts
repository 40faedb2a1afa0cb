/*
 * Accepts JPEG and PNG photos of fewer than 10,000,000 bytes, going by the MIME type.
 */
import type { PickedFile } from '@/platform/files/types';

const TOO_MANY_BYTES = 10_000_000;

export const isGoodPhoto = ({ mime, size }: PickedFile) =>
  /\/(jpe?g|png)$/i.test(mime) && size < TOO_MANY_BYTES;
