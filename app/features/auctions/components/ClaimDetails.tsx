/*
 * Tells the winner of an auction what was won, how much is due and which bank account to pay it
 * to. The three parts of the winner's record are drawn from top to bottom in one card, with the
 * hint about the payment between the amount and the account. Nothing is loaded or stored here; the
 * only action is copying the account number, which goes through the sharing hook.
 */
import { Image, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { Caption, SubHeading, Subtitle, Text } from '@/components/text/Typography';
import { useSharing } from '@/components/text/use-sharing';
import { rupiah } from '@/core/format';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { AuctionWinner } from '../types';

/** What was won, and how to pay for it. */
export function ClaimDetails({ auction, winnerBidAmount, bankInfo }: AuctionWinner) {
  const t = useTexts();
  const { copy } = useSharing();
  // With `bankInfo` null or missing, all three become undefined instead of the destructuring
  // throwing. The card then shows N/A for name and number, and leaves out the logo and the copy
  // button, so that N/A itself can never be copied.
  const { logo, accountName, accountNumber } = bankInfo ?? {};
  return (
    <Card style={styles.card}>
      <Image source={Images.illustration.auction.winner} style={styles.picture} />
      <View style={styles.group}>
        <SubHeading weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
          {t('general.congratulations')}!
        </SubHeading>
        <Caption align="center">{t('auction.you_won_auction')}</Caption>
        <Subtitle weight="bold" align="center">
          {auction?.name ?? 'N/A'}
        </Subtitle>
      </View>
      <View style={styles.group}>
        <Caption align="center" color={Colors.TEXT_ASH}>
          {t('auction.here_total_amount')}:
        </Caption>
        <SubHeading weight="bold" align="center" color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}>
          {rupiah(winnerBidAmount)}
        </SubHeading>
      </View>
      <View style={styles.hint}>
        <Image source={Images.icons.complaint.ic_info} style={styles.icon} />
        <Text style={styles.words}>{t('auction.please_make_payment')}</Text>
      </View>
      <View style={styles.bank}>
        {!!logo && (
          <View style={styles.logo}>
            <Picture source={logo} />
          </View>
        )}
        <View style={styles.words}>
          <Text color={Colors.TEXT_ASH}>{accountName ?? 'N/A'}</Text>
          <Caption weight="bold">{accountNumber ?? 'N/A'}</Caption>
        </View>
        {!!accountNumber && (
          <IconButton
            label={`Copy ${accountNumber}`}
            icon={Images.icons.general.ic_copy}
            color={Colors.PRIMARY_COLOR}
            onPress={() => copy(accountNumber)}
          />
        )}
      </View>
    </Card>
  );
}

/**
 * `words` serves both the hint and the account: it takes the width that the icon, logo and button
 * leave, so long texts wrap instead of pushing these out of the row.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  picture: { width: '70%', height: 150, alignSelf: 'center', resizeMode: 'contain' },
  group: { gap: 4 },
  hint: { flexDirection: 'row', gap: 8 },
  icon: { width: 16, height: 16, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  words: { flex: 1 },
  bank: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  logo: { width: 56, height: 32 },
});
