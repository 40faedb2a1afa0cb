import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Loaded } from '@/components/loading/Loaded';
import { Caption, Text, Title } from '@/components/text/Typography';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import {
  emergencyReport,
  NEEDS_HELP,
  NO_EMERGENCY,
  type EmergencyAnswers,
} from '../emergency-report';
import { locationSelector } from '../selectors';
import type { AppValue, EmergencyList, EmergencyReport } from '../types';
import { EmergencyChoice } from './EmergencyChoice';
import { EmergencyNeeds } from './EmergencyNeeds';
import { Illustration } from './Illustration';
import { questionPlaceholder } from './question-placeholder';

const headings = {
  location: 'emergency_location',
  kind: 'emergency_kind',
  help: 'emergency_help',
  need: 'emergency_need',
  reported: 'thankyou_header',
} as const;

const lists: EmergencyList[] = ['ERT_DISASTER', 'ERT_CONDITION', 'ERT_NEED'];

type Step = keyof typeof headings;

interface Props {
  /** Each step differs in height: the next one is to be seen from its beginning. */
  scrollTo: (top: number) => void;
}

/** Asks step by step how the user fares in an emergency, until it has been reported. */
export function EmergencySituationCard({ scrollTo }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const location = useSelector(locationSelector);
  const progress = useProgress(actions.getEmergencySubmissionStatus);
  const [step, setStep] = useState<Step>();
  const card = useRef<View>(null);
  const [disaster, setDisaster] = useState<AppValue>();
  const [condition, setCondition] = useState<AppValue>();

  const load = useCallback(() => {
    const callback = (hasReported: boolean) => {
      setStep(hasReported ? 'reported' : 'location');
      if (!hasReported) lists.forEach((code) => dispatch(actions.getEmergencyData({ code })));
    };
    dispatch(actions.getEmergencySubmissionStatus({ callback }));
  }, [dispatch]);
  useEffect(load, [load]);

  const goTo = (next: Step) => {
    setStep(next);
    card.current?.measure((_x, top) => scrollTo(top));
  };
  const send = (data: EmergencyReport) =>
    dispatch(actions.submitEmergencyData({ data, callback: () => goTo('reported') }));
  const submit = (needs: Pick<EmergencyAnswers, 'needs' | 'others'>) => {
    if (disaster && condition) send(emergencyReport({ disaster, condition, ...needs }, location));
  };

  return (
    <Loaded small value={step} progress={progress} onRetry={load} placeholder={placeholder}>
      {(shown) => (
        <View ref={card}>
          <Card style={styles.card}>
            <Illustration source={Images.illustration.health_dashboard.emergency_situation} />
            <View style={styles.texts}>
              {shown !== 'reported' && (
                <Text weight="bold" align="center" color={Colors.TEXT_ERROR_RED_COLOR}>
                  {t('health_dashboard.emergency.gps')}
                </Text>
              )}
              <Title weight="bold" align="center">
                {t(`health_dashboard.emergency.${headings[shown]}`)}
              </Title>
            </View>
            {shown === 'location' && (
              <View style={styles.answers}>
                <Button
                  style={styles.answer}
                  testID="EMERGENCY_SITUATION_BUTTON_NO"
                  onPress={() => send(NO_EMERGENCY)}
                >
                  {t('general.no')}
                </Button>
                <Button
                  filled
                  style={styles.answer}
                  testID="EMERGENCY_SITUATION_BUTTON_YES"
                  onPress={() => goTo('kind')}
                >
                  {t('general.yes')}
                </Button>
              </View>
            )}
            {shown === 'kind' && (
              <EmergencyChoice
                key={shown}
                code="ERT_DISASTER"
                chosen={disaster}
                onChoose={setDisaster}
                onNext={() => goTo('help')}
              />
            )}
            {shown === 'help' && (
              <EmergencyChoice
                key={shown}
                code="ERT_CONDITION"
                chosen={condition}
                onChoose={setCondition}
                onNext={() =>
                  condition?.code === NEEDS_HELP ? goTo('need') : submit({ needs: [], others: '' })
                }
              />
            )}
            {shown === 'need' && <EmergencyNeeds onSubmit={submit} />}
            {shown === 'reported' && (
              <Caption align="center">
                {t('health_dashboard.emergency.thankyou_message')}
                {'\n'}
                {t('health_dashboard.emergency.stay_safe')}
              </Caption>
            )}
          </Card>
        </View>
      )}
    </Loaded>
  );
}

const placeholder = <Card>{questionPlaceholder}</Card>;

const styles = StyleSheet.create({
  card: { gap: 16 },
  texts: { gap: 8 },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1 },
});
