/*
 * Shows the ranking of one quiz. The reply gives both the users and the head, whose status decides
 * whether the ranking is final. The users become rows of two shapes, and the `winners` key tells
 * the renderer which one it has.
 */
import { useCallback, useMemo } from 'react';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { Podium } from '@/components/lists/Podium';
import { useList } from '@/core/loading/loaded';
import { navigateToQuizList } from '@/core/navigation/destinations';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { getQuizLeaderboard } from '../actions';
import { LeaderboardHead } from '../components/LeaderboardHead';
import { LeaderboardRow } from '../components/LeaderboardRow';
import type { QuizParticipant } from '../types';

type Row = { winners: QuizParticipant[] } | { participant: QuizParticipant; rank: number };

/** A final ranking begins with the podium, which is one row. */
function rowsOf(users: QuizParticipant[], isFinal: boolean): Row[] {
  // Ranks come from the position alone, so users with equal points still get different ranks.
  const rows: Row[] = users.map((participant, at) => ({ participant, rank: at + 1 }));
  if (!isFinal || users.length === 0) return rows;
  // With five users this gives the podium and then ranks 4 and 5, since ranks were set before the
  // cut. With two users only the podium is left. An empty ranking was returned above, so the
  // podium has at least one winner.
  return [{ winners: users.slice(0, 3) }, ...rows.slice(3)];
}

export default function QuizLeaderboardContainer({
  route,
}: ScreenProps<'QuizLeaderboardContainer'>) {
  const { id, name } = route.params.quizData;
  const t = useTexts();
  const { head, rows: users, ...ranking } = useList(getQuizLeaderboard, { quizID: id });
  // `users` may still be undefined, and then `rows` is too, which differs from an empty ranking.
  const rows = useMemo(() => users && rowsOf(users, head?.status === 'end'), [users, head]);
  const renderRow = useCallback(
    (row: Row) =>
      'winners' in row ? (
        <Podium title={t('quiz.podium.top_winners')} winners={row.winners}>
          {(participant, rank) => <LeaderboardRow isWinner {...{ participant, rank }} />}
        </Podium>
      ) : (
        <Card>
          <LeaderboardRow {...row} />
        </Card>
      ),
    [t],
  );
  return (
    <Screen title={name}>
      <List
        {...ranking}
        rows={rows}
        header={head && <LeaderboardHead leaderboard={head} />}
        renderRow={renderRow}
        emptyText={t('general.no_data')}
      />
      <BottomBar>
        <Button filled onPress={() => navigateToQuizList()}>
          {t('quiz.leaderboard.back_to_list')}
        </Button>
      </BottomBar>
    </Screen>
  );
}
