import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { onReloadShown } from '@/core/loading/data-version';
import { Colors } from '@/core/theme';
import { inFront } from '@/platform/in-front';

/** An address, a picture of `Images`, or what `useRemotePicture` gives. */
export type PictureSource = string | number | { uri?: string; headers?: Record<string, string> };

export interface PictureProps {
  source: PictureSource | undefined;
  /** Stands there when the picture is missing or cannot be loaded. */
  placeholder?: PictureSource;
  /** Says what it shows. Without it the picture is decoration, and screen readers pass it by. */
  label?: string;
  /** The whole picture in its box, or the whole box filled. */
  fit?: 'contain' | 'cover';
  /** Which part of a picture that is too large for its box stays: the middle when left out. */
  keeps?: 'bottom';
  /** The colour of its place until it has come. A pale one when left out, where it fills the box. */
  ground?: string;
  /** Receives the picture's width and height. Only their ratio counts: Android tells how large it is drawn. */
  onLoad?: (size: { width: number; height: number }) => void;
  /** Called when it cannot be loaded. */
  onFail?: () => void;
}

/** The backend may send null where there is none. */
export const addressOf = (source: PictureSource | null | undefined) =>
  typeof source === 'object' ? source?.uri : source;

export const groundOf = ({ ground, fit }: PictureProps) =>
  ground ?? (fit === 'cover' ? Colors.PLACEHOLDER_COLOR : undefined);

const retries = new Set<() => void>();

/** Asks again for all pictures that could not be loaded. A pull that reloads a screen calls it. */
export const reloadPictures = () => retries.forEach((retry) => retry());

/** How often the user has left the app. */
let absences = 0;
AppState.addEventListener('change', (state) => {
  if (state === 'background') absences += 1;
});

export function usePlaceholder({ source, placeholder, onFail }: PictureProps) {
  const [failed, setFailed] = useState<string | number>();
  const seenAbsences = useRef(absences);
  // The connection may have been lost only for a moment.
  useEffect(() => {
    if (failed === undefined) return;
    const retry = () => setFailed(undefined);
    // An iPhone breaks off what loads while the user is away, and may tell it only when they are back.
    if (seenAbsences.current !== absences) void inFront().then(retry);
    seenAbsences.current = absences;
    const stop = onReloadShown(retry);
    retries.add(retry);
    return () => {
      stop();
      retries.delete(retry);
    };
  }, [failed]);
  const address = addressOf(source);
  return {
    shown: address && address !== failed ? source : placeholder,
    onError: () => {
      setFailed(address);
      onFail?.();
    },
  };
}
