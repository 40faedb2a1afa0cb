/*
 * Shows where the outlet of a visit is: its name, a map at its coordinates and a button that opens
 * directions. The name comes from the visit itself, so it can be shown while `roDetail` is
 * missing; the button is disabled until then.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Subtitle, Text } from '@/components/text/Typography';
import { openMap } from '@/core/navigation/open-address';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { PlaceMap } from '@/platform/place-map';

import type { Schedule } from '../types';

/**
 * Accepts coordinates as text or number: "12.5" and 12.5 both give 12.5. Missing or unreadable
 * text parses to NaN, which `|| 0` turns into 0, so the map gets a real number.
 */
const toDegrees = (value: string | number = '') => parseFloat(String(value)) || 0;

export function VisitRetailOutletView({ schedule }: { schedule: Schedule }) {
  const { roName, roDetail: outlet } = schedule;
  const t = useTexts();
  return (
    <ScrollPage>
      <Card style={styles.card}>
        <View style={styles.name}>
          <Text color={Colors.TEXT_ASH}>{t('rovia.detail_schedule.retail_outlet_name')}</Text>
          <Subtitle weight="bold">{roName}</Subtitle>
        </View>
        <View style={styles.map}>
          <PlaceMap
            latitude={toDegrees(outlet?.latitude)}
            longitude={toDegrees(outlet?.longitude)}
          />
        </View>
        <Button
          buttonImage={Images.icons.general.ic_maps}
          disabled={!outlet}
          onPress={() => outlet && void openMap({ ...outlet, name: outlet.roName })}
        >
          {t('rovia.detail_schedule.buttons.view_direction')}
        </Button>
      </Card>
    </ScrollPage>
  );
}

/**
 * The map needs a height of its own here, and `overflow: 'hidden'` cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  name: { gap: 2 },
  map: { height: 200, borderRadius: 16, overflow: 'hidden' },
});
