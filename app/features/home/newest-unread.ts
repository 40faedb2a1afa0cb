import { receivedAt, type NotificationRecord } from '@/features/notifications/public';

/** Undefined when the newest has been read, whatever the older ones are. */
export function newestUnread(notifications: NotificationRecord[] = []) {
  const [newest] = [...notifications].sort((one, other) =>
    receivedAt(other.receivedDate).diff(receivedAt(one.receivedDate)),
  );
  return newest?.isRead ? undefined : newest;
}
