import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

import { noteChange } from '@/core/changes';
import { setToaster } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

/** Takes the place of the panel when the auction has ended: whoever wants to bid has to hear it. */
export function BiddingOver({ onTold }: { onTold: () => void }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const tell = useEffectEvent(() => {
    // The list still shows this auction among those that run.
    noteChange();
    dispatch(setToaster({ title: t('auction.has_ended'), type: 'FAIL' }));
    onTold();
  });
  useEffect(() => tell(), []);
  return null;
}
