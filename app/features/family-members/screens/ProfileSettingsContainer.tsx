import { StyleSheet, View } from 'react-native';

import { SettingsListItem } from '@/components/fields/SettingsListItem';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Chevron } from '@/components/pictures/Chevron';
import { buttonClick, useScreenTag } from '@/core/analytics';
import { navigateToFamilyMemberContainer } from '@/core/destinations';
import { Colors } from '@/core/theme';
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
              buttonClick('FAMILY_MEMBER_BUTTON', 'navigation');
              navigateToFamilyMemberContainer();
            }}
          />
          <View pointerEvents="none" style={styles.arrow}>
            <Chevron to="right" color={Colors.SILVER_COLOR} />
          </View>
        </Card>
      </ScrollPage>
    </Screen>
  );
}

const styles = StyleSheet.create({
  rows: { padding: 4 },
  arrow: { position: 'absolute', right: 16, top: 0, bottom: 0, justifyContent: 'center' },
});
