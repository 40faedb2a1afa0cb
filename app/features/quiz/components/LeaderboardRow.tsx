/*
 * Turns one participant of a ranking into a PersonRow with up to three lines: points, playing time
 * and the moment of finishing. A winner's row differs in its large photo and in the label of the
 * time.
 */
import { PersonRow } from '@/components/lists/PersonRow';
import { FactLine } from '@/components/text/Facts';
import { useTexts } from '@/i18n';

import { finishedOn, playTime } from '../play-time';
import type { QuizParticipant } from '../types';

interface Props {
  participant: QuizParticipant;
  /** Counted from 1. */
  rank: number;
  /** One of the first three of a final ranking, with photo. */
  isWinner?: boolean;
}

export function LeaderboardRow({ participant, rank, isWinner }: Props) {
  const t = useTexts();
  // A missing totalPoint reads "0 PTS". Without an endTime the last line is left out, and playTime
  // gives "00:00:00".
  const { userId, name, totalPoint, endTime } = participant;
  const timeLabel = isWinner ? t('general.time') : t('quiz.leaderboard.time_duration');
  return (
    <PersonRow
      id={userId}
      name={name}
      rank={rank}
      photo={isWinner ? 'large' : 'none'}
      lines={[
        <FactLine
          key="points"
          label={t('quiz.leaderboard.points')}
          value={`${totalPoint ?? 0} PTS`}
        />,
        <FactLine key="time" label={timeLabel} value={playTime(participant)} />,
        !!endTime && (
          <FactLine
            key="end"
            label={t('quiz.leaderboard.finished_on')}
            value={finishedOn(endTime)}
          />
        ),
      ]}
    />
  );
}
