/*
 * Shows what the seat costs and whether the fee covers one way or both. The view sends nothing
 * itself: both buttons only call back, and the parent confirms or cancels the seat.
 */
import { StyleSheet } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { SubHeading, Caption } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { SELF_ASSESSMENT } from '../test-ids';
import type { ShuttleReservation } from '../types';
import { StepCard } from './StepCard';

/**
 * The fields of the booking are optional, so the view can render before they are all known.
 */
interface Props extends Partial<ShuttleReservation> {
  onCancel: () => void;
  onConfirm: () => void;
}

/** Shows the price of the seat before the user confirms it. */
export function ShuttleCarConfirmationView({ pickUp, dropOff, totalFee = 0, ...props }: Props) {
  // "Two way" needs both legs; a single one gives "One way". A booking with both and a `totalFee`
  // of 20000 shows "Two way" and "Rp. 20000", without separators. A fee that is undefined shows as
  // 0.
  const t = useTexts();
  const ids = SELF_ASSESSMENT.SELF_ASSESSMENT_CONFIRMATION_VIEW;
  useScreenTag('Shuttle Car Confirmation View');
  return (
    <StepCard
      picture={Images.illustration.self_assessment.shuttle_car_confirmation}
      title={t('self_assessment.shuttle_car_confirmation_heading')}
      text={t('self_assessment.shuttle_car_confirmation_question')}
    >
      <Caption weight="bold" align="center">
        {`${pickUp && dropOff ? 'Two way' : 'One way'} tariff & you will deducted on the following month wages:`}
      </Caption>
      <SubHeading weight="bold" align="center">{`Rp. ${totalFee}`}</SubHeading>
      <ButtonRow style={styles.buttons}>
        <Button testID={ids.BTN_CANCEL} onPress={props.onCancel}>
          {t('general.cancel')}
        </Button>
        <Button filled testID={ids.BTN_CONFIRM} onPress={props.onConfirm}>
          {t('general.confirm')}
        </Button>
      </ButtonRow>
    </StepCard>
  );
}

/**
 * Comes on top of the spacing that the card puts between its children.
 */
const styles = StyleSheet.create({ buttons: { marginTop: 8 } });
