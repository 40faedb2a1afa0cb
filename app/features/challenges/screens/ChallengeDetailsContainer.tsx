import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loaded';
import { goBack, type ScreenProps } from '@/core/navigation';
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
  const details = useRecord(requestChallengeDetails, { id });
  const join = (item: ChallengeDetails) => {
    const callback = () => navigateToChallengeLeaderBoard({ item });
    dispatch(requestToStartChallenge({ id, callback }));
  };
  return (
    <Screen title={details.value?.title || t('challenge.title')}>
      <Loaded {...details}>
        {(challenge) => (
          <>
            <ScrollView style={styles.page} contentContainerStyle={styles.card}>
              <ChallengeDetailsCard challenge={challenge} />
            </ScrollView>
            <BottomBar>
              <View style={styles.answers}>
                <Button style={styles.answer} onPress={goBack}>
                  {t('general.back')}
                </Button>
                {isFull !== 'FULL' && (
                  <Button filled style={styles.answer} onPress={() => join(challenge)}>
                    {t('challenge.join_challenge')}
                  </Button>
                )}
              </View>
            </BottomBar>
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { padding: 20 },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1, paddingHorizontal: 8 },
});
