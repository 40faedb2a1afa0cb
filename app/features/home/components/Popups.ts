/*
 * Puts two kinds of alerts into the popup queue and draws nothing itself. The birthday alert
 * follows birthdayInfo. The notification alert takes two steps: a change of the features sets
 * isDue, and the effect at the end asks for the list once home is also focused.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';

import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import {
  getMyNotificationsList,
  getMyNotificationTypes,
  notificationAlert,
  type NotificationRecord,
  setNotificationAsRead,
} from '@/features/notifications/public';
import { useTexts } from '@/i18n';

import { useFeatureMenu } from '../menu';
import { newestUnread } from '../newest-unread';
import { useChange } from '../use-change';
import { usePopupQueue } from '../use-popup-queue';

/** Wishes a happy birthday, and shows the newest notification if it is unread. */
export function Popups() {
  const t = useTexts();
  const dispatch = useDispatch();
  const show = usePopupQueue();
  const navigation = useNavigation();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const name = useSelector((state) => state.appReducer.profile?.name ?? '');
  const birthdayInfo = useSelector((state) => state.appReducer.birthdayInfo);
  const { rows: features } = useFeatureMenu();

  useChange(birthdayInfo, () => {
    // No alert without the info, on another day, or when isNotify is already set.
    if (!birthdayInfo?.isToday || birthdayInfo.isNotify) return;
    show({
      alert: {
        type: 'NOTIFICATION_DELETE_ALERT',
        icon: Images.icons.profile.ic_birthday,
        title: `${t('general.happy_birthday_title')} ${name.split(' ')[0]}!`,
        body: t('general.happy_birthday_body'),
        primaryButtonTitle: t('general.close'),
      },
    });
  });

  // The types are loaded again from the callback, since the bell in the top bar depends on them.
  const markAsRead = (id: string) => {
    const callback = () => dispatch(getMyNotificationTypes());
    dispatch(setNotificationAsRead({ id, callback }));
  };
  /** Whether the newest notification has still to be shown. */
  const [isDue, setIsDue] = useState(false);
  useChange(features, () => setIsDue(isCompanyUser && !!features?.length));
  // An effect event sees the latest values without being a dependency, so only isDue and the focus
  // start a request.
  const ask = useEffectEvent(() => {
    const callback = ({ data }: { data?: NotificationRecord[] }) => {
      // On another screen, such as the inbox, the user may read it meanwhile.
      if (!navigation.isFocused()) return;
      // Cleared after the focus check: an answer that came on another screen leaves it set, and
      // the return to home asks again. An answer without an unread notification clears it too.
      setIsDue(false);
      const newest = newestUnread(data);
      if (!newest) return;
      show({ alert: notificationAlert(newest), onShown: () => markAsRead(newest.id) });
    };
    dispatch(getMyNotificationsList({ popupNotification: true, callback }));
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isDue && isFocused) ask();
  }, [isDue, isFocused]);
  return null;
}
