import { momentOf } from '@/components/text/dates';
import type { NotificationRecord } from '@/features/notifications/public';

/** Undefined when the newest has been read, even if older ones are unread. */
export function newestUnread(notifications: NotificationRecord[] = []) {
  const [newest] = [...notifications].sort((one, other) =>
    momentOf(other.receivedDate).diff(momentOf(one.receivedDate)),
  );
  return newest?.isRead ? undefined : newest;
}
