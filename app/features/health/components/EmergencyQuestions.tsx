/*
 * Leads the user from the location question to a submitted report. Answering No there reports at
 * once, while Yes leads to the kind of disaster and then to the condition. The condition
 * NEEDS_HELP opens the question about needs; any other is reported straight away with no needs.
 * The disaster and the condition are kept here across the steps, and every report leaves through
 * the same dispatch.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { Text, Title } from '@/components/text/Typography';
import { useFormInScreen } from '@/core/navigation/forms';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import { locationSelector } from '@/today/selectors';
import type { AppValue } from '@/today/types';

import { submitEmergencyData } from '../actions';
import {
  emergencyReport,
  NEEDS_HELP,
  NO_EMERGENCY,
  type EmergencyAnswers,
} from '../emergency-report';
import type { EmergencyReport } from '../types';
import { useLocate } from '../use-location';
import { EmergencyChoice } from './EmergencyChoice';
import { EmergencyNeeds } from './EmergencyNeeds';
import { useEmergencyList } from './EmergencyOptions';

/**
 * The type of `step` is derived from these keys, so a new step needs its heading here. `as const`
 * keeps the values literal for the translation key that is built from them.
 */
const headings = {
  location: 'emergency_location',
  kind: 'emergency_kind',
  help: 'emergency_help',
  need: 'emergency_need',
} as const;

interface Props {
  /** Called when the next question appears. */
  onStep: () => void;
  /**
   * Handed to the submit action as its callback, for the answer No as well as for a full report.
   */
  onReported: () => void;
}

/** Asks step by step about an emergency, and reports it. */
export function EmergencyQuestions({ onStep, onReported }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const location = useSelector(locationSelector);
  const locate = useLocate();
  useFormInScreen();
  const [step, setStep] = useState<keyof typeof headings>('location');
  // Undefined until the user chooses. It lives here and not in the question, which is unmounted
  // when the next step appears.
  const [disaster, setDisaster] = useState<AppValue>();
  const [condition, setCondition] = useState<AppValue>();
  // The lists load at once, so that the user does not wait at each question.
  useEmergencyList('ERT_DISASTER');
  useEmergencyList('ERT_CONDITION');
  useEmergencyList('ERT_NEED');

  // Locating is not awaited, so the next question appears without delay. A report sent before it
  // ends carries the location that the store held at the last render.
  const goTo = (next: typeof step) => {
    // The dashboard may have opened before the user turned on GPS, or hours ago at another place.
    void locate();
    setStep(next);
    onStep();
  };
  const send = (data: EmergencyReport) =>
    dispatch(submitEmergencyData({ data, callback: onReported }));
  // Both answers are needed to build a report, so nothing is sent while one is missing. The check
  // also narrows the two types from possibly undefined.
  const submit = (needs: Pick<EmergencyAnswers, 'needs' | 'others'>) => {
    if (disaster && condition) send(emergencyReport({ disaster, condition, ...needs }, location));
  };

  return (
    <>
      <View style={styles.texts}>
        <Text weight="bold" align="center" color={Colors.TEXT_ERROR_RED_COLOR}>
          {t('health_dashboard.emergency.gps')}
        </Text>
        <Title weight="bold" align="center">
          {t(`health_dashboard.emergency.${headings[step]}`)}
        </Title>
      </View>
      {step === 'location' && (
        <ButtonRow>
          <Button testID="EMERGENCY_SITUATION_BUTTON_NO" onPress={() => send(NO_EMERGENCY)}>
            {t('general.no')}
          </Button>
          <Button filled testID="EMERGENCY_SITUATION_BUTTON_YES" onPress={() => goTo('kind')}>
            {t('general.yes')}
          </Button>
        </ButtonRow>
      )}
      {step === 'kind' && (
        <EmergencyChoice
          key={step}
          code="ERT_DISASTER"
          chosen={disaster}
          onChoose={setDisaster}
          onNext={() => goTo('help')}
        />
      )}
      {step === 'help' && (
        <EmergencyChoice
          key={step}
          code="ERT_CONDITION"
          chosen={condition}
          onChoose={setCondition}
          onNext={() =>
            condition?.code === NEEDS_HELP ? goTo('need') : submit({ needs: [], others: '' })
          }
        />
      )}
      {step === 'need' && <EmergencyNeeds onSubmit={submit} />}
    </>
  );
}

const styles = StyleSheet.create({ texts: { gap: 8 } });
