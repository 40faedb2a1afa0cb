/*
 * Shows the stored PIN in a field that cannot be edited, hidden until the user asks for it, and
 * leads to the screen that changes it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { PinField } from '@/components/fields/PinField';
import { BottomBar } from '@/components/layout/BottomBar';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getBenovaPin } from '../actions';
import { InfoTitleCard } from '../components/InfoTitleCard';
import { navigateToBenovaPinUpdate } from '../routes';

const styles = StyleSheet.create({
  card: { gap: 8, paddingTop: 28 },
});

export default function BenovaPinContainer() {
  const t = useTexts();
  // The action and the empty query form the key under which `updateBenovaPinSaga` stores a changed
  // PIN. If either differed, the new PIN would not appear here without a reload.
  const record = useRecord(getBenovaPin, {}, { reload: 'always' });
  // Kept in this screen alone, so the PIN is hidden again whenever the screen is opened anew.
  const [isShown, setIsShown] = useState(false);
  // An empty reply has no `pin`, and the field then gets an empty text. The update button stands
  // outside `Loaded`, so it can be used while the PIN is loading or could not be loaded.
  return (
    <Screen title={t('pin.pin_view_header')}>
      <Loaded {...record} shape="page">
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
