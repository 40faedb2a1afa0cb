/*
 * Asks the user whether to send the month's days that need a leader's approval. Days that already
 * timed out arrive through the route and are only displayed, while the days to send are drawn from
 * the loaded month. Answering yes sends their ids, and the callback then replaces this screen by
 * the results. Answering no just closes the screen.
 */
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { Caption, Heading } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { ReservationRow } from '../components/ReservationRow';
import { draftsOf } from '../office-calendar';
import { resultsOf } from '../results';
import { replaceByWFOReservationResults } from '../routes';
import type { Reservation } from '../types';

/**
 * Serves both lists on this screen. The reservation's id is the key, so an id may occur only once
 * within a list.
 */
const rowOf = (reservation: Reservation) => (
  <ReservationRow key={reservation.id} reservation={reservation} />
);

export default function WFOReservationConfirmationContainer({
  route,
}: ScreenProps<'WFOReservationConfirmationContainer'>) {
  const { month, timedOut } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const reservations = useList(actions.requestMonthReservations, { month });
  // The rows are undefined until the month has loaded. The button below is disabled while this
  // list is empty or the rows are stale, so `send` does not start with an empty or outdated
  // selection.
  const toSend = draftsOf(reservations.rows, 'NEEDAPPROVAL');

  const send = () => {
    // The callback keeps the `toSend` of the render in which the button was pressed. Even if the
    // list reloads meanwhile, the late days are compared with what was really sent: with three
    // days sent and one late, `resultsOf` gets those three and that one.
    const callback = (late: Reservation[]) =>
      replaceByWFOReservationResults(resultsOf('NEED_APPROVAL', toSend, late));
    const ids = toSend.map(({ id }) => id);
    dispatch(actions.requestToConfirmNeedApproval({ ids, callback }));
  };
  return (
    <Screen title={t('reservation.confirmation.title')}>
      <ScrollPage>
        <Image source={Images.illustration.reservation.results} style={styles.picture} />
        <Heading weight="bold" align="center" role="heading" color={Colors.PRIMARY_COLOR}>
          {t('reservation.confirmation.heading')}
        </Heading>
        {timedOut.length > 0 && (
          <>
            <Caption align="center" style={styles.text}>
              {t('reservation.confirmation.sorry')}
            </Caption>
            {timedOut.map(rowOf)}
          </>
        )}
        <Caption align="center" style={styles.text}>
          {t('reservation.confirmation.sub_heading')}
        </Caption>
        <Loaded small {...reservations} value={reservations.rows}>
          {() => toSend.map(rowOf)}
        </Loaded>
      </ScrollPage>
      <BottomBar>
        <Caption weight="bold" align="center">
          {t('reservation.confirmation.question')}
        </Caption>
        <Button filled disabled={reservations.isStale || toSend.length === 0} onPress={send}>
          {t('reservation.confirmation.answer_yes').trim()}
        </Button>
        <Button onPress={() => close()}>{t('reservation.confirmation.answer_no')}</Button>
      </BottomBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 250, height: 150, resizeMode: 'contain' },
  text: { marginTop: 8, color: Colors.TEXT_ASH },
});
