import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { UserPhoto } from '@/components/pictures/UserPhoto';
import { Caption, Text } from '@/components/text/Typography';
import { toTitleCase } from '@/core/format';
import { navigateToStudentViewMentorProfile } from '@/core/navigation/destinations';
import { Colors } from '@/core/theme';

import type { MentorSummary } from '../types';

/** A small card of a mentor, which fills the box around it. A tap opens the profile. */
export function MentorTile({ id, userId, name, expertises, sessions }: MentorSummary) {
  const [first, ...others] = expertises ?? [];
  return (
    <Card
      style={styles.card}
      onPress={() => navigateToStudentViewMentorProfile({ isStudent: true, mentorID: id })}
    >
      <View style={styles.mentor}>
        <UserPhoto square id={userId} name={name} size={40} />
        <Caption weight="bold" numberOfLines={2} style={styles.name}>
          {name}
        </Caption>
      </View>
      <View style={styles.tags}>
        {!!first && (
          <Text numberOfLines={1} style={[styles.tag, styles.first]}>
            {toTitleCase(first)}
          </Text>
        )}
        {others.length > 0 && (
          <Text numberOfLines={1} style={styles.tag}>
            {`+${others.length}`}
          </Text>
        )}
      </View>
      <Text weight="bold" align="center" style={styles.sessions}>
        {sessions} Sessions
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden', padding: 0 },
  mentor: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  // Long words just fit on the narrowest phones. Without a `minWidth` browsers let longer ones run out of the card.
  name: { flex: 1, minWidth: 0, marginRight: -8 },
  tags: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 4,
    paddingHorizontal: 12,
    paddingBottom: 12,
  },
  // The kit's `Tag` wraps, for which there is no room here.
  tag: {
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    color: Colors.PRIMARY_COLOR,
  },
  first: { flexShrink: 1 },
  sessions: {
    paddingVertical: 8,
    color: Colors.PRIMARY_COLOR,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
});
