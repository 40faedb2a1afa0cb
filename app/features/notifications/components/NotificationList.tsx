import dayjs from 'dayjs';
import { useCallback, useMemo, type ReactElement } from 'react';
import { useDispatch } from 'react-redux';

import { List } from '@/components/lists/List';
import { sectionsOf } from '@/core/paging';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { navigateToNotificationDetails } from '../routes';
import { categoriesSelector, notificationsSelector } from '../selectors';
import type { NotificationRecord } from '../types';
import { NotificationListItem } from './NotificationListItem';

interface Props {
  /** Undefined as long as none is known, or when there is none. */
  category: string | undefined;
  onReload: () => void;
  header: ReactElement;
}

/** The notifications of one category, under the days on which they came. */
export function NotificationList({ category, onReload, header }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const categories = useSelector(categoriesSelector);
  const notifications = useSelector(notificationsSelector);
  const progress = useProgress(
    category ? actions.getMyNotificationsList : actions.getMyNotificationTypes,
  );
  const rows = category ? notifications?.rows : categories && none;
  const days = useMemo(
    () =>
      rows &&
      sectionsOf(rows, ({ groupDate }) => groupDate).map(({ title, data }) => ({
        title: dayjs(title).format('DD MMMM'),
        data,
      })),
    [rows],
  );

  const open = useCallback(
    (notification: NotificationRecord) => {
      navigateToNotificationDetails({ notificationData: notification });
      if (notification.isRead) return;
      const { id } = notification;
      const callback = () => {
        dispatch(actions.setReducerNotificationAsRead(id));
        dispatch(actions.getMyNotificationTypes());
      };
      dispatch(actions.setNotificationAsRead({ id, callback }));
    },
    [dispatch],
  );
  const renderRow = useCallback(
    (notification: NotificationRecord) => (
      <NotificationListItem notification={notification} onPress={open} />
    ),
    [open],
  );
  const pageNo = notifications?.nextPage;
  return (
    <List
      lined
      sections={days}
      progress={progress}
      header={header}
      renderRow={renderRow}
      onReload={onReload}
      onMore={
        category && pageNo
          ? () => dispatch(actions.getMyNotificationsList({ data: { pageNo, category } }))
          : undefined
      }
      emptyPicture={Images.illustration.notifications.empty_image}
      emptyText={t('notifications.no_notifications')}
    />
  );
}

const none: never[] = [];
