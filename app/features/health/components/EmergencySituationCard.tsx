import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Loaded } from '@/components/loading/Loaded';
import { Caption, Text, Title } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { locationSelector } from '@/today/selectors';
import type { AppValue } from '@/today/types';

import { getEmergencySubmissionStatus, submitEmergencyData } from '../actions';
import {
  emergencyReport,
  NEEDS_HELP,
  NO_EMERGENCY,
  type EmergencyAnswers,
} from '../emergency-report';
import type { EmergencyReport } from '../types';
import { EmergencyChoice } from './EmergencyChoice';
import { EmergencyNeeds } from './EmergencyNeeds';
import { useEmergencyList } from './EmergencyOptions';
import { Illustration } from './Illustration';
import { questionPlaceholder } from './question-placeholder';

const headings = {
  location: 'emergency_location',
  kind: 'emergency_kind',
  help: 'emergency_help',
  need: 'emergency_need',
  reported: 'thankyou_header',
} as const;

type Step = Exclude<keyof typeof headings, 'reported'>;

interface Props {
  /** Scrolls to the start of the next step, because the steps differ in height. */
  scrollTo: (top: number) => void;
}

/** Asks step by step about the user's situation in an emergency, until it has been reported. */
export function EmergencySituationCard({ scrollTo }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const location = useSelector(locationSelector);
  const report = useRecord(getEmergencySubmissionStatus);
  const [step, setStep] = useState<Step>('location');
  const card = useRef<View>(null);
  const [disaster, setDisaster] = useState<AppValue>();
  const [condition, setCondition] = useState<AppValue>();
  // The lists load at once, so that the user does not wait at each question.
  const isOpen = report.value === false;
  useEmergencyList('ERT_DISASTER', isOpen);
  useEmergencyList('ERT_CONDITION', isOpen);
  useEmergencyList('ERT_NEED', isOpen);

  const showTop = () => card.current?.measure((_x, top) => scrollTo(top));
  const goTo = (next: Step) => {
    setStep(next);
    showTop();
  };
  const send = (data: EmergencyReport) => {
    const callback = () => {
      report.edit(() => true);
      showTop();
    };
    dispatch(submitEmergencyData({ data, callback }));
  };
  const submit = (needs: Pick<EmergencyAnswers, 'needs' | 'others'>) => {
    if (disaster && condition) send(emergencyReport({ disaster, condition, ...needs }, location));
  };

  const shown = report.value ? 'reported' : step;
  return (
    <Loaded small {...report} placeholder={placeholder}>
      {() => (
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
              <ButtonRow>
                <Button testID="EMERGENCY_SITUATION_BUTTON_NO" onPress={() => send(NO_EMERGENCY)}>
                  {t('general.no')}
                </Button>
                <Button filled testID="EMERGENCY_SITUATION_BUTTON_YES" onPress={() => goTo('kind')}>
                  {t('general.yes')}
                </Button>
              </ButtonRow>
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
});
