/*
 * Shows the user's own standing in a challenge, with buttons to see their posts and to give up.
 * The parent passes the record with its progress and a reload function; the panel turns these into
 * a value for `Loaded`, which gets the result row as its content. The id and name in the row come
 * from `useOwnIdentity`, not from the record. Giving up goes through an alert, whose second button
 * dispatches `quitChallenge`.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Title } from '@/components/text/Typography';
import { showCustomAlert } from '@/core/overlay-actions';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { quitChallenge } from '../actions';
import { navigateToChallengeMyPosts } from '../routes';
import type { Challenge, ChallengeDetails } from '../types';
import { useOwnIdentity } from '../use-own-identity';
import { ChallengeLeaderboardRow } from './ChallengeLeaderboardRow';

interface Props {
  /**
   * Supplies the id for the posts and for quitting, and the status that disables quitting.
   * `details` feeds only the row with the results.
   */
  challenge: Challenge;
  /** The result of `useRecord`. */
  details: { value?: ChallengeDetails; progress: Loading['progress']; onReload: () => void };
}

/**
 * Derived from the props of `Loaded`, so that `progress` above keeps matching what that component
 * accepts.
 */
type Loading = Parameters<typeof Loaded<ChallengeDetails>>[0];

/** The user's rank, with buttons to see their posts and to quit. */
export function CurrentUserResults({ challenge, details }: Props) {
  const { id, type, status } = challenge;
  const t = useTexts();
  const dispatch = useDispatch();
  const user = useOwnIdentity();
  // Blocks quitting, and is passed on to the posts screen. The posts themselves can still be
  // opened after the end.
  const ended = status === 'over';
  // A reply without a record means that the user has no results yet.
  const value: Partial<ChallengeDetails> | undefined =
    details.value ?? (details.progress === 'done' ? {} : undefined);

  // Changes nothing yet. The primary button is the one for continuing, so the quitting hangs on
  // the secondary one.
  const askToQuit = () =>
    dispatch(
      showCustomAlert({
        type: 'QUIZ_GIVE_UP',
        closeButton: true,
        title: t('challenge.give_up_alert'),
        body: t('challenge.alert_body'),
        primaryButtonTitle: t('challenge.continue_challenge_alert'),
        secondaryButtonTitle: t('challenge.give_up_yes'),
        secondaryActs: true,
        deleteButton: true,
        onPressSecondaryButton: () => dispatch(quitChallenge(id)),
      }),
    );

  return (
    <View style={styles.panel}>
      <Title role="heading" weight="bold" align="center" color={Colors.TEXT_RED_COLOR}>
        {t('challenge.position')}
      </Title>
      <Loaded small {...details} value={value} placeholder={placeholder}>
        {({ total, totalDuration, myRank }) => (
          <ChallengeLeaderboardRow
            userId={user.id}
            name={user.name}
            type={type}
            total={total}
            time={totalDuration}
            rank={myRank}
          />
        )}
      </Loaded>
      <Button onPress={() => navigateToChallengeMyPosts({ id, type, isFriend: false, ended })}>
        {t('challenge.view_post')}
      </Button>
      <Button plain danger disabled={ended} onPress={askToQuit}>
        {t('challenge.quit_challenge')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 12,
    padding: 16,
    paddingBottom: 8,
    borderRadius: 24,
    backgroundColor: Colors.CARD_BORDER_COLOR,
  },
  // Grey blocks would be invisible on the panel itself.
  coming: {
    justifyContent: 'center',
    height: 60,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});

/**
 * Built once, as the module loads, and therefore placed after `styles`, which it reads at that
 * moment. The component above reads it only when rendering, when both exist.
 */
const placeholder = (
  <SkeletonLoader>
    <View style={styles.coming}>{'name'}</View>
  </SkeletonLoader>
);
