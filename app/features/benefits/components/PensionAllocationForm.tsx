/*
 * Lets the user type a yearly pension allocation and sends it as a claim. The input is kept as
 * plain digits, turned into a number for the checks and formatted again for display. ClaimFrame
 * calls check on submission, which either shows an alert or hands the amounts and the request to
 * the submit function from useClaim.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Card } from '@/components/layout/Card';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';

import { postPension } from '../claim-actions';
import { increase, numberOf, thousandSeparator } from '../claim-amounts';
import { typedAmount } from '../claim-rows';
import { isEditable } from '../claim-status';
import type { ClaimItem } from '../claim-types';
import { earlierAmount, useClaim, type ClaimFormProps } from '../use-claim';
import { ClaimFrame } from './ClaimFrame';
import { InfoTitleCard } from './InfoTitleCard';

/**
 * The same figure is written out in the alert and in the information box below, so the three must
 * change together. Exactly 250,000 is accepted, 249,999 is not.
 */
const LEAST = 250_000;

interface Props extends ClaimFormProps {
  saved?: ClaimItem;
}

export function PensionAllocationForm({ saved, ...form }: Props) {
  const { claim, funds } = form;
  const dispatch = useDispatch();
  const submit = useClaim(form);
  // Kept as text so that the field can be empty; an empty text also stays empty in the field,
  // which lets the placeholder appear instead of a lone "Rp".
  const [digits, setDigits] = useState(String(saved?.amount ?? ''));
  const amount = numberOf(digits);
  const isChangeable = isEditable(claim.stats);

  const check = () => {
    if (amount < LEAST)
      dispatch(
        showCustomAlert({
          type: 'GENERAL_CLOSABLE',
          icon: Images.illustration.meeting_rooms.warning,
          title: 'Sorry, your allocation is less than the minimum allocation',
          body: 'Please allocate Rp 250,000 or more as your pension',
        }),
      );
    else
      submit({
        total: amount,
        amount: increase(amount, earlierAmount(funds, claim)),
        // The request carries the whole allocation, not the increase over the earlier amount that
        // is worked out above.
        send: (callback) => postPension({ formData: { amount }, callback }),
      });
  };
  // Submitting needs an amount that differs from the saved one.
  return (
    <ClaimFrame {...form} canSubmit={amount !== numberOf(saved?.amount)} onSubmit={check}>
      <InfoTitleCard title="Minimum allocation is Rp 250,000" />
      <Card>
        <Field label="Amount" required>
          <CustomTextInput
            testID="input"
            inputMode="numeric"
            placeholder="Rp"
            disableMidEdit
            disabled={!isChangeable}
            value={digits && `Rp ${thousandSeparator(digits)}`}
            onChangeText={(text) => setDigits(typedAmount(text))}
          />
        </Field>
      </Card>
    </ClaimFrame>
  );
}
