/*
 * Lists the challenges and follows links that name one of them. A link arrives as route
 * parameters, and the effect waits until the loaded rows contain its id before it opens the
 * challenge.
 */
import { useEffect, useRef } from 'react';

import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { Subtitle } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestChallengeList } from '../actions';
import { ChallengeListItem } from '../components/ChallengeListItem';
import { openerOf } from '../open-challenge';
import type { Challenge } from '../types';

/**
 * Defined outside the component, so that the list gets the same function on every render.
 */
const renderChallenge = (challenge: Challenge) => <ChallengeListItem challenge={challenge} />;

export default function ChallengeListContainer({
  route: { params },
}: ScreenProps<'ChallengeListContainer'>) {
  const t = useTexts();
  const challenges = useList(requestChallengeList, {}, { reload: 'always' });
  const { rows } = challenges;
  const { isOnTop } = useThisScreen();

  // Each link sets new parameters, even while the list is open, and opens its challenge once.
  const followed = useRef<typeof params>(undefined);
  useEffect(() => {
    if (!params?.challengeId || followed.current === params) return;
    // An id that isn't among the rows yet leaves the link unmarked, so the effect tries again when
    // the rows change.
    const wanted = rows?.find(({ id }) => String(id) === params.challengeId);
    if (!wanted) return;
    // Marked before the check below, so a link that is passed over because another screen is on
    // top won't open later by surprise.
    followed.current = params;
    // The user may be reading another one by now.
    if (isOnTop()) openerOf(wanted)?.();
  }, [params, rows, isOnTop]);

  return (
    <Screen title={t('challenge.title')}>
      <List
        {...challenges}
        ahead={2}
        renderRow={renderChallenge}
        header={
          <Subtitle role="heading" weight="bold">
            {t('challenge.challenge_list.title')}
          </Subtitle>
        }
        emptyPicture={Images.illustration.challenge.empty}
        emptyText={t('challenge.challenge_list_null')}
      />
    </Screen>
  );
}
