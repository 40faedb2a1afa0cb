/*
 * Shows the notifications of the chosen category under headings by day. Until a category is known,
 * the state of the categories request stands in for that of the list, so loading, failure and
 * emptiness look the same to the list component. A tap opens the details and, for an unread
 * notification, asks the backend to mark it, after which the row and the counts are updated.
 */
import dayjs from 'dayjs';
import { useCallback, type ReactElement } from 'react';
import { useDispatch } from 'react-redux';

import { List } from '@/components/lists/List';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { useList } from '@/core/loading/loaded';
import { useProgress } from '@/core/loading/progress';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { navigateToNotificationDetails } from '../routes';
import { categoriesSelector } from '../selectors';
import type { ListedNotification } from '../types';
import { NotificationListItem } from './NotificationListItem';

interface Props {
  /** Undefined while the categories load, or if there are none. */
  category: string | undefined;
  /** A new value scrolls the list back to its top. */
  version: number;
  /**
   * Passed on to the list, so it is there with or without rows.
   */
  header: ReactElement;
}

const dayOfNotification = ({ groupDate }: ListedNotification) => groupDate;
/**
 * The title leaves out the year, so 2026-03-05 and 2025-03-05 are both headed 05 March, yet they
 * remain separate sections because these are split by the full date.
 */
const dayTitle = (date: string) => dayjs(date).format('DD MMMM');

/** The notifications of one category, grouped by day. */
export function NotificationList({ category, version, header }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  // Tells categories that have not arrived from a reply that held none.
  const hasCategories = useSelector(categoriesSelector) !== undefined;
  const typesProgress = useProgress(actions.getMyNotificationTypes);
  // Opening a notification marks it as read, which would otherwise reload the list on the way back.
  const notifications = useList(actions.getMyNotificationsList, category ? { category } : false, {
    reload: 'never',
  });
  const { editRows, onReload } = notifications;
  // Without a category, undefined rows mean "not known yet" and an empty array means "nothing
  // there". A failed categories request therefore leaves the rows undefined and offers a retry
  // instead of the empty picture.
  const inbox = category
    ? notifications
    : { ...notifications, rows: hasCategories ? none : undefined, progress: typesProgress };

  const open = useCallback(
    (notification: ListedNotification) => {
      // The details open at once and do not wait for the backend.
      navigateToNotificationDetails({ notificationData: notification });
      // A notification that is already read needs no request and no new counts.
      if (notification.isRead) return;
      const { id } = notification;
      // Handed over with the action, so that the row changes after the request and not at the tap.
      const callback = () => {
        // Edits the rows in place of a reload, which keeps the pages loaded so far and the scroll
        // position.
        editRows((rows) => rows.map((row) => (row.id === id ? { ...row, isRead: true } : row)));
        dispatch(actions.getMyNotificationTypes());
      };
      dispatch(actions.setNotificationAsRead({ id, callback }));
    },
    [dispatch, editRows],
  );
  const renderRow = useCallback(
    (notification: ListedNotification) => (
      <NotificationListItem notification={notification} onPress={open} />
    ),
    [open],
  );
  // The spread comes before onReload, so the handler given here replaces the one from useList.
  return (
    <List
      key={version}
      {...inbox}
      lined
      header={header}
      placeholder={<RowsPlaceholder inSections lined plain />}
      sectionOf={dayOfNotification}
      sectionTitle={dayTitle}
      renderRow={renderRow}
      onReload={() => {
        // Loads the counts along with the rows. If the categories are what failed, this is the
        // request that brings the list to life.
        dispatch(actions.getMyNotificationTypes());
        onReload();
      }}
      emptyPicture={Images.illustration.notifications.empty_image}
      emptyText={t('notifications.no_notifications')}
    />
  );
}

/**
 * One shared array, so the empty rows are the same object at each render.
 */
const none: never[] = [];
