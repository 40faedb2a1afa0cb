import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { PinField } from '@/components/fields/PinField';
import { BottomBar } from '@/components/layout/BottomBar';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { Text } from '@/components/text/Typography';
import { useRecord } from '@/core/loaded';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getBenovaPin } from '../actions';
import { navigateToBenovaPinUpdate } from '../routes';

export default function BenovaPinContainer() {
  const t = useTexts();
  const record = useRecord(getBenovaPin);
  const [isShown, setIsShown] = useState(false);
  return (
    <Screen title={t('pin.pin_view_header')}>
      <Loaded shape="facts" {...record}>
        {({ pin = '' }) => (
          <ScrollPage>
            <Card style={styles.card}>
              <PinField
                disabled
                label={t('pin.pin_view_header')}
                value={pin}
                onChange={() => undefined}
                isShown={isShown}
              />
              <Button plain onPress={() => setIsShown(!isShown)}>
                {t(isShown ? 'pin.hide' : 'pin.show')}
              </Button>
              <View style={styles.info}>
                <Image source={Images.icons.complaint.ic_info} style={styles.icon} />
                <Text style={styles.words}>{t('pin.pin_info')}</Text>
              </View>
            </Card>
          </ScrollPage>
        )}
      </Loaded>
      <BottomBar>
        <Button filled onPress={() => navigateToBenovaPinUpdate()}>
          {t('pin.update_pin')}
        </Button>
      </BottomBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, paddingTop: 28 },
  info: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  icon: { width: 20, height: 20, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  words: { flex: 1 },
});
