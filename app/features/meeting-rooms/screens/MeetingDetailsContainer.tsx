import { ScrollView, StyleSheet } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loaded';
import type { ScreenProps } from '@/core/navigation';
import { useTexts } from '@/i18n';

import { requestUserMeetingDetails } from '../actions';
import { BookingActions } from '../components/BookingActions';
import { BookingFacts, BookingGuests } from '../components/BookingFacts';

export default function MeetingDetailsContainer({ route }: ScreenProps<'MeetingDetailsContainer'>) {
  const t = useTexts();
  const booking = useRecord(requestUserMeetingDetails, { bookingID: route.params.item.id });
  return (
    <Screen title={t('meeting_rooms.meeting_detail.page_title')}>
      <Loaded {...booking}>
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
  content: { gap: 12, padding: 20 },
});
