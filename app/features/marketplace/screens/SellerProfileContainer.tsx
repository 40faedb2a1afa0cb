import { Image, StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { CardTitle } from '@/components/text/CardTitle';
import { useSelector } from '@/core/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { SellerCard } from '../components/SellerCard';
import { navigateToManageSellerProduct } from '../routes';

/** The user, as buyers see them. */
export default function SellerProfileContainer() {
  const t = useTexts();
  // The profile may still be on its way.
  const user = useSelector(({ appReducer: { profile, tokens } }) => profile ?? tokens);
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
          <CardTitle>{t('marketplace.manage_product.title')}</CardTitle>
          <Image source={Images.icons.general.ic_right_arrow} style={styles.arrow} />
        </Card>
      </ScrollPage>
    </Screen>
  );
}

const styles = StyleSheet.create({
  manage: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 20,
  },
  arrow: { width: 20, height: 20, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
});
