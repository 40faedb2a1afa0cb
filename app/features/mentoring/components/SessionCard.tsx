/*
 * Draws a tappable card with a session's cover, category, name, mentor, start day and places. The
 * data comes from the `session` prop alone, and `isMentor` only decides which view a tap opens.
 * `Fact` draws the lines that have an icon.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Card } from '@/components/layout/Card';
import { UserPhoto } from '@/components/pictures/UserPhoto';
import { dayOf, shownDay } from '@/components/text/dates';
import { Caption, Text } from '@/components/text/Typography';
import { toTitleCase } from '@/core/format';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { placesOf } from '../places';
import { navigateToSessionDetails } from '../routes';
import type { MentoringSession } from '../types';
import { SessionCover } from './SessionCover';

interface Props {
  session: MentoringSession;
  /** Opens the mentor's view of the session. */
  isMentor?: boolean;
}

/** A session in a list with two cards side by side. */
export function SessionCard({ session, isMentor = false }: Props) {
  const t = useTexts();
  const { id, name, image, userId, mentorName, categoryName, startDatetime } = session;
  // A session without a category or start simply lacks that line. The `!!` matters: an empty
  // string would otherwise be rendered itself, and React Native does not accept bare text inside a
  // `View`.
  return (
    <Card style={styles.card} onPress={() => navigateToSessionDetails({ id, isMentor })}>
      <SessionCover image={image} />
      <View style={styles.texts}>
        {!!categoryName && (
          <Text numberOfLines={1} color={Colors.PRIMARY_COLOR}>
            {toTitleCase(categoryName)}
          </Text>
        )}
        <Caption weight="bold" numberOfLines={2}>
          {name}
        </Caption>
        <View style={[styles.line, styles.mentor]}>
          <UserPhoto id={userId} name={mentorName} size={20} />
          <Text numberOfLines={1} style={styles.words}>
            {mentorName}
          </Text>
        </View>
        {!!startDatetime && (
          <Fact icon={Images.icons.general.ic_calendar}>
            {`${t('coaching_and_mentoring.start')} - ${shownDay(dayOf(startDatetime))}`}
          </Fact>
        )}
        <Fact icon={Images.icons.general.ic_user}>{placesOf(session, t)}</Fact>
      </View>
    </Card>
  );
}

/**
 * Takes a single string and cuts it to one line, so a long text cannot change the height of the
 * card.
 */
const Fact = ({ icon, children }: { icon: ImageSourcePropType; children: string }) => (
  <View style={styles.line}>
    <Image source={icon} style={styles.icon} />
    <Text numberOfLines={1} style={styles.words}>
      {children}
    </Text>
  </View>
);

/**
 * `texts` grows to fill the card, which gives the automatic margin of `mentor` room to push the
 * lower lines down. An icon takes 16 plus 2 on both sides, so 20, the same as the mentor's photo,
 * and the words of these lines start at the same place.
 */
const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden', padding: 0 },
  texts: { flexGrow: 1, gap: 6, padding: 10 },
  // The date just fits on the narrowest phones.
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, marginRight: -4 },
  // Keeps the lines below at the same height in both cards of a row.
  mentor: { marginTop: 'auto' },
  icon: {
    width: 16,
    height: 16,
    marginHorizontal: 2,
    resizeMode: 'contain',
    tintColor: Colors.TEXT_ASH,
  },
  words: { flex: 1, color: Colors.TEXT_ASH },
});
