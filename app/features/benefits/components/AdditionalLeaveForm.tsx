/*
 * Lets the user claim between one and three days of additional leave and shows what they cost. The
 * chosen days live in local state and start from the saved claim, while the price per day is
 * loaded separately. Pressing submit hands the cost and a send function to useClaim, which decides
 * when the days are really posted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Caption, SubHeading } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import { Colors, Images } from '@/core/theme';

import { getLeaveClaimPrice, postAdditionalLeave } from '../claim-actions';
import { isEditable } from '../claim-status';
import type { ClaimItem } from '../claim-types';
import { rp } from '../money';
import { useClaim, type ClaimFormProps } from '../use-claim';
import { ClaimFrame } from './ClaimFrame';
import { InfoTitleCard } from './InfoTitleCard';

/**
 * Must agree with the 3 days named in the text of the info card.
 */
const MOST = 3;

interface Props extends ClaimFormProps {
  saved?: ClaimItem;
}

export function AdditionalLeaveForm({ saved, ...form }: Props) {
  const { claim } = form;
  const submit = useClaim(form);
  // A new claim has no saved line and starts at 0 days.
  const savedDays = Number(saved?.noLeaves ?? 0);
  const [days, setDays] = useState(savedDays);
  const price = useRecord(getLeaveClaimPrice, {}, { reload: 'never' });
  const isChangeable = isEditable(claim.stats);

  // The whole cost is passed both as total and as amount, not an increase as in ClaimItemsForm: 3
  // days at 150,000 give 450,000 for both. Only the number of days goes into the post itself.
  const check = () => {
    // Submitting is blocked until a price has loaded, so the fallback to 0 serves a price that
    // came without an amount.
    const amount = days * (price.value?.amount ?? 0);
    const send = (callback: Parameters<typeof postAdditionalLeave>[0]['callback']) =>
      postAdditionalLeave({ formData: { leaves: days }, callback });
    submit({ total: amount, amount, noLeaves: days, send });
  };
  // The condition looks for a loaded price, not for a positive one, so days that cost nothing can
  // still be claimed. Zero days or the number already saved cannot be submitted. The two buttons
  // keep the count between 0 and MOST.
  return (
    <ClaimFrame
      {...form}
      canSubmit={!!price.value && days > 0 && days !== savedDays}
      onSubmit={check}
    >
      <InfoTitleCard title="You can request up to 3 days of additional leave. Your Benova fund will be charged according to the number of days of additional leave that you requested." />
      <Card style={styles.card}>
        <View style={styles.line}>
          <Caption style={styles.label}>Days of additional leave*</Caption>
          {isChangeable && (
            <IconButton
              label="Fewer days"
              icon={Images.icons.general.ic_minus_coated}
              testID="decrease-count-leave"
              onPress={() => setDays(Math.max(0, days - 1))}
            />
          )}
          <SubHeading weight="bold" align="center" style={styles.days}>
            {days}
          </SubHeading>
          {isChangeable && (
            <IconButton
              label="More days"
              icon={Images.icons.general.ic_plus_coated}
              testID="increase-count-leave"
              onPress={() => setDays(Math.min(MOST, days + 1))}
            />
          )}
        </View>
        <Divider />
        <View style={[styles.line, styles.wrapping]}>
          <Caption style={styles.label}>Total salary/day</Caption>
          <Loaded small {...price} placeholder={<SkeletonLoader>Rp</SkeletonLoader>}>
            {({ amount = 0 }) => (
              <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
                {rp(days * amount)}
              </Caption>
            )}
          </Loaded>
        </View>
      </Card>
    </ClaimFrame>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  // Without a price a longer text is shown instead.
  wrapping: { flexWrap: 'wrap', alignContent: 'center' },
  label: { flexGrow: 1, flexShrink: 1 },
  days: { minWidth: 24 },
});
