/*
 * Shows the details of one request in a sheet over the list. It loads nothing: the item comes from
 * the row that was pressed, already split into its parts. The sheet's own closing and the button
 * both end in `onPressClose`, where the screen clears its chosen item and so removes the sheet.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Sheet, SheetTitle } from '@/components/overlays/Sheet';
import { Facts } from '@/components/text/Facts';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ApprovalItem } from '../types';

interface Props {
  data: ApprovalItem;
  onPressClose: () => void;
}

/** The external systems do not send all of these details yet. */
export function ApprovalDetailsModal({ data, onPressClose }: Props) {
  const t = useTexts();
  // Takes off the brackets that `readFullName` puts around the date: "(01/02/2024)" becomes
  // "01/02/2024". Without a date it stays undefined.
  const time = data.subjectRequestDate?.replace('(', '').replace(')', '');
  return (
    <Sheet scrollsItself position="center" blurBackground onClose={onPressClose}>
      <SheetTitle>View Details</SheetTitle>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.facts}>
        <Image source={Images.icons.centralized_approval.success_factor} style={styles.source} />
        <Facts
          lines={[
            [{ label: 'Status' }],
            [
              { label: 'Title', value: data.categoryLabel },
              { label: 'Issued by', value: data.subjectName },
            ],
            [
              { label: 'Start Time', value: time },
              { label: 'End Time', value: time },
            ],
            [{ label: 'Request Date' }, { label: 'Description' }],
            [{ label: 'Attached File' }],
          ]}
        />
      </ScrollView>
      <View>
        <Button filled onPress={onPressClose}>
          {t('general.close')}
        </Button>
      </View>
    </Sheet>
  );
}

/**
 * `scroll` is as high as its content but may shrink, so long details scroll and the button below
 * stays in view.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  facts: { gap: 12, paddingVertical: 16 },
  source: { width: 88, height: 32, resizeMode: 'contain' },
});
