/*
 * Shows one challenge and lets the user join it. The details are loaded by the id of the route,
 * and the page is drawn from them. Joining sends the start request, whose callback opens the
 * ranking with the loaded challenge as its parameter.
 */
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { useTexts } from '@/i18n';

import { requestChallengeDetails, requestToStartChallenge } from '../actions';
import { ChallengeDetailsCard } from '../components/ChallengeDetailsCard';
import { navigateToChallengeLeaderBoard } from '../routes';
import type { ChallengeDetails } from '../types';

export default function ChallengeDetailsContainer({
  route,
}: ScreenProps<'ChallengeDetailsContainer'>) {
  const { id, isFull } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const { close, isOnTop } = useThisScreen();
  const details = useRecord(requestChallengeDetails, { id });
  const join = (item: ChallengeDetails) => {
    // `isOnTop` is asked when the answer arrives, not at the press, so a user who has left
    // meanwhile isn't pulled to the ranking.
    const callback = () => isOnTop() && navigateToChallengeLeaderBoard({ item });
    // The list may not have known yet that the user takes part.
    if (item.joined) return callback();
    dispatch(requestToStartChallenge({ id, callback }));
  };
  // Someone who takes part keeps the button even when the challenge is over or full, because it
  // then just opens the ranking. For others, 'live' with 'FULL' gives no button. The route's
  // `isFull` counts only while the details have no `quotaStatus`.
  const canJoin = ({ joined, status, quotaStatus = isFull }: ChallengeDetails) =>
    joined || (status !== 'over' && quotaStatus !== 'FULL');
  return (
    <Screen title={details.value?.title || t('challenge.title')}>
      <Loaded shape="page" {...details}>
        {(challenge) => (
          <>
            <ScrollPage>
              <ChallengeDetailsCard challenge={challenge} />
            </ScrollPage>
            <BottomBar>
              <ButtonRow>
                <Button onPress={() => close()}>{t('general.back')}</Button>
                {canJoin(challenge) && (
                  <Button filled onPress={() => join(challenge)}>
                    {t('challenge.join_challenge')}
                  </Button>
                )}
              </ButtonRow>
            </BottomBar>
          </>
        )}
      </Loaded>
    </Screen>
  );
}
