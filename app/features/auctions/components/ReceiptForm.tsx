/*
 * Collects the name, phone number, shipping address and payment receipt of an auction's winner and
 * sends them as a claim. The three text fields live in local state, while the receipt's id stays
 * in the parent's record and comes back through the `winner` prop. From these values a complete
 * claim is derived on every render, and while there is none the submit button is disabled. After a
 * successful submission the parent is told first, then the screen closes and an alert confirms it.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { Caption } from '@/components/text/Typography';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { EnvConfig } from '@/core/settings';
import { Images } from '@/core/theme';
import { validateTelephone } from '@/core/validations';
import { useTexts } from '@/i18n';

import { onSubmitDetails } from '../actions';
import type { AuctionWinner } from '../types';
import { ClaimDetails } from './ClaimDetails';
import { ReceiptBox } from './ReceiptBox';

interface Props {
  /** The auction's id. */
  id: string;
  winner: AuctionWinner;
  /**
   * Must end up changing `winner.paymentReceipt`, since the form keeps no copy of the receipt's
   * id. Undefined stands for no receipt.
   */
  onChangeReceipt: (receipt?: string) => void;
  onSubmitted: () => void;
}

export function ReceiptForm({ id, winner, onChangeReceipt, onSubmitted }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  // The record only gives the starting values. A later change of `winner`, such as a new receipt
  // id, leaves what the user has typed untouched.
  const [name, setName] = useState(winner.name ?? '');
  const [phone, setPhone] = useState(winner.phoneNumber ?? '');
  const [address, setAddress] = useState(winner.address ?? '');
  const image = winner.paymentReceipt;
  // A number from the backend is always valid, whatever its format.
  const isPhoneGood = phone === winner.phoneNumber || validateTelephone(phone);
  // Undefined until all four parts are there, so its presence alone decides whether the form can
  // be sent. A name of three spaces trims to an empty string and blocks it, as does a missing
  // receipt.
  const claim =
    name.trim() && phone && isPhoneGood && address.trim() && image
      ? { name, phoneNumber: phone, address, image }
      : undefined;

  // Handed over with the submit action as its callback, not called on the press itself, so the
  // form stays open with its values until then.
  const tellSuccess = () => {
    onSubmitted();
    // Back to the auction.
    close();
    const email = EnvConfig.AUCTION_MAILBOX;
    dispatch(
      showCustomAlert({
        type: 'GENERAL_NON_CLOSABLE',
        icon: Images.illustration.reservation.success,
        title: t('auction.payment_receipt_submitted'),
        body: [
          t('auction.payment_receipt_submitted_para_1'),
          t('auction.payment_receipt_submitted_para_2', { email }),
        ].join('\n\n'),
        primaryButtonTitle: t('auction.back_to_auction_list'),
      }),
    );
  };
  // The check on `claim` also narrows its type, so that the spread holds the four required fields.
  const submit = () => claim && dispatch(onSubmitDetails({ id, ...claim, callback: tellSuccess }));

  return (
    <Form
      footer={
        <Button filled disabled={!claim} onPress={submit}>
          {t('general.submit')}
        </Button>
      }
    >
      <ClaimDetails {...winner} />
      <Caption>{t('auction.upload_your_receipt')}</Caption>
      <Field label={t('general.full_name')} required>
        <CustomTextInput
          value={name}
          onChangeText={setName}
          placeholder={t('general.full_name')}
          textContentType="name"
        />
      </Field>
      <Field label={t('general.phone_number')} required>
        <CustomTextInput
          value={phone}
          onChangeText={setPhone}
          placeholder={t('general.phone_number')}
          keyboardType="phone-pad"
          textContentType="telephoneNumber"
        />
      </Field>
      <Field label={t('auction.shipping_address')} required>
        <CustomTextArea
          value={address}
          onChangeText={setAddress}
          placeholder={t('auction.shipping_address')}
        />
      </Field>
      <ReceiptBox auctionId={id} receipt={image} onChange={onChangeReceipt} />
    </Form>
  );
}
