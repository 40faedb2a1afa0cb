import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { PinField } from '@/components/fields/PinField';
import { BottomBar } from '@/components/layout/BottomBar';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { useRecord } from '@/core/loaded';
import { useTexts } from '@/i18n';

import { getBenovaPin } from '../actions';
import { InfoTitleCard } from '../components/InfoTitleCard';
import { navigateToBenovaPinUpdate } from '../routes';

const styles = StyleSheet.create({
  card: { gap: 8, paddingTop: 28 },
  cells: { flexDirection: 'row', alignSelf: 'center', gap: 12 },
  cell: { width: 62, height: 66, borderRadius: 16 },
  words: { height: 80, marginTop: 66, borderRadius: 16 },
});

const placeholder = (
  <ScrollPage>
    <SkeletonLoader>
      <Card style={styles.card}>
        <View style={styles.cells}>
          {[1, 2, 3, 4].map((cell) => (
            <View key={cell} style={styles.cell} />
          ))}
        </View>
        <View style={styles.words} />
      </Card>
    </SkeletonLoader>
  </ScrollPage>
);

export default function BenovaPinContainer() {
  const t = useTexts();
  const record = useRecord(getBenovaPin);
  const [isShown, setIsShown] = useState(false);
  return (
    <Screen title={t('pin.pin_view_header')}>
      <Loaded {...record} placeholder={placeholder}>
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
              <InfoTitleCard title={t('pin.pin_info')} />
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
