/*
 * Loads whether an emergency has been reported and shows either thanks or the questions in the
 * same card. When the questions call back after a report, the loaded value is edited to true,
 * which swaps them for the thanks. After each step and after the report, the card's position is
 * measured and given to the caller to scroll to.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Loaded } from '@/components/loading/Loaded';
import { Caption, Title } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getEmergencySubmissionStatus } from '../actions';
import { EmergencyQuestions } from './EmergencyQuestions';
import { Illustration } from './Illustration';
import { questionPlaceholder } from './question-placeholder';

interface Props {
  /** Scrolls to the start of the next step, because the steps differ in height. */
  scrollTo: (top: number) => void;
}

/** Asks about the user's situation in an emergency, until it has been reported. */
export function EmergencySituationCard({ scrollTo }: Props) {
  const t = useTexts();
  const report = useRecord(getEmergencySubmissionStatus);
  // Belongs to the View around both contents, which stays in place when the thanks replace the
  // questions, so showTop can still measure it.
  const card = useRef<View>(null);
  // The second value from measure is the distance from the top of the parent, not of the window.
  // Nothing happens while no card is mounted.
  const showTop = () => card.current?.measure((_x, top) => scrollTo(top));
  return (
    <Loaded small {...report} placeholder={placeholder}>
      {(isReported) => (
        <View ref={card}>
          <Card style={styles.card}>
            <Illustration source={Images.illustration.health_dashboard.emergency_situation} />
            {isReported ? (
              <>
                <Title weight="bold" align="center">
                  {t('health_dashboard.emergency.thankyou_header')}
                </Title>
                <Caption align="center">
                  {t('health_dashboard.emergency.thankyou_message')}
                  {'\n'}
                  {t('health_dashboard.emergency.stay_safe')}
                </Caption>
              </>
            ) : (
              // The next emergency begins with the first question again.
              <EmergencyQuestions
                onStep={showTop}
                onReported={() => {
                  // The update ignores the old value and sets true, so the thanks do not depend on
                  // loading the status again.
                  report.edit(() => true);
                  showTop();
                }}
              />
            )}
          </Card>
        </View>
      )}
    </Loaded>
  );
}

const placeholder = <Card>{questionPlaceholder}</Card>;

const styles = StyleSheet.create({ card: { gap: 16 } });
