/*
 * Draws one row of the inbox: a dot if unread, the title, the age of the notification and an arrow
 * if it can be opened. What the row shows comes from the notification, and a tap hands that same
 * object back to the list.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Chevron } from '@/components/pictures/Chevron';
import { Dot } from '@/components/text/CountBadge';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { canCheckDetails } from '../notification-action';
import { getTime } from '../received-time';
import type { ListedNotification } from '../types';

interface Props {
  notification: ListedNotification;
  onPress: (notification: ListedNotification) => void;
}

/** A notification can only be opened if it has more than a title. */
export function NotificationListItem({ notification, onPress }: Props) {
  const { title, receivedDate, isRead } = notification;
  const t = useTexts();
  // Goes into getTime below, together with the texts, to word the age.
  const time = useTime('minute');
  // Decides the role, the tap and the arrow together, so a row that cannot be opened does not pose
  // as a button.
  const hasDetails = canCheckDetails(notification);
  return (
    <Tappable
      role={hasDetails ? 'button' : undefined}
      disabled={!hasDetails}
      onPress={() => onPress(notification)}
      style={styles.row}
    >
      <View style={styles.mark}>
        {!isRead && (
          // Phones would not draw a view that has only a label, and so would not read it.
          <View role="img" aria-label={t('notifications.unread')} collapsable={false}>
            <Dot />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Caption weight={isRead ? 'normal' : 'bold'} style={isRead && styles.faint}>
          {title}
        </Caption>
        <Text style={styles.faint}>{getTime(receivedDate, t, time)}</Text>
      </View>
      {hasDetails && <Chevron to="right" size={14} color={Colors.TEXT_ASH} />}
    </Tappable>
  );
}

/**
 * The mark keeps its width of 8 without a dot, so the titles of read and unread rows line up. It
 * sits at the top, beside the first line of a long title, while the row centres the arrow. The
 * texts take the remaining width, so a long title wraps before it reaches the arrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 12 },
  mark: { alignSelf: 'flex-start', width: 8, paddingTop: 7 },
  texts: { flex: 1, gap: 4 },
  faint: { color: Colors.TEXT_ASH },
});
