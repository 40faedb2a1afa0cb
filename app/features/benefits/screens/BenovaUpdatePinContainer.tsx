/*
 * Takes a new PIN of four digits and sends it. The saga calls back after the attempt, and the
 * screen closes whether or not the PIN was changed; the result follows as a toast. Leaving with a
 * PIN already begun asks for confirmation first.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Form } from '@/components/fields/Form';
import { PinField } from '@/components/fields/PinField';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { Caption } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useProgress } from '@/core/loading/progress';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { updateBenovaPin } from '../actions';

export default function BenovaUpdatePinContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const [code, setCode] = useState('');
  const [wasSent, setWasSent] = useState(false);
  // The progress belongs to the action and may stem from an earlier visit, so `wasSent` records
  // that this screen has sent. A failure unlocks the form although `wasSent` stays true.
  const isSent = useProgress(updateBenovaPin) !== 'failed' && wasSent;
  const isComplete = code.length === 4;
  // Judged only at full length: "12a" shows no error yet, "12a4" does, and "1234" can be saved.
  const isWrong = isComplete && !/^\d+$/.test(code);
  useScreenTag('Benova Update');

  const save = () => {
    // Disables the field and the button. The saga relies on this to get one PIN per form.
    setWasSent(true);
    dispatch(updateBenovaPin({ data: { pin: code }, callback: () => close() }));
  };
  const leave = () => {
    // With nothing typed there is nothing to lose, and a PIN already sent is no longer stopped by
    // leaving, so neither case asks.
    if (!code || isSent) return close();
    return dispatch(
      showCustomAlert({
        type: 'GENERAL_CLOSABLE',
        icon: Images.illustration.meeting_rooms.warning,
        title: t('pin.update_pin_alert'),
        body: t('pin.update_pin_alertSub'),
        primaryButtonTitle: t('general.no'),
        secondaryButtonTitle: t('general.yes'),
        secondaryActs: true,
        deleteButton: true,
        invertButtonOrder: true,
        // Only "yes" closes the screen. "No" has no handler here, so the typed PIN is kept.
        onPressSecondaryButton: () => close(),
      }),
    );
  };
  return (
    <Screen title={t('pin.update_header')} onBack={leave}>
      <Form
        footer={
          <Button filled disabled={!isComplete || isWrong || isSent} onPress={save}>
            {t('pin.save')}
          </Button>
        }
      >
        <Card style={styles.card}>
          <Caption align="center">{t('pin.pin_hint')}</Caption>
          <PinField
            autoFocus
            isShown
            takesLetters
            label={t('pin.pin_hint')}
            value={code}
            onChange={setCode}
            disabled={isSent}
            error={isWrong ? t('pin.pin_number_validation') : undefined}
          />
        </Card>
      </Form>
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
