/*
 * Lists the facts of a visit as rows on one card: its day, the outlet, the owner, the sales
 * contact and the location. The rows are first built as plain data and then drawn by a single
 * loop, which puts dividers between them and a dash where a value is missing. A row may carry
 * buttons at its end and a press action on its words, as the location does to open the map.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContactButtons } from '@/components/buttons/ContactButtons';
import { IconButton } from '@/components/buttons/IconButton';
import { Pressable } from '@/components/buttons/Pressable';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { dayOf, shownDay } from '@/components/text/dates';
import { Caption, Text } from '@/components/text/Typography';
import { openMap, openURL, openWhatsApp } from '@/core/navigation/open-address';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { Schedule } from '../types';

/**
 * Setting `onPress` is what turns a row into a link: the role, the underlined style and the
 * enabled state all follow from it.
 */
interface Fact {
  label: string;
  value?: string;
  buttons?: ReactNode;
  onPress?: () => void;
}

export function ScheduleDetailView({ schedule }: { schedule: Schedule }) {
  const { scheduleDate, roDetail: outlet } = schedule;
  const t = useTexts();

  // Builds a phone row for either person. Without a number the row stays, showing a dash and no
  // contact buttons.
  const contact = (name = '', phone?: string): Fact => ({
    label: t('rovia.detail_schedule.contact_number'),
    value: phone,
    buttons: phone && (
      <ContactButtons
        name={name}
        onWhatsApp={() => openWhatsApp(phone)}
        onCall={() => openURL(`tel:${phone}`)}
      />
    ),
  });
  // Undefined without an outlet, which disables the location row and hides its map button
  // together. The name is set explicitly from `roName`, and `void` drops the result of `openMap`.
  const showMap = outlet && (() => void openMap({ ...outlet, name: outlet.roName }));
  // Missing parts are filtered out before joining, so no stray commas appear: with just an address
  // and a region, the text is those two with one comma between them.
  const place = [
    outlet?.address,
    outlet?.roCityName,
    outlet?.roDistrictName,
    outlet?.roSubDistrictName,
    outlet?.roRegionName,
  ];
  // The order here is the order on the screen. The number and order of rows don't depend on the
  // data, so the index can serve as key; the label could not, since the contact label occurs
  // twice.
  const facts: Fact[] = [
    {
      label: t('rovia.detail_schedule.date'),
      value: scheduleDate && shownDay(dayOf(scheduleDate)),
    },
    { label: t('rovia.detail_schedule.retail_outlet_name'), value: outlet?.roName },
    { label: t('rovia.detail_schedule.owner_name'), value: outlet?.ownerName },
    contact(outlet?.ownerName, outlet?.ownerNumber),
    { label: t('rovia.detail_schedule.territory_sales_name'), value: outlet?.territorySalesName },
    contact(outlet?.territorySalesName, outlet?.territorySalesNumber),
    {
      label: t('rovia.detail_schedule.location'),
      value: place.filter(Boolean).join(', '),
      onPress: showMap,
      buttons: showMap && (
        <IconButton
          label={t('rovia.detail_schedule.buttons.view_direction')}
          icon={Images.icons.general.ic_maps}
          onPress={showMap}
        />
      ),
    },
  ];
  return (
    <ScrollPage>
      <Card style={styles.card}>
        {facts.map(({ label, value, buttons, onPress }, at) => (
          <Fragment key={at}>
            {at > 0 && <Divider />}
            <View style={styles.fact}>
              <Pressable
                role={onPress && 'link'}
                disabled={!onPress}
                onPress={onPress}
                style={styles.words}
              >
                <Text color={Colors.TEXT_ASH}>{label}</Text>
                <Caption style={onPress && styles.link}>{value || '-'}</Caption>
              </Pressable>
              {buttons}
            </View>
          </Fragment>
        ))}
      </Card>
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  link: { color: Colors.PRIMARY_COLOR, textDecorationLine: 'underline' },
});
