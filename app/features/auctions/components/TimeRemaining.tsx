import { useEffect, useEffectEvent, useRef } from 'react';

import { momentOf } from '@/components/text/dates';
import { msToTime } from '@/core/format';
import { useTime } from '@/core/use-time';

import { AuctionFigure } from './AuctionFigure';

interface Props {
  label: string;
  endTime: string;
  /** Shown when the time is over. */
  overText: string;
  /** Whether the backend has told how it ended. */
  isSettled?: boolean;
  /** Called when the time runs out on the screen, and again until it is settled. */
  onEnd: () => void;
}

/** Seconds after the end. Clocks differ, and the backend may take a moment to name the winner. */
const TIMES_TO_ASK = [0, 5, 30];

export function TimeRemaining({ label, endTime, overText, isSettled, onEnd }: Props) {
  const timeLeft = momentOf(endTime).diff(useTime());
  const isOver = !(timeLeft > 0);
  const wasRunning = useRef(false);
  const tell = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isOver) wasRunning.current = true;
    if (!isOver || !wasRunning.current || isSettled) return;
    const timers = TIMES_TO_ASK.map((seconds) => setTimeout(() => tell(), seconds * 1000));
    return () => timers.forEach(clearTimeout);
  }, [isOver, isSettled]);
  return <AuctionFigure label={label} value={isOver ? overText : msToTime(timeLeft)} />;
}
