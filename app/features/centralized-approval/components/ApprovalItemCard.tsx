/*
 * Draws one open request as a card. A press on the card opens the details, while the two buttons
 * below the divider start an approval or a rejection. The card keeps no state and decides nothing
 * itself: it hands its item to the callbacks, and the questions are asked in `useDecisions`.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Chevron } from '@/components/pictures/Chevron';
import { Tag } from '@/components/text/Tag';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ApprovalItem } from '../types';

interface Props {
  item: ApprovalItem;
  /**
   * Gets the whole item, so the screen can pass its state setter directly.
   */
  onShowDetail: (item: ApprovalItem) => void;
  onApprove: (item: ApprovalItem) => void;
  onReject: (item: ApprovalItem) => void;
}

/**
 * An item without a name leaves that line out, as "Leave (01/02/2024)" does. "Requisition" has the
 * name '-', which is shown.
 */
export function ApprovalItemCard({ item, onShowDetail, onApprove, onReject }: Props) {
  const t = useTexts();
  return (
    <Card
      style={styles.card}
      onPress={() => onShowDetail(item)}
      actions={
        <>
          <Divider />
          <ButtonRow>
            <Button filled onPress={() => onApprove(item)}>
              {t('reservation.approve')}
            </Button>
            <Button danger onPress={() => onReject(item)}>
              {t('reservation.reject')}
            </Button>
          </ButtonRow>
        </>
      }
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
            {item.categoryLabel}
          </Caption>
          <Image source={Images.icons.centralized_approval.success_factor} style={styles.source} />
          {!!item.subjectName && <Caption weight="bold">{item.subjectName}</Caption>}
          <Text weight="bold" color={Colors.TEXT_ASH}>
            {item.subjectRequestDate ?? '-'}
          </Text>
          <Text color={Colors.TEXT_ASH}>Request Date: -</Text>
          <Tag name={`Type: ${item.subjectType}`} />
        </View>
        <Chevron to="right" />
      </View>
    </Card>
  );
}

/**
 * `texts` takes the free width, which keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  source: { width: 88, height: 32, resizeMode: 'contain' },
});
