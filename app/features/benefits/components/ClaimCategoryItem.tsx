/*
 * Shows one claimed category in the list, with its amount, its status and, for a draft, a button
 * to remove it. Opening and removing are left to the caller through the two callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { entryTitleOf } from '../claim-categories';
import { claimStatusOf, statusLook } from '../claim-status';
import type { ClaimCategorySummary } from '../claim-types';
import { rp } from '../money';

interface Props {
  claim: ClaimCategorySummary;
  onPress: () => void;
  onPressDelete: () => void;
}

export function ClaimCategoryItem({ claim, onPress, onPressDelete }: Props) {
  const { category, amount, noLeaves = 0 } = claim;
  const t = useTexts();
  // A category without a known title is shown by its raw name and can be neither opened nor
  // removed.
  const titleKey = entryTitleOf(category);
  const title = titleKey ? t(titleKey) : category;
  // The badge is left out for a status that is not recognised and for a resubmission. The remove
  // button further down tests the raw status instead, so it appears for DRAFT only.
  const status = claimStatusOf(claim.status);
  // Leave of one day at 2,500,000 reads "Rp 2,500,000 - 1 Day". Other categories show the amount
  // alone, even if they carry a number of days.
  const days = category === 'LEAVE' && noLeaves > 0;
  return (
    <Card style={styles.card}>
      <Tappable disabled={!titleKey} onPress={() => onPress()} style={styles.main}>
        <View style={styles.words}>
          <Caption weight="bold">{title}</Caption>
          <Caption color={Colors.TEXT_ASH}>
            {rp(amount)}
            {days && ` - ${noLeaves} ${noLeaves > 1 ? 'Days' : 'Day'}`}
          </Caption>
          {status && status !== 'resubmission' && (
            <StatusBadge meaning={statusLook(status).meaning}>
              {t(`claims.claim_status_tag_item.${status}.title`)}
            </StatusBadge>
          )}
        </View>
        <Chevron to="right" />
      </Tappable>
      {titleKey && claim.status === 'DRAFT' && (
        <IconButton
          label={`${t('general.remove')} ${title}`}
          icon={Images.icons.general.ic_trash}
          color={Colors.ERROR_RED_COLOR}
          onPress={onPressDelete}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  main: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
});
