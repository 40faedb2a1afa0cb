import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Screen } from '@/components/layout/Screen';
import { navigateToNotifications } from '@/core/destinations';
import type { ScreenProps } from '@/core/navigation';
import { showCustomAlert } from '@/core/overlay-actions';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import {
  categoriesPlaceholder,
  NotificationCategories,
} from '../components/NotificationCategories';
import { NotificationList } from '../components/NotificationList';
import { categoriesSelector } from '../selectors';

export default function NotificationsContainer({ route }: ScreenProps<'NotificationsContainer'>) {
  const { params } = route;
  const t = useTexts();
  const dispatch = useDispatch();
  const known = useSelector(categoriesSelector);
  const haveFailed = useProgress(actions.getMyNotificationTypes) === 'failed';
  const categories = known ?? [];
  const chosen = categories.find(({ categoryId }) => categoryId === params?.activeTab);
  const category = (chosen ?? categories[0])?.categoryId;
  const [version, setVersion] = useState(0);
  const [seen, setSeen] = useState(params);
  // Each tap on a tab, even on the chosen one, and each push message bring new parameters.
  if (seen !== params) {
    setSeen(params);
    setVersion(version + 1);
  }
  useLayoutEffect(() => {
    dispatch(actions.getMyNotificationTypes());
  }, [dispatch, params]);

  const markAll = () => {
    const callback = () => {
      dispatch(actions.getMyNotificationTypes());
      setVersion((count) => count + 1);
    };
    dispatch(
      showCustomAlert({
        type: 'NOTIFICATION_DELETE_ALERT',
        title: t('notifications.mark_all_as_read_confirm'),
        primaryButtonTitle: t('general.yes'),
        secondaryButtonTitle: t('general.no'),
        onPressPrimaryButton: () =>
          dispatch(actions.setNotificationAsRead({ id: 'all', callback })),
      }),
    );
  };

  return (
    <Screen title={t('notifications.title')}>
      {!known && !haveFailed && categoriesPlaceholder}
      {category && (
        <NotificationCategories
          categories={categories}
          selected={category}
          onSelect={(activeTab) => navigateToNotifications({ activeTab })}
        />
      )}
      <NotificationList
        category={category}
        version={version}
        header={
          <Button plain style={styles.markAll} onPress={markAll}>
            {t('notifications.mark_all_as_read')}
          </Button>
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The button is as high as a finger, but takes no more room than its text.
  markAll: {
    alignSelf: 'flex-start',
    minHeight: 44,
    marginTop: -18,
    marginBottom: -8,
    marginLeft: -2,
    paddingHorizontal: 0,
  },
});
