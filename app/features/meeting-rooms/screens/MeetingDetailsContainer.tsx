import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useClearing } from '@/core/clearing';
import { useLoading, type ScreenProps } from '@/core/navigation';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { BookingActions } from '../components/BookingActions';
import { BookingFacts, BookingGuests } from '../components/BookingFacts';
import { bookingSelector } from '../selectors';

export default function MeetingDetailsContainer({ route }: ScreenProps<'MeetingDetailsContainer'>) {
  const { id } = route.params.item;
  const t = useTexts();
  const dispatch = useDispatch();
  const booking = useSelector(bookingSelector);
  const progress = useProgress(actions.requestUserMeetingDetails);

  const load = useCallback(
    () => dispatch(actions.requestUserMeetingDetails({ bookingID: id })),
    [dispatch, id],
  );
  useClearing(actions.clearUserMeetingDetails, id);
  useLoading(load);

  return (
    <Screen title={t('meeting_rooms.meeting_detail.page_title')}>
      <Loaded value={booking} progress={progress} onRetry={load}>
        {(loaded) => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <BookingFacts booking={loaded} />
              <BookingGuests booking={loaded} />
            </ScrollView>
            {!loaded.isMentoring && <BookingActions booking={loaded} />}
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 15, paddingVertical: 20 },
});
