export interface NotificationCategory {
  categoryId: string;
  categoryTitle: string;
  /** How many are unread. */
  count: number;
}

export interface NotificationRecord {
  id: string;
  title: string;
  /** "2026-03-05 07:42:00.123456 +0700": see `received-time.ts`. */
  receivedDate?: string;
  isRead: boolean;
  image?: string;
  /** Holds the tags b, i and u. */
  description?: string;
  /** Names the action; some are codes: see `notification-action.ts`. */
  textLink?: string;
  /** A path of the app, or a web address. */
  mobileLink?: string;
}

export interface NotificationGroup {
  /** "YYYY-MM-DD" */
  groupDate: string;
  notifications: NotificationRecord[];
}

export interface ListedNotification extends NotificationRecord {
  /** "YYYY-MM-DD" */
  groupDate: string;
}

/** Either the inbox, or the newest ones for the popup over home. */
export interface ListRequest {
  category?: string;
  popupNotification?: true;
}
