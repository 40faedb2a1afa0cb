/*
 * Loads one booking by the id in the route and shows its facts and guests, with the actions below
 * the scrolling part. The content is rendered only once `Loaded` passes on a record, so the inner
 * components can rely on having one.
 */
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { requestUserMeetingDetails } from '../actions';
import { BookingActions } from '../components/BookingActions';
import { BookingFacts, BookingGuests } from '../components/BookingFacts';

export default function MeetingDetailsContainer({ route }: ScreenProps<'MeetingDetailsContainer'>) {
  const t = useTexts();
  // `booking` is the loading state, while `loaded` below is the record itself. The actions get
  // `isStale` from the former, and are left out for a mentoring booking.
  const booking = useRecord(requestUserMeetingDetails, { bookingID: route.params.item.id });
  return (
    <Screen title={t('meeting_rooms.meeting_detail.page_title')}>
      <Loaded shape="facts" {...booking}>
        {(loaded) => (
          <>
            <ScrollPage>
              <BookingFacts booking={loaded} />
              <BookingGuests booking={loaded} />
            </ScrollPage>
            {!loaded.isMentoring && <BookingActions booking={loaded} isStale={booking.isStale} />}
          </>
        )}
      </Loaded>
    </Screen>
  );
}
