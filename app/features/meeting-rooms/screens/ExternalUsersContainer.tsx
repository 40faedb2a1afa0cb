/*
 * Lets the user enter the external guests of a meeting and then books it with them. The guests
 * come from the booking passed in the route until the first change; from then on the store holds
 * the list, and every edit replaces it as a whole. Confirming strips the form-only fields from the
 * guests and passes the complete booking to `book`.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Form } from '@/components/fields/Form';
import { Screen } from '@/components/layout/Screen';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { ExternalUserCard } from '../components/ExternalUserCard';
import { isComplete, toGuest, toParticipant, type Guest } from '../guests';
import { useBooking } from '../use-booking';

export default function ExternalUsersContainer({ route }: ScreenProps<'ExternalUsersContainer'>) {
  const { item, id } = route.params;
  const t = useTexts();
  const book = useBooking({ id });
  const dispatch = useDispatch();
  // The initialiser runs once per mount. `toGuest` hands out a new key on each call, so converting
  // on every render would give the cards new keys and remount them while the user types.
  const [known] = useState(() =>
    (item.meetingParticipant ?? []).map((participant) => toGuest(participant)),
  );
  // An existing booking keeps its guests under its own id, a new one under the id of the room.
  const of = id ?? item.roomId;
  // Only a missing entry falls back to `known`. An empty list in the store stays empty, so stored
  // guests do not reappear after the user has removed them all.
  const guests = useSelector((state) => state.meetingRoomsReducer.guests[of]) ?? known;
  const setGuests = (changed: Guest[]) => dispatch(actions.setGuests({ of, guests: changed }));
  const [added, setAdded] = useState<number>();
  // True for an empty list, so the first guest can be added. The confirm button therefore checks
  // the length as well.
  const areComplete = guests.every(isComplete);

  // The guest is created before it is stored, because its key is also needed to mark the new card.
  const add = () => {
    const guest = toGuest();
    setGuests([...guests, guest]);
    setAdded(guest.key);
  };
  const edit = (changed: Guest) =>
    setGuests(guests.map((guest) => (guest.key === changed.key ? changed : guest)));
  const remove = ({ key }: Guest) => setGuests(guests.filter((guest) => guest.key !== key));

  return (
    <Screen title={t('meeting_rooms.external_users.title')}>
      <Form
        footer={
          <Button
            filled
            disabled={guests.length === 0 || !areComplete}
            onPress={() => book({ ...item, meetingParticipant: guests.map(toParticipant) })}
          >
            {t('meeting_rooms.external_users.confirm')}
          </Button>
        }
      >
        {guests.map((guest, at) => (
          <ExternalUserCard
            key={guest.key}
            item={guest}
            number={at + 1}
            isNew={guest.key === added}
            onEdit={edit}
            onDelete={() => remove(guest)}
          />
        ))}
        <Button
          disabled={!areComplete}
          buttonImage={Images.icons.general.ic_plus_circle}
          onPress={add}
        >
          {t('meeting_rooms.external_users.add_users_button')}
        </Button>
      </Form>
    </Screen>
  );
}
