/*
 * Shows one participant's result as a person row with two facts, total and time. The challenge
 * type picks both label and unit: a total of 3 reads "3 Km" for a distance and "3 Times" for
 * anything else, a missing type included.
 */
import { PersonRow } from '@/components/lists/PersonRow';
import { FactLine } from '@/components/text/Facts';
import { useTexts } from '@/i18n';

import type { ChallengeType } from '../types';

interface Props {
  userId: string;
  name: string;
  type?: ChallengeType;
  total?: number;
  /** "01:25:00" */
  time?: string;
  rank?: number;
  /** The place on the podium, from 1. Users with the same rank have different places. */
  place?: number;
}

export function ChallengeLeaderboardRow({ userId, name, type, rank, place, ...reached }: Props) {
  // Someone without results yet is shown with 0 and 00:00:00. The defaults replace undefined, not
  // null.
  const { total = 0, time = '00:00:00' } = reached;
  const t = useTexts();
  const isDistance = type === 'distance';
  return (
    <PersonRow
      id={userId}
      name={name}
      photo="large"
      rank={rank}
      place={place}
      lines={[
        <FactLine
          key="total"
          label={t(isDistance ? 'challenge.total_distance' : 'challenge.total_amount')}
          value={`${total} ${isDistance ? 'Km' : 'Times'}`}
        />,
        <FactLine key="time" label={t('challenge.total_time')} value={time} />,
      ]}
    />
  );
}
