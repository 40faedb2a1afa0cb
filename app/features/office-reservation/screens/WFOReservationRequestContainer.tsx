/*
 * Lets a leader approve or reject the reservations of others, in one tab for waiting requests and
 * one for decided ones. Both lists are requested from the start, whichever tab is selected.
 * Pressing a request first fetches the floor's free places for that day, then opens a question
 * with them, and the answer sends the decision. After that a toast appears and both lists are
 * brought up to date.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Tabs } from '@/components/layout/Tabs';
import { List } from '@/components/lists/List';
import { SubHeading } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { ReservationRequestRow } from '../components/ReservationRequestRow';
import { reservationAlert } from '../reservation-alerts';
import type { Floor, LeaderTab, Reservation } from '../types';
import { fullDate, placeOf } from '../wording';

/**
 * Groups the rows by their raw day, and `fullDate` words the section title: "2021-08-05" becomes
 * "August 5th, 2021".
 */
const dayOf = ({ date }: Reservation) => date;

export default function WFOReservationRequestContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const [tab, setTab] = useState<LeaderTab>('NEEDAPPROVAL');
  const waiting = useList(actions.requestLeaderRequestsList, {
    status: 'NEEDAPPROVAL',
    order: 'RESERVATEDASC',
  });
  const decided = useList(actions.requestLeaderRequestsList, {
    status: 'APPROVED|REJECTED',
    order: 'RESERVATEDDESC',
  });
  // Taken out of the list objects so that `open` depends on these functions alone and not on the
  // rows, which change with each load.
  const { onReload: reloadWaiting, editRows: editWaiting } = waiting;
  const { onReload: reloadDecided } = decided;

  const open = useCallback(
    (reservation: Reservation) => {
      // The id gets another name because the filter below takes an `id` out of each row to compare
      // with it.
      const { id: reservationId, name, date, floorId } = reservation;
      // Returns a handler and sends nothing yet, so both handlers can be prepared when the
      // question is built. The toast and the list changes wait in the callback that goes along
      // with the request.
      const decide = (decision: 'approve' | 'reject') => () => {
        const callback = () => {
          // `as const` keeps the exact words, so that the text key built from `news` and the
          // toaster's type can be checked by the compiler.
          const [news, type] =
            decision === 'approve'
              ? (['reservation_approved', 'SUCCESS'] as const)
              : (['reservation_rejected', 'FAIL'] as const);
          dispatch(setToaster({ title: t(`reservation.reservation_request.${news}`), type }));
          // Removed at once, so that it cannot be decided again while the lists reload.
          editWaiting((rows) => rows.filter(({ id }) => id !== reservationId));
          // Both lists reload because a decision moves the reservation from one to the other.
          reloadWaiting();
          reloadDecided();
        };
        dispatch(actions.requestChangeReservationStatus({ reservationId, decision, callback }));
      };
      // A missing floor, or one without a number of free places, is shown as 0 places. The leader
      // can still approve or reject then.
      const ask = (floor?: Floor) => {
        const places = `${floor?.remainSlot ?? 0} ${t('reservation.slots')}`;
        const details = [
          fullDate(date),
          placeOf(reservation, t('general.floor')),
          `${t('reservation.remaining_slot')} : ${places}`,
        ];
        const question = t('reservation.reservation_request.user_permission_request', { name });
        dispatch(
          showCustomAlert(
            reservationAlert(question.trim(), {
              icon: Images.illustration.reservation.announcement,
              body: `${details.join('\n')}\n\n${t('reservation.reservation_request.approve_confirmation')}`,
              primaryButtonTitle: t('reservation.approve'),
              secondaryButtonTitle: t('reservation.reject'),
              secondaryRefuses: true,
              onPressPrimaryButton: decide('approve'),
              onPressSecondaryButton: decide('reject'),
            }),
          ),
        );
      };
      // The question opens only from the callback, since its text needs the floor's details. The
      // day goes along because free places are counted per day.
      dispatch(actions.requestFloorDetails({ floorId, selectedDate: date, callback: ask }));
    },
    [dispatch, t, editWaiting, reloadWaiting, reloadDecided],
  );
  const renderRequest = useCallback(
    (reservation: Reservation) => (
      <ReservationRequestRow reservation={reservation} onPress={open} />
    ),
    [open],
  );

  // The keys are the same status values that the two queries use, and the key of a tab picks its
  // list and its empty text.
  const tabs: { key: LeaderTab; title: string }[] = [
    { key: 'NEEDAPPROVAL', title: t('reservation.reservation_request.need_approval') },
    { key: 'APPROVED|REJECTED', title: t('reservation.reservation_request.approved_rejected') },
  ];
  return (
    <Screen title={t('reservation.reservation_request.title')}>
      <SubHeading weight="bold" role="heading" style={styles.title}>
        {t('reservation.reservation_request.list_requesters')}
      </SubHeading>
      <Tabs tabs={tabs} selected={tab} onSelect={setTab}>
        {(key) => (
          <List
            {...(key === 'NEEDAPPROVAL' ? waiting : decided)}
            renderRow={renderRequest}
            sectionOf={dayOf}
            sectionTitle={fullDate}
            emptyText={t(
              key === 'NEEDAPPROVAL'
                ? 'reservation.reservation_request.empty_request_list'
                : 'reservation.reservation_request.empty_list',
            )}
            emptyPicture={Images.illustration.news_articles.empty_list}
          />
        )}
      </Tabs>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 20, marginTop: 20, color: Colors.PRIMARY_COLOR },
});
