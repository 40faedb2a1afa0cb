import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { openURL, openWhatsApp } from '@/core/open-address';
import { Images } from '@/core/theme';

interface Props {
  /** Read aloud with the way to reach them. */
  name: string;
  phone?: string;
  email?: string;
}

const icons = Images.icons.meet_the_team;

/** Every way there is to reach a colleague. */
export const ContactButtons = ({ name, phone, email }: Props) => (
  <View style={styles.buttons}>
    {!!phone && (
      <>
        <IconButton
          label={`WhatsApp ${name}`}
          icon={icons.whats_app}
          onPress={() => openWhatsApp(phone, 'hello')}
        />
        <IconButton
          label={`Phone ${name}`}
          icon={icons.phone}
          onPress={() => openURL(`tel:${phone}`)}
        />
      </>
    )}
    {!!email && (
      <IconButton
        label={`E-mail ${name}`}
        icon={icons.mail}
        onPress={() => openURL(`mailto:${email}`)}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
});
