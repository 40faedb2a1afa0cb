/*
 * Presents a mentor as a card to press: photo and name on top, expertises in the middle, the
 * number of sessions at the bottom. Everything but the photo comes from the props; the photo is
 * looked up by the user's id.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { Caption, Text } from '@/components/text/Typography';
import { toTitleCase } from '@/core/format';
import { Colors, Images } from '@/core/theme';
import { useUserPhoto } from '@/core/use-user-photo';

interface Props {
  userID: string;
  mentorName: string;
  expertises: string[];
  sessionCount: number;
  onPress: () => void;
}

/** Fills the box around it. */
export function MentorCard({ userID, mentorName, expertises, ...props }: Props) {
  const photo = useUserPhoto(userID);
  // There is room for one expertise, and the rest become a count: three expertises show the first
  // and '+2', a single one shows no count. With an empty list `first` is undefined and neither tag
  // is drawn.
  const [first, ...others] = expertises;
  return (
    <Card style={styles.card} onPress={props.onPress}>
      <View style={styles.mentor}>
        <View style={styles.photo}>
          <Picture source={photo} placeholder={Images.place_holders.profile.dp} fit="cover" />
        </View>
        <Caption weight="bold" numberOfLines={2} style={styles.name}>
          {mentorName}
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
        {props.sessionCount} Sessions
      </Text>
    </Card>
  );
}

/**
 * The card drops its padding and margins so that the coloured strip with the sessions reaches the
 * edges, and `overflow` clips it at the corners. In the row of tags only the first may shrink: a
 * long expertise is cut while '+2' stays whole. This relies on `first` coming after `tag` in the
 * style array, where later values win.
 */
const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden', padding: 0, marginHorizontal: 0 },
  mentor: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  photo: { width: 40, height: 40, overflow: 'hidden', borderRadius: 10 },
  name: { flex: 1 },
  tags: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 4, paddingHorizontal: 12 },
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
