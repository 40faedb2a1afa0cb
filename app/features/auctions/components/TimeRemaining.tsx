import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef } from 'react';

import { msToTime } from '@/core/format';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { AuctionFigure } from './AuctionFigure';

interface Props {
  endTime: string;
  /** Called when it ends before the user's eyes. */
  onEnd: () => void;
}

export function TimeRemaining({ endTime, onEnd }: Props) {
  const t = useTexts();
  const timeLeft = dayjs(endTime).diff(useTime());
  const isOver = !(timeLeft > 0);
  const wasOver = useRef(isOver);
  const tell = useEffectEvent(onEnd);
  useEffect(() => {
    if (isOver && !wasOver.current) tell();
    wasOver.current = isOver;
  }, [isOver]);
  return (
    <AuctionFigure
      label={t('auction.time_remaining')}
      value={isOver ? t('general.closed') : msToTime(timeLeft)}
    />
  );
}
