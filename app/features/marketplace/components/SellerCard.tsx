/*
 * Shows a seller with their contact details: plain text when the card is the user's own, links
 * otherwise. The mail link opens a new mail, and the phone link opens WhatsApp with a message that
 * names the product and is signed with the user's name from the store.
 */
import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { PersonRow } from '@/components/lists/PersonRow';
import { Text } from '@/components/text/Typography';
import { openURL, openWhatsApp } from '@/core/navigation/open-address';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';

import type { MarketSeller } from '../types';

interface Props {
  seller: MarketSeller;
  /** Shows the arrow. */
  onPress?: () => void;
  /** The seller is the user, who cannot write to themselves. */
  isOwn?: boolean;
  /** The name of the product that a message asks about. */
  product?: string;
}

export function SellerCard({ seller, onPress, isOwn, product }: Props) {
  // `mobilePhone` may be missing. The lines then hold `false` in its place, so no empty link is
  // drawn.
  const { id, name, email, mobilePhone } = seller;
  // Falls back to the name kept with the tokens while there is no profile or the profile has no
  // name. If both are missing, the message ends without a name.
  const buyer = useSelector(({ appReducer: { profile, tokens } }) => profile?.name ?? tokens.name);
  // Without a product there is nothing to ask about, so no text is composed.
  const message =
    product &&
    `Hi ${name},\n\nI'm interested in your product: ${product}. Please provide more details to this number.\n\nThank you,\n${buyer ?? ''}`;
  return (
    <Card>
      <PersonRow
        id={id}
        name={name}
        photo="large"
        lines={
          isOwn
            ? [email, mobilePhone]
            : [
                <Contact key="mail" text={email} onPress={() => openURL(`mailto:${email}`)} />,
                !!mobilePhone && (
                  <Contact
                    key="phone"
                    text={mobilePhone}
                    onPress={() => openWhatsApp(mobilePhone, message)}
                  />
                ),
              ]
        }
      >
        {onPress && (
          <IconButton
            label={name}
            icon={Images.icons.general.ic_right_arrow}
            color={Colors.PRIMARY_COLOR}
            onPress={onPress}
          />
        )}
      </PersonRow>
    </Card>
  );
}

/**
 * Stays on one line, so a long mail address is cut off and does not wrap.
 */
const Contact = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Tappable role="link" onPress={onPress} style={styles.contact}>
    <Text weight="medium" numberOfLines={1} color={Colors.PRIMARY_COLOR}>
      {text}
    </Text>
  </Tappable>
);

/**
 * In the layout a contact takes up 44 - 5 - 5 = 34 points of height, although 44 can be touched.
 */
const styles = StyleSheet.create({
  // The touch area is larger than the text and overlaps the lines around it.
  contact: { minHeight: 44, marginVertical: -5, justifyContent: 'center' },
});
