/*
 * Lists the settings that apply to this user, each as a row that reports its click and opens a
 * screen. The kind of user decides between the profile and the password, and the PIN together with
 * the phone's method decides about the biometric row. The method comes in with the route and is
 * handed on to the PIN and biometric screens, which do not have to ask the phone again.
 */
import { StyleSheet } from 'react-native';

import { SettingsListItem } from '@/components/fields/SettingsListItem';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { buttonClick, useScreenTag } from '@/core/analytics';
import {
  navigateToChangePassword,
  navigateToPIN,
  navigateToProfileSettings,
} from '@/core/navigation/destinations';
import type { ScreenProps } from '@/core/navigation/navigation';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { navigateToBiometricChange, navigateToChangeLanguage } from '../routes';

export default function SettingsContainer({ route }: ScreenProps<'Settings'>) {
  // The screen may be opened without parameters. The method is then undefined, and the biometric
  // row stays hidden.
  const method = route.params?.method;
  const t = useTexts();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  // Selects a boolean, so replacing one PIN by another does not render the screen again, but
  // removing it does.
  const hasPin = useSelector((state) => state.appReducer.PIN !== '');
  useScreenTag('Settings');

  // One ID serves both as the test ID and as the name in analytics, so changing it changes the
  // reports too. The click is reported before the next screen opens.
  const row = (id: string, title: string, open: () => void) => (
    <SettingsListItem
      title={title}
      testID={id}
      onPress={() => {
        buttonClick(id, 'navigation');
        open();
      }}
    />
  );
  return (
    <Screen title={t('general.settings')}>
      <ScrollPage>
        <Card style={styles.rows}>
          {isCompanyUser &&
            // The company's reports use this spelling.
            row('PROFILE_SETTINGS_BUTTOn', t('general.my_profile'), navigateToProfileSettings)}
          {row('CREATE_PIN_SETTINGS_BUTTON', t('general.pin'), () =>
            navigateToPIN({ availableMethod: method }),
          )}
          {!isCompanyUser &&
            row(
              'CHANGE_PASSWORD_SETTINGS_BUTTON',
              t('general.change_password'),
              navigateToChangePassword,
            )}
          {row(
            'CHANGE_LANGUAGE_SETTINGS_BUTTON',
            t('general.change_language'),
            navigateToChangeLanguage,
          )}
          {hasPin &&
            method &&
            row('BIOMETRIC_SETTINGS_BUTTON', t('general.personal_verification'), () =>
              navigateToBiometricChange({ method }),
            )}
        </Card>
      </ScrollPage>
    </Screen>
  );
}

const styles = StyleSheet.create({ rows: { padding: 4 } });
