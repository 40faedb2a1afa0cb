/*
 * Confirms a booked seat with its time, day, direction and place, and a button that calls back to
 * the parent. Missing parts of the booking are left out or replaced, so the card still renders
 * with an incomplete one.
 */
import dayjs from 'dayjs';

import { Button } from '@/components/buttons/Button';
import { Caption, Display, Text } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { now } from '@/core/clock';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { SELF_ASSESSMENT } from '../test-ids';
import type { ShuttleReservation } from '../types';
import { StepCard } from './StepCard';

interface Props extends Partial<ShuttleReservation> {
  onSubmit: () => void;
}

/** When and where the car leaves. */
export function ShuttleCarSuccessView({ onSubmit, ...booking }: Props) {
  const t = useTexts();
  const { pickUp, dropOff, routeName: location } = booking;
  // A booking with a departure shows only that time; the return time stands in when there is no
  // departure.
  const time = booking.departTime || booking.returnTime;
  // Keeps the part before the first blank, so a time after the date is dropped. Without a date the
  // card shows the current day from the app's clock.
  const date = booking.reserveDate?.split(' ')[0];
  // Used when not both legs are booked.
  const oneWay = pickUp ? 'general.pick_up' : 'general.drop_off';
  useScreenTag('Shuttle Car Success View');
  // The time has no day of its own, so a fixed one is put before it to let dayjs parse it. The
  // format then drops that day again: "13:30" becomes "01:30 PM".
  return (
    <StepCard
      picture={Images.illustration.self_assessment.shuttle_car_success}
      title={t('self_assessment.shuttle_car_success_heading')}
    >
      {!!time && (
        <Display weight="bold" align="center">
          {dayjs(`2000-01-01T${time}`).format('hh:mm A')}
        </Display>
      )}
      <Caption align="center">{(date ? dayjs(date) : now()).format('DD-MM-YYYY')}</Caption>
      <Caption weight="bold" align="center">
        {t(pickUp && dropOff ? 'general.pick_up_and_drop_off' : oneWay)}
      </Caption>
      {!!location && (
        <Caption weight="bold" align="center">
          {t('self_assessment.shuttle_car_location', { location })}
        </Caption>
      )}
      <Text align="center" color={Colors.TEXT_ASH}>
        {t('self_assessment.shuttle_car_success_tip')}
      </Text>
      <Button
        filled
        testID={SELF_ASSESSMENT.SELF_ASSESSMENT_SUCCESS_VIEW.BTN_SUBMIT}
        onPress={onSubmit}
      >
        {t('general.submit')}
      </Button>
    </StepCard>
  );
}
