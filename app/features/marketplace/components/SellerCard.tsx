import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { UserPhoto } from '@/components/pictures/UserPhoto';
import { Caption, Text } from '@/components/text/Typography';
import { openURL, openWhatsApp } from '@/core/open-address';
import { useSelector } from '@/core/state';
import { Colors, Images } from '@/core/theme';

import type { MarketSeller } from '../types';

interface Props {
  seller: MarketSeller;
  /** Adds the arrow. */
  onPress?: () => void;
  /** The user themselves: there is nobody to write to. */
  isOwn?: boolean;
  /** The name of the product that a message asks about. */
  product?: string;
}

export function SellerCard({ seller, onPress, isOwn, product }: Props) {
  const { id, name, email, mobilePhone } = seller;
  const buyer = useSelector(({ appReducer: { profile, tokens } }) => profile?.name ?? tokens.name);
  const message =
    product &&
    `Hi ${name},\n\nI'm interested in your product: ${product}. Please provide more details to this number.\n\nThank you,\n${buyer ?? ''}`;
  return (
    <Card style={styles.card}>
      <UserPhoto square id={id} name={name} size={60} />
      <View style={styles.texts}>
        <Caption weight="bold">{name}</Caption>
        <Contact text={email} onPress={isOwn ? undefined : () => openURL(`mailto:${email}`)} />
        {!!mobilePhone && (
          <Contact
            text={mobilePhone}
            onPress={isOwn ? undefined : () => openWhatsApp(mobilePhone, message)}
          />
        )}
      </View>
      {onPress && (
        <IconButton
          label={name}
          icon={Images.icons.general.ic_right_arrow}
          color={Colors.PRIMARY_COLOR}
          onPress={onPress}
        />
      )}
    </Card>
  );
}

const Contact = ({ text, onPress }: { text: string; onPress?: () => void }) =>
  onPress ? (
    <Tappable role="link" onPress={onPress} style={styles.contact}>
      <Text weight="medium" numberOfLines={1} color={Colors.PRIMARY_COLOR}>
        {text}
      </Text>
    </Tappable>
  ) : (
    <Text numberOfLines={1} color={Colors.TEXT_ASH}>
      {text}
    </Text>
  );

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  contact: { minHeight: 44, justifyContent: 'center' },
});
