import { receivedAt, type NotificationGroup } from '@/features/notifications/public';

/** Undefined when the newest has been read, whatever the older ones are. */
export function newestUnread(groups: NotificationGroup[] = []) {
  const [newest] = groups
    .flatMap(({ notifications }) => notifications)
    .sort((one, other) => receivedAt(other.receivedDate).diff(receivedAt(one.receivedDate)));
  return newest?.isRead ? undefined : newest;
}
