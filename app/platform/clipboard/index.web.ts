/*
 * Writes text to the browser's clipboard and leaves the outcome to `attempt`.
 */
import { attempt } from '../outcome';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  copy: (text) => attempt(() => navigator.clipboard.writeText(text)),
};
