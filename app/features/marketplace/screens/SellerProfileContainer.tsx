/*
 * Shows the user's own seller card and a link to the products they sell. The card is filled from
 * the profile in the store, or from `tokens` as long as there is no profile.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption } from '@/components/text/Typography';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { SellerCard } from '../components/SellerCard';
import { navigateToManageSellerProduct } from '../routes';

/** The user, as buyers see them. */
export default function SellerProfileContainer() {
  const t = useTexts();
  // The profile may still be loading.
  const user = useSelector(({ appReducer: { profile, tokens } }) => profile ?? tokens);
  // Without an id there is no card, but the link below stays. A seller must have a name and an
  // email, so missing ones become empty strings. `id` is repeated after the spread because only
  // there does its type exclude undefined.
  return (
    <Screen title={t('marketplace.seller.title')}>
      <ScrollPage>
        {user.id && (
          <SellerCard
            isOwn
            seller={{ ...user, id: user.id, name: user.name ?? '', email: user.email ?? '' }}
          />
        )}
        <Card style={styles.manage} onPress={() => navigateToManageSellerProduct()}>
          <Caption weight="bold" style={styles.title}>
            {t('marketplace.manage_product.title')}
          </Caption>
          <Chevron to="right" />
        </Card>
      </ScrollPage>
    </Screen>
  );
}

const styles = StyleSheet.create({
  manage: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
