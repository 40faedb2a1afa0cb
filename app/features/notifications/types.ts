export interface NotificationCategory {
  categoryId: string;
  categoryTitle: string;
  /** The unread ones. */
  count: number;
}

export interface NotificationRecord {
  id: string;
  title: string;
  /** "2026-03-05 07:42:00.123456 +0700": see `received-time.ts`. */
  receivedDate: string;
  isRead: boolean;
  image?: string;
  /** With the tags b, i and u. */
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

/** Either a page of the inbox, which the store keeps, or the newest ones for the popup over home. */
export type ListRequest =
  | { data: { pageNo: number; category: string }; onlyCallback?: false }
  | {
      data: { popupNotification: true };
      onlyCallback: true;
      callback: (groups: NotificationGroup[]) => void;
    };
