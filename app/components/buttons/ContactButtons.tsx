import { StyleSheet, View } from 'react-native';

import { wordsOf } from '@/core/format';
import { Images } from '@/core/theme';

import { IconButton } from './IconButton';

interface Props {
  /** Read aloud with the way to reach them. */
  name?: string;
  /** Each of these adds its button: see `open-address` for what they may do. */
  onWhatsApp?: () => void;
  onCall?: () => void;
  onMail?: () => void;
  mailFirst?: boolean;
}

/** The ways there are to reach a colleague. */
export function ContactButtons({ name, onWhatsApp, onCall, onMail, mailFirst }: Props) {
  const { whats_app, phone, mail } = Images.icons.meet_the_team;
  const mailButton = onMail && (
    <IconButton label={wordsOf('E-mail', name)} icon={mail} onPress={onMail} />
  );
  return (
    <View style={styles.buttons}>
      {mailFirst && mailButton}
      {onWhatsApp && (
        <IconButton label={wordsOf('WhatsApp', name)} icon={whats_app} onPress={onWhatsApp} />
      )}
      {onCall && <IconButton label={wordsOf('Phone', name)} icon={phone} onPress={onCall} />}
      {!mailFirst && mailButton}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
});
