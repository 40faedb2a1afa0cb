import type { Progress } from '@/core/loading/progress';

/** The result of `useList` or `useRecord`. */
interface Part {
  progress: Progress;
  onReload: () => void;
  rows?: unknown;
  value?: unknown;
}

const isThere = ({ progress, rows, value }: Part) => progress === 'idle' || (rows ?? value) != null;

/** Combines everything that a form needs into one record for `Loaded`. */
export function together<Value>(parts: Part[], whole: () => Value) {
  const missing = parts.filter((part) => !isThere(part));
  // A reply without data counts as a failure.
  const failed = missing.filter(({ progress }) => progress === 'failed' || progress === 'done');
  const progress: Progress = failed.length > 0 ? 'failed' : 'running';
  return {
    value: missing.length === 0 ? whole() : undefined,
    progress,
    onReload: () => failed.forEach((part) => part.onReload()),
  };
}
