/*
 * Opens a dialog in which the user picks one of the outlets of the chosen sub-district. The
 * outlets are asked for with the IDs of the four places, and a tap on a row reports that outlet to
 * the parent at once through `onChange`. The parent holds the choice and passes it back as
 * `outlet`, which marks the row and enables the confirming button. Confirming therefore just
 * closes the dialog, while cancelling has to undo the choice.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { RadioList } from '@/components/fields/RadioList';
import { List } from '@/components/lists/List';
import { CustomModal } from '@/components/overlays/CustomModal';
import { SheetTitle } from '@/components/overlays/Sheet';
import { Caption } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getROList } from '../actions';
import type { Outlet, Place } from '../types';

interface Props {
  /** Region, city, district and sub-district: all four are needed. */
  places: Place[];
  outlet?: Outlet;
  onChange: (outlet?: Outlet) => void;
}

/** The button that offers the outlets of a sub-district. */
export function FindOutlet({ places, outlet, onChange }: Props) {
  const t = useTexts();
  const { height } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  // Relies on the places being ordered from region to sub-district. With three places or fewer,
  // `subDistrictID` is undefined, so the button is disabled and the list hook gets `false` instead
  // of a query.
  const [regionID, cityID, districtID, subDistrictID] = places.map(({ ID }) => ID);
  const outlets = useList(
    getROList,
    !!subDistrictID && { regionID, cityID, districtID, subDistrictID },
  );

  const chosen = outlet?.id;
  // Each row is a radio list with a single entry, so the selection is either index 0 or nothing.
  // `chosen` is a dependency because the rows have to be drawn anew when another outlet is picked.
  const renderOutlet = useCallback(
    (each: Outlet) => (
      <RadioList
        data={[{ id: each.id, name: each.roName }]}
        initialSelection={each.id === chosen ? 0 : undefined}
        onChangeSelection={() => onChange(each)}
      />
    ),
    [chosen, onChange],
  );
  const close = () => setIsOpen(false);
  return (
    <>
      <Button disabled={!subDistrictID} onPress={() => setIsOpen(true)}>
        {t('rovia.find_ro')}
      </Button>
      <CustomModal visible={isOpen} onClosed={close} position="center" blurBackground>
        <SheetTitle>{t('rovia.find_ro')}</SheetTitle>
        <Caption align="center" style={styles.hint}>
          {t('rovia.choose_one_ro')}
        </Caption>
        <View style={{ height: height / 2 }}>
          <List {...outlets} lined renderRow={renderOutlet} emptyText={t('general.no_options')} />
        </View>
        <ButtonRow style={styles.answers}>
          <Button
            onPress={() => {
              close();
              // Clears the outlet even if it was chosen before the dialog was opened this time.
              // Closing by way of `onClosed` keeps it.
              onChange(undefined);
            }}
          >
            {t('rovia.cancel')}
          </Button>
          <Button filled disabled={!outlet} onPress={close}>
            {t('rovia.yes')}
          </Button>
        </ButtonRow>
      </CustomModal>
    </>
  );
}

const styles = StyleSheet.create({
  hint: { paddingTop: 12, color: Colors.TEXT_ASH },
  answers: { paddingTop: 12 },
});
