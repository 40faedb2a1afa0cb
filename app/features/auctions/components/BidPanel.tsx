/*
 * Lets the user choose an amount in a sheet and sends it as a bid. BidForm holds the text, the
 * error and the last highest bid it has seen, and leaves the rules for amounts to the helpers from
 * `amounts`. A valid bid goes up through `onSend` to BidPanel, which dispatches the request. The
 * answer comes back through a callback that either closes the sheet, has the form explain the
 * refusal, or falls back to a toast.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { FieldError } from '@/components/fields/Field';
import { Sheet, SheetTitle } from '@/components/overlays/Sheet';
import { FactRow } from '@/components/text/Facts';
import { addThousandSeparators } from '@/core/format';
import { useProgress } from '@/core/loading/progress';
import { setToaster } from '@/core/overlay-actions';
import { useTexts, type TextKey } from '@/i18n';

import { requestToMakeBid } from '../actions';
import {
  amountOf,
  bidOf,
  canBid,
  canLower,
  lowerBid,
  multiplierText,
  raiseBid,
  typeBid,
  type Bidding,
} from '../amounts';
import { BID_REFUSALS } from '../refusals';

interface Props extends Bidding {
  /** The auction's id. */
  id: string;
  /**
   * Also called after a bid has been accepted while the panel is still open.
   */
  onClose: () => void;
}

export function BidPanel({ id, onClose, ...bidding }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  // A ref, because the callback runs long after the render that made it and must read the present
  // value, not the one captured then.
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const send = (bid: number, explain: (refusal?: TextKey) => void) => {
    // Called without a code when the bid was accepted; the success toast appears whether or not
    // the panel is still open.
    const callback = (errorCode?: number) => {
      const refusal = BID_REFUSALS[errorCode ?? 0];
      if (errorCode === undefined)
        dispatch(setToaster({ title: t('auction.bid_success'), type: 'SUCCESS' }));
      if (isOpen.current) return refusal ? explain(refusal) : onClose();
      // A user who has closed the panel meanwhile must still learn that the bid was refused.
      if (refusal) dispatch(setToaster({ title: t(refusal), type: 'FAIL' }));
    };
    dispatch(requestToMakeBid({ id, bid, callback }));
  };

  return (
    <Sheet blurBackground onClose={onClose} childrenStyle={styles.panel}>
      <SheetTitle>{t('auction.place_your_bid')}</SheetTitle>
      <BidForm {...bidding} id={id} onSend={send} />
    </Sheet>
  );
}

interface FormProps extends Bidding {
  id: string;
  /** `explain` is called when the bid was refused. */
  onSend: (bid: number, explain: (refusal?: TextKey) => void) => void;
}

/** The longest amount, with commas, that a JavaScript number still holds exactly. */
const LONGEST = 19;

function BidForm({ id, onSend, ...bidding }: FormProps) {
  const t = useTexts();
  // Progress is looked up by the same action and auction id that BidPanel dispatches, so a panel
  // that is closed and reopened still finds its bid running.
  const isLoading = useProgress(requestToMakeBid, id) === 'running';
  const { highestBid, multiplier } = bidding;
  const [text, setText] = useState(addThousandSeparators(highestBid));
  const [error, setError] = useState<TextKey>();
  const [isTyping, setIsTyping] = useState(false);
  const [base, setBase] = useState(highestBid);
  // A new highest bid is taken in during render, so the outdated text is never painted. `setBase`
  // makes the condition false on the next pass; without it the component would render endlessly.
  if (base !== highestBid) {
    setBase(highestBid);
    // When the highest bid rises from 100,000 to 120,000, a text of 150,000 stays and one of
    // 110,000 or exactly 120,000 is replaced, unless the field has the focus. Text without a
    // readable amount counts as 0.
    const isHigher = (amountOf(text) ?? 0) > highestBid;
    // Do not replace the text while the user types: the next digit would be added to the new amount.
    if (!isHigher && !isTyping) setText(addThousandSeparators(highestBid));
    // A refusal still applies, and explains why the amount has changed. While a bid is sent, the new amount may be it.
    if (!error || error === 'auction.invalid_format')
      setError(!isHigher && isTyping && !isLoading ? 'auction.should_be_higher' : undefined);
  }

  const type = (typed: string) => {
    const next = typeBid(typed, bidding);
    // 19 characters are 15 digits and four commas, up to 999,999,999,999,999. Longer input is
    // ignored as a whole, so the field keeps its previous text and error.
    if (next.text.length > LONGEST) return;
    setText(next.text);
    setError(next.error);
  };
  // Takes `raiseBid` or `lowerBid`. Clearing the error matters, since a refusal would otherwise
  // keep the bid button disabled.
  const step = (change: typeof raiseBid) => {
    setText(change(text, bidding));
    setError(undefined);
  };
  // `setError` travels along as `explain`, so a refusal appears under the field and blocks sending
  // until the user types or steps to another amount.
  const send = () => {
    const bid = bidOf(text, bidding);
    if (bid === undefined) setError('auction.invalid_format');
    else onSend(bid, setError);
  };

  return (
    <>
      <FactRow label={t('auction.multipliers')}>{multiplierText(multiplier)}</FactRow>
      <View style={styles.steps}>
        <Button
          style={styles.step}
          disabled={!canLower(text, bidding)}
          onPress={() => step(lowerBid)}
        >
          −
        </Button>
        <View style={styles.amount}>
          <CustomTextInput
            isFigure
            aria-label="Rp."
            value={text}
            onChangeText={type}
            onFocus={() => setIsTyping(true)}
            onBlur={() => setIsTyping(false)}
            keyboardType="number-pad"
            hasError={!!error}
          />
        </View>
        <Button style={styles.step} onPress={() => step(raiseBid)}>
          +
        </Button>
      </View>
      {error && <FieldError text={t(error)} />}
      <Button filled disabled={!!error || isLoading || !canBid(text, bidding)} onPress={send}>
        {t(isLoading ? 'general.please_wait' : 'auction.bid_now')}
      </Button>
    </>
  );
}

/**
 * The step buttons have a fixed width without side padding, and the amount takes the rest of the
 * row.
 */
const styles = StyleSheet.create({
  panel: { gap: 16 },
  steps: { flexDirection: 'row', gap: 12 },
  step: { width: 48, paddingHorizontal: 0 },
  amount: { flex: 1 },
});
