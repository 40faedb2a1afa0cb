/*
 * Shows the profile page with a single row that leads to the family page. Opening the page is
 * tagged for analytics, and so is the press on the row before it navigates.
 */
import { StyleSheet } from 'react-native';

import { SettingsListItem } from '@/components/fields/SettingsListItem';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { buttonClick, useScreenTag } from '@/core/analytics';
import { navigateToFamilyMemberContainer } from '@/core/navigation/destinations';
import { useTexts } from '@/i18n';

export default function ProfileSettingsContainer() {
  const t = useTexts();
  useScreenTag('Profile');
  return (
    <Screen title={t('general.my_profile')}>
      <ScrollPage>
        <Card style={styles.rows}>
          <SettingsListItem
            title={t('FamilyMember.family_member')}
            testID="FAMILY_MEMBER_BUTTON"
            onPress={() => {
              // Uses the same name as the row's `testID`, so a new name has to be set in both
              // places.
              buttonClick('FAMILY_MEMBER_BUTTON', 'navigation');
              navigateToFamilyMemberContainer();
            }}
          />
        </Card>
      </ScrollPage>
    </Screen>
  );
}

const styles = StyleSheet.create({ rows: { padding: 4 } });
