/*
 * Shows how a claim stands: an icon and a bold title, both in the colour that statusLook gives for
 * the status, above a grey explanation. The status is also part of the text keys, so a new
 * ClaimStatus needs a title and a description under claims.claim_status_card.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Caption, Subtitle } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { statusLook, type ClaimStatus } from '../claim-status';

interface Props {
  status: ClaimStatus;
  /** Replaces the general text for the status. */
  description?: string;
}

export function ClaimStatusCard({ status, description }: Props) {
  const t = useTexts();
  const { icon, color } = statusLook(status);
  // An empty description counts as none, so the general text for the status appears then, too.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Image source={icon} style={[styles.icon, { tintColor: color }]} />
        <Subtitle weight="bold" color={color}>
          {t(`claims.claim_status_card.${status}.title`)}
        </Subtitle>
      </View>
      <Caption color={Colors.TEXT_ASH}>
        {description || t(`claims.claim_status_card.${status}.description`)}
      </Caption>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
});
