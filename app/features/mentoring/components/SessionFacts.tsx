/*
 * Lists the facts of a session in a card, with its keywords below a divider. The values are first
 * reduced to what suits the location, then arranged as lines for `Facts`, where an inner array
 * with two entries is a pair on one line.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { dayOf, hourOf, shownDay } from '@/components/text/dates';
import { Facts } from '@/components/text/Facts';
import { TagsView } from '@/components/text/TagsView';
import { Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { SessionDetails } from '../types';

/** The backend may add others, which this version does not know. */
const places = {
  ONLINE: 'online',
  OFFLINE_KIVO: 'offline_kivo',
  OFFLINE_NON_KIVO: 'offline_non_kivo',
} as const;

/** What a session is about, when and where. */
export function SessionFacts({ session }: { session: SessionDetails }) {
  const t = useTexts();
  const { startDatetime, endDatetime, location, locationAddress, meetingRoom } = session;
  // The room and the address each belong to one kind of location. Values that the session holds
  // for another kind are ignored, so an online session shows neither.
  const room = location === 'OFFLINE_KIVO' ? meetingRoom : undefined;
  const address = location === 'OFFLINE_NON_KIVO' ? locationAddress : '';
  // Any type other than `COACHING` is shown as mentoring.
  const kind = session.sessionType === 'COACHING' ? 'coaching' : 'mentoring';
  // Adds the common start of the text keys. The category label lies outside it and is therefore
  // written out in full below.
  const fact = (key: FactKey, value?: string) => ({
    label: t(`coaching_and_mentoring.create_session.details.${key}`),
    value,
  });
  // A location missing from `places` is shown as the raw value, since there is no text for it.
  // With a room, the building joins the line of the location, and floor and room follow on a line
  // of their own. The spreads of empty arrays leave no blank line behind.
  return (
    <Card style={styles.card}>
      <Facts
        lines={[
          [
            fact(
              'type.view_title',
              t(`coaching_and_mentoring.create_session.details.type.${kind}`),
            ),
            {
              label: t('coaching_and_mentoring.create_session.category.title'),
              value: session.categoryName,
            },
          ],
          [fact('name.title', session.name)],
          [fact('description.title', session.description)],
          [fact('schedule.date_label', shownDay(dayOf(startDatetime)))],
          [
            fact('schedule.start_time_label', hourOf(startDatetime)),
            fact('schedule.end_time_label', hourOf(endDatetime)),
          ],
          [
            fact(
              'location.title',
              location in places
                ? t(`coaching_and_mentoring.create_session.details.location.${places[location]}`)
                : location,
            ),
            ...(room ? [fact('building.label', room.buildingName)] : []),
          ],
          ...(room
            ? [[fact('floor.label', room.floorName), fact('meeting_room.label', room.roomName)]]
            : []),
          ...(address ? [[fact('address.label', address)]] : []),
        ]}
      />
      <Divider />
      <View style={styles.keywords}>
        <Text color={Colors.TEXT_ASH}>
          {t('coaching_and_mentoring.create_session.details.keyword.title')}
        </Text>
        <TagsView tags={session.keywords} />
      </View>
    </Card>
  );
}

/**
 * Spells out the permitted endings of the text keys, for example `name.title` or
 * `schedule.date_label`, so that a misspelt one fails the type check.
 */
type FactKey =
  | 'type.view_title'
  | `${'name' | 'description' | 'location'}.title`
  | `schedule.${'date' | 'start_time' | 'end_time'}_label`
  | `${'building' | 'floor' | 'meeting_room' | 'address'}.label`;

const styles = StyleSheet.create({
  card: { gap: 12 },
  keywords: { gap: 8 },
});
