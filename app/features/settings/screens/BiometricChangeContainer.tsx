/*
 * Shows one switch for the method that the route names, and stores that method or nothing as the
 * user's choice. The switch follows the store, not local state.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { SettingsListItem } from '@/components/fields/SettingsListItem';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { buttonClick, useScreenTag } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/navigation';
import { saveBiometric } from '@/core/session/session-actions';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

/**
 * The keys are the values of `method`, so a lookup gives the texts and the test ID of the row.
 */
const rows = {
  TOUCH_ID: { title: 'general.touch_id', testID: 'TOUCH_ID_SETTINGS_TOGGLE' },
  FACE_ID: { title: 'general.face_id', testID: 'FACE_ID_SETTINGS_TOGGLE' },
} as const;

/** Chooses whether the lock also opens by finger or face. */
export default function BiometricChangeContainer({
  route,
}: ScreenProps<'BiometricChangeContainer'>) {
  const { method } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const { PIN, biometric } = useSelector((state) => state.appReducer);
  useScreenTag('Biometric Settings');

  // Falsy without a PIN or a method, and then the card is left out: the biometric key only comes
  // on top of a PIN.
  const row = PIN && method && rows[method];
  const toggle = (value: boolean) => {
    if (!row) return;
    // Switching off stores an empty string. A stored method other than the one in the route also
    // shows as off.
    dispatch(saveBiometric(value ? method : ''));
    buttonClick(row.testID, 'toggle');
  };
  return (
    <Screen title={t('general.biometric')}>
      {row && (
        <Card style={styles.row}>
          <SettingsListItem
            title={t(row.title)}
            testID={row.testID}
            toggle={biometric === method}
            toggleStatus={toggle}
          />
        </Card>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ row: { marginTop: 20, marginHorizontal: 20, padding: 4 } });
