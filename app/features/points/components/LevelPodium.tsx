/*
 * Shows the ranked users of one level under a heading and a line that tells whether the ranking
 * can still change. LevelLeaderboardTabs passes in the level of the selected tab together with the
 * session's fields, and each user becomes a PointsUserRow. A level without users gets a notice
 * instead.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Notice } from '@/components/loading/Notice';
import { shownDay } from '@/components/text/dates';
import { Caption, Subtitle } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { PointLeaderboard, RankedLevel } from '../types';
import { PointsUserRow } from './PointsUserRow';

/**
 * Both fields belong to the whole leaderboard, not to a level, so they stay the same when the tab
 * changes.
 */
interface Props extends Pick<PointLeaderboard, 'endDate' | 'sesionStatus'> {
  level: RankedLevel;
}

/** The best of one level. */
export function LevelPodium({ level, endDate, sesionStatus }: Props) {
  const t = useTexts();
  const { rankDetails: users = [], imageUrl } = level;
  // Covers a missing list as well as an empty one, so the heading below never says "Top 0".
  if (users.length === 0)
    return (
      <Notice
        picture={Images.illustration.news_articles.empty_list}
        text={t('points.no_contestants')}
      />
    );
  // Used only in the "live" text. Without an end date it is empty, so that text names no day.
  const until = endDate ? `${t('points.until')}: ${shownDay(endDate)}` : '';
  // The heading counts the users received: one ranked user in Silver gives "Top 1 Silver". Any
  // status other than "live", even a missing one, reads as final.
  return (
    <View style={styles.podium}>
      <View style={styles.texts}>
        <Subtitle role="heading" weight="bold" align="center">
          {t('points.top', { noOfUsers: users.length, level: level.level })}
        </Subtitle>
        <Caption align="center" color={Colors.TEXT_ASH}>
          {sesionStatus === 'live'
            ? t('points.podium_not_final', { endDate: until })
            : t('points.podium_final')}
        </Caption>
      </View>
      <Card style={styles.card}>
        {users.map(({ userId, employeeName, currentPoint }, at) => (
          <Fragment key={userId}>
            {at > 0 && <Divider />}
            <PointsUserRow
              userID={userId}
              userName={employeeName}
              userPoint={currentPoint}
              levelImageURL={imageUrl}
            />
          </Fragment>
        ))}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  podium: { gap: 16 },
  texts: { gap: 4, marginHorizontal: 20 },
  card: { gap: 12 },
});
