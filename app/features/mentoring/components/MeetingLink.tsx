/*
 * Shows the meeting link of a session on one line, with a button that copies it.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Text } from '@/components/text/Typography';
import { useSharing } from '@/components/text/use-sharing';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { SessionDetails } from '../types';

/** Copies the link of an online session. */
export function MeetingLink({ session }: { session: SessionDetails }) {
  const t = useTexts();
  const { copy } = useSharing();
  const { location, msTeamsLink } = session;
  // Renders nothing for sessions that are not online or have no link yet, so callers need no check
  // of their own. The hooks stay above this return, because they must run on every render.
  if (location !== 'ONLINE' || !msTeamsLink) return null;

  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.link}>
        {msTeamsLink}
      </Text>
      <IconButton
        label={t('coaching_and_mentoring.session_details.copy_link')}
        icon={Images.icons.general.ic_copy}
        color={Colors.PRIMARY_COLOR}
        onPress={() => copy(msTeamsLink)}
      />
    </View>
  );
}

/**
 * The link may be cut to fit beside the button, but the full text is copied.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  link: { flex: 1, color: Colors.PRIMARY_COLOR },
});
