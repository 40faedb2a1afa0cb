/*
 * Tells the user how a confirmation went, using the result type and the late days from the route.
 * The type chooses the heading, picture and paragraph, while the late days are listed and decide
 * where the button leads. For full successes it also passes the employee's number on to the survey
 * service.
 */
import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { Scroll } from '@/components/layout/Scroll';
import { Caption, Heading } from '@/components/text/Typography';
import { navigateToWFOReservation } from '@/core/navigation/destinations';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { feedback } from '@/platform/feedback';

import { ReservationRow } from '../components/ReservationRow';
import { navigateToWFOReservationCalendar } from '../routes';
import type { ResultsType } from '../types';

/**
 * Five results share three headings. If only some days were too late, the heading is that of the
 * days that went through, and a further paragraph introduces the late ones.
 */
const headings = {
  ALL_APPROVED: 'success',
  APPROVED_TIMEOUT: 'success',
  ALL_NEED_APPROVAL: 'request',
  NEED_APPROVAL_TIMEOUT: 'request',
  ALL_TIMEOUT: 'sorry',
} as const;

/** The survey service knows employees by their number alone. */
function useSurvey(type: ResultsType) {
  const employeeId = useSelector(({ appReducer }) => appReducer.profile?.employeeId);
  // A result with any timeout does not count as a success here, although its heading may sound
  // like one.
  const isSuccess = type === 'ALL_APPROVED' || type === 'ALL_NEED_APPROVAL';
  useEffect(() => {
    // A missing or non-numeric id gives NaN, which fails the check below just as 0 does, so
    // nothing is sent. The effect runs again if the profile arrives later. An id such as "0042" is
    // sent as 42.
    const number = parseInt(employeeId ?? '', 10);
    if (isSuccess && number)
      void feedback.setParameters({ WFOReservationSuccess: true, Employee_ID: number });
  }, [isSuccess, employeeId]);
}

export default function WFOReservationResultsContainer({
  route,
}: ScreenProps<'WFOReservationResultsContainer'>) {
  const { type, timedOut } = route.params;
  const t = useTexts();
  useSurvey(type);
  const isSorry = type === 'ALL_TIMEOUT';
  // Decided by the list, not by the type. With "APPROVED_TIMEOUT" and one late day, the user sees
  // the success heading, the thanks, the "however" paragraph and that day, and the button leads to
  // the calendar to pick again. Without late days it leads to the reservation list.
  const isLate = timedOut.length > 0;
  return (
    <Screen backKeyLeaves onBack={navigateToWFOReservation}>
      <Scroll contentContainerStyle={styles.content}>
        <Image
          source={Images.illustration.reservation[isSorry ? 'sorry' : 'success']}
          style={styles.picture}
        />
        <Heading role="heading" level={1} weight="bold" align="center" style={styles.heading}>
          {t(`reservation.results.heading.${headings[type]}`)}
        </Heading>
        <Caption align="center" style={styles.text}>
          {t(`reservation.results.paragraph.${isSorry ? 'sorry' : 'thank'}`)}
        </Caption>
        {isLate && !isSorry && (
          <Caption align="center" style={styles.text}>
            {t('reservation.results.paragraph.however')}
          </Caption>
        )}
        {timedOut.map((reservation) => (
          <ReservationRow key={reservation.id} reservation={reservation} />
        ))}
      </Scroll>
      <BottomBar>
        <Button
          filled
          onPress={() => (isLate ? navigateToWFOReservationCalendar() : navigateToWFOReservation())}
        >
          {t(`reservation.results.back_to_wfo_reservation${isLate ? '' : '_list'}`)}
        </Button>
      </BottomBar>
    </Screen>
  );
}

/**
 * `maxWidth` narrows the picture on small screens, and `contain` keeps its proportions when that
 * happens.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: 20, paddingTop: 28 },
  picture: { alignSelf: 'center', width: 300, maxWidth: '90%', height: 200, resizeMode: 'contain' },
  heading: { marginHorizontal: 20, color: Colors.PRIMARY_COLOR },
  text: { marginHorizontal: 20, marginBottom: 8, color: Colors.TEXT_ASH },
});
