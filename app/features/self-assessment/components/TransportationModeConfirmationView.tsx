/*
 * Asks a yes-or-no question on a card and reports the answer through two callbacks. "Yes" calls
 * `onChangeMode` and "no" calls `onKeepMode`. The view holds no state and sends no request, so the
 * parent decides which step follows and whether the chosen mode is saved.
 */
import { StyleSheet } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { useScreenTag } from '@/core/analytics';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { SELF_ASSESSMENT } from '../test-ids';
import { StepCard } from './StepCard';

/** Warns that users who come this way may not work at the office. */
export function TransportationModeConfirmationView(props: {
  onChangeMode: () => void;
  /**
   * The question is about changing, so "no" means that the mode stays. Swapping the two handlers
   * would save a mode the user wanted to replace.
   */
  onKeepMode: () => void;
}) {
  const t = useTexts();
  const ids = SELF_ASSESSMENT.TRANSPORTATION_MODE_CONFIRMATION_VIEW;
  useScreenTag('Transport Mode Confirmation');
  return (
    <StepCard
      picture={Images.illustration.self_assessment.public_transportation}
      title={t('self_assessment.transportation_mode_confirmation_heading')}
      text={t('self_assessment.transportation_mode_confirmation_question')}
    >
      <ButtonRow style={styles.buttons}>
        <Button testID={ids.BTN_NO} onPress={props.onKeepMode}>
          {t('general.no')}
        </Button>
        <Button filled testID={ids.BTN_YES} onPress={props.onChangeMode}>
          {t('general.yes')}
        </Button>
      </ButtonRow>
    </StepCard>
  );
}

const styles = StyleSheet.create({ buttons: { marginTop: 8 } });
