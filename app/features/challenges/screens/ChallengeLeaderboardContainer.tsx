/*
 * Shows the ranking of a challenge below the user's own results. Two loads feed the screen: the
 * entries, and the details that bring the route's challenge up to date. `rankingOf` turns the
 * entries into rows of two kinds, a group of winners or a single entry, and `renderRow` draws each
 * kind in its own way. Pressing a single entry opens the posts of that user.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { Podium } from '@/components/lists/Podium';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption, SubHeading, Text } from '@/components/text/Typography';
import { useList, useRecord } from '@/core/loading/loaded';
import { navigateToChallenge } from '@/core/navigation/destinations';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getChallengeLeaderboard, requestChallengeDetails } from '../actions';
import { dayNumber, periodText } from '../challenge-days';
import { ChallengeLeaderboardRow } from '../components/ChallengeLeaderboardRow';
import { CurrentUserResults } from '../components/CurrentUserResults';
import { rankingOf, type RankingRow } from '../ranking';
import { navigateToChallengeMyPosts } from '../routes';

export default function ChallengeLeaderboardContainer({
  route,
}: ScreenProps<'ChallengeLeaderboardContainer'>) {
  const { item } = route.params;
  const { id } = item;
  const t = useTexts();
  // The raw entries are taken out under another name, because the list gets the rows computed from
  // them below. The rest is handed to the list as it is.
  const { rows: entries, ...ranking } = useList(
    getChallengeLeaderboard,
    { challengeID: id },
    { reload: 'always' },
  );
  const { value, progress, onReload } = useRecord(
    requestChallengeDetails,
    { id },
    { reload: 'always' },
  );
  // The parameters may be days old or incomplete.
  const challenge = { ...item, ...value, id };
  // Not read from `challenge`: a `type` that is present but undefined in `value` would have
  // overwritten the one of `item` in the spread above.
  const type = value?.type ?? item.type;
  const isOver = challenge.status === 'over';
  // Stays undefined until there are entries, which keeps a ranking that is still loading apart
  // from an empty one. The memo keeps the same array between renders while neither input changes.
  const rows = useMemo(() => entries && rankingOf(entries, isOver), [entries, isOver]);
  const day = dayNumber(challenge);

  const renderRow = useCallback(
    (row: RankingRow) => {
      // Only a group row has the key `winners`, so this check also tells TypeScript that `entry`
      // exists further down.
      if ('winners' in row) {
        const { winners } = row;
        // One winner gets the singular title. Three winners get `top_winners_new` with the value
        // 3.
        const title = winners.length === 1 ? 'top_winner_single' : 'top_winners_new';
        return (
          <Podium
            title={t(`challenge.podium.${title}`, { value: winners.length })}
            winners={winners}
          >
            {({ userId, userName, rank, totalPoint, totalDuration }, place) => (
              <ChallengeLeaderboardRow
                {...{ userId, type, rank, place }}
                name={userName}
                total={totalPoint}
                time={totalDuration}
              />
            )}
          </Podium>
        );
      }
      const { userId, userName, totalPoint, totalDuration } = row.entry;
      // Set for whichever entry is pressed. With `isFriend`, the posts screen loads by `userID`
      // instead of the user's own id and leaves out the card for a new post.
      const friend = { id, type, isFriend: true, userID: userId, friendName: userName };
      return (
        <Card style={styles.participant} onPress={() => navigateToChallengeMyPosts(friend)}>
          <ChallengeLeaderboardRow
            {...{ userId, type }}
            name={userName}
            total={totalPoint}
            time={totalDuration}
            rank={row.rank}
          />
          <Text weight="bold" align="right" color={Colors.PRIMARY_COLOR}>
            {t('challenge.view_posts')}
          </Text>
        </Card>
      );
    },
    [id, type, t],
  );

  // The heading shows for an ended challenge even without entries, but for a running one only from
  // the first entry on. The `!!` is needed: a bare length of 0 would be rendered as a number
  // outside a text, which React Native doesn't allow.
  return (
    <Screen title={challenge.title} onBack={() => navigateToChallenge()}>
      <List
        {...ranking}
        rows={rows}
        onReload={() => {
          // Both loads are renewed, since the rows come from the entries and the header from the
          // details.
          ranking.onReload();
          onReload();
        }}
        renderRow={renderRow}
        header={
          <View style={styles.header}>
            <CurrentUserResults challenge={challenge} details={{ value, progress, onReload }} />
            <View style={styles.period}>
              <Caption style={styles.words}>{periodText(challenge)}</Caption>
              {day !== undefined && (
                <StatusBadge meaning="waiting">
                  {t('challenge.challenge_list.days', { value: day })}
                </StatusBadge>
              )}
            </View>
            {(isOver || !!entries?.length) && (
              <View style={styles.titles}>
                <SubHeading
                  role="heading"
                  weight="bold"
                  align="center"
                  color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}
                >
                  {t(isOver ? 'challenge.final_leader_board' : 'challenge.top_ranking')}
                </SubHeading>
                {isOver && <Caption align="center">{t('challenge.podium.description')}</Caption>}
              </View>
            )}
          </View>
        }
        emptyPicture={Images.illustration.challenge.empty}
        emptyTitle={t('challenge.top_ranking_null')}
        emptyText={t('challenge.top_ranking_null_des')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20 },
  period: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  titles: { gap: 4 },
  participant: { gap: 8 },
});
