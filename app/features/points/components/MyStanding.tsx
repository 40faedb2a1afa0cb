/*
 * Lays out the points page for a user who has a result: their own row, the progress card, links to
 * the terms and the history, and the leaderboard. The user's result arrives as a prop, already
 * loaded by MyPointsContainer, while the leaderboard is requested here. That request therefore
 * starts only once a result is known, and none is sent while no session runs.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import { tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { requestLeaderBoard } from '../actions';
import { navigateToPointsHistory, navigateToPointsTerms } from '../routes';
import type { UserPoint } from '../types';
import { LevelLeaderboardTabs } from './LevelLeaderboardTabs';
import { LevelProgressCard } from './LevelProgressCard';
import { PointsUserRow } from './PointsUserRow';

export function MyStanding({ userPoint }: { userPoint: UserPoint }) {
  const t = useTexts();
  // The result has no user id of its own, so the row takes it from the session's token object.
  const { id = '' } = useSelector(tokenObject);
  // Has its own loading state, apart from the user's result, so the cards above are shown while
  // the leaderboard is still loading or has failed.
  const leaderboard = useRecord(requestLeaderBoard, { inBackground: true }, { reload: 'always' });
  return (
    <ScrollPage>
      <Card>
        <PointsUserRow
          userID={id}
          userName={userPoint.employeeName ?? ''}
          userPoint={userPoint.currentPoint}
          level={userPoint.currentLevel}
          levelImageURL={userPoint.levelImageUrl}
        />
      </Card>
      <LevelProgressCard userPoint={userPoint} />
      <LinkCard title={t('points.terms.title')} onPress={() => navigateToPointsTerms()} />
      <LinkCard title={t('points.point_history.title')} onPress={() => navigateToPointsHistory()} />
      <Divider style={styles.divider} />
      <Loaded {...leaderboard} small>
        {(loaded) => <LevelLeaderboardTabs leaderboard={loaded} />}
      </Loaded>
    </ScrollPage>
  );
}

/**
 * The title takes all the free width, which keeps the chevron at the right edge however short the
 * title is.
 */
const LinkCard = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Card onPress={onPress}>
    <View style={styles.link}>
      <Caption weight="bold" style={styles.title}>
        {title}
      </Caption>
      <Chevron to="right" />
    </View>
  </Card>
);

const styles = StyleSheet.create({
  divider: { width: 'auto', marginTop: 8 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
