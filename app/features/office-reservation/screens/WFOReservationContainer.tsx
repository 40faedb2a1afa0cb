/*
 * Lists the user's confirmed reservations by month, below a card with the limits, and leads on to
 * the calendar for a new one. For leaders it also loads the requests that wait for approval, and
 * adds a button to the title bar that opens them. The icon of that button tells whether there is
 * anything to decide.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { SubHeading } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { ReservationLimitsCard } from '../components/ReservationLimitsCard';
import { ReservationMonthGroup } from '../components/ReservationMonthGroup';
import { navigateToWFOReservationCalendar, navigateToWFOReservationRequests } from '../routes';
import type { ReservationGroup } from '../types';

/**
 * Defined outside the component, so the list gets the same function on each render. The group's
 * fields become the props of the month.
 */
const renderMonth = (group: ReservationGroup) => <ReservationMonthGroup {...group} />;

export default function WFOReservationContainer() {
  const t = useTexts();
  // The profile has precedence, and the token is asked only if the profile is missing or says
  // nothing. A profile with `false` therefore wins over a token with `true`. The comparison turns
  // an undefined answer into false.
  const isLeader = useSelector(
    ({ appReducer: { profile, tokens } }) =>
      (profile?.isSupervisor ?? tokens.isSupervisor) === true,
  );
  const months = useList(actions.requestWFOReservations, { confirmed: true });
  // For anyone but a leader the query is `false` instead of an object, as there are no requests to
  // show them.
  const requests = useList(
    actions.requestLeaderRequestsList,
    isLeader && { status: 'NEEDAPPROVAL' },
  );
  // Undefined rows count as no requests, so the red icon appears only once at least one request
  // has loaded.
  const isAsked = !!requests.rows?.length;

  // Spreading `false` into the props adds nothing, so other users get no button at all.
  const approvals = isLeader && {
    rightButtonText: t('reservation.reservation_request.title'),
    rightButtonImage: isAsked
      ? Images.icons.reservation.ic_calendar_check_red
      : Images.icons.reservation.ic_calendar_check,
    rightButtonHasColors: isAsked,
    onPressRightButton: () => navigateToWFOReservationRequests(),
  };
  return (
    <Screen title={t('reservation.title')} {...approvals}>
      <List
        {...months}
        header={
          <View style={styles.header}>
            <ReservationLimitsCard />
            {!!months.rows?.length && (
              <SubHeading
                weight="bold"
                align="center"
                role="heading"
                color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}
              >
                {t('reservation.reservation_date.wfo_schedule')}
              </SubHeading>
            )}
          </View>
        }
        placeholder={<RowsPlaceholder inSections />}
        renderRow={renderMonth}
        emptyText={t('reservation.reservation_date.empty_list')}
        emptyPicture={Images.illustration.news_articles.empty_list}
      />
      <BottomBar>
        <Button filled onPress={() => navigateToWFOReservationCalendar()}>
          {t('reservation.reservation_date.make_reservation')}
        </Button>
      </BottomBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20 },
});
