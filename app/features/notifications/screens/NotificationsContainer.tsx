import { CommonActions, NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Screen } from '@/components/layout/Screen';
import { onReloadShown } from '@/core/loading/data-version';
import { useProgress } from '@/core/loading/progress';
import type { ScreenProps } from '@/core/navigation/navigation';
import { showCustomAlert } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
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
  const navigation = useContext(NavigationContext);
  const known = useSelector(categoriesSelector);
  const haveFailed = useProgress(actions.getMyNotificationTypes) === 'failed';
  const categories = known ?? [];
  const chosen = categories.find(({ categoryId }) => categoryId === params?.activeTab);
  const category = (chosen ?? categories[0])?.categoryId;
  /** Counts up to scroll the list back to its top. */
  const [version, setVersion] = useState(0);
  const opened = useRef(params);
  const load = useEffectEvent(() => {
    dispatch(actions.getMyNotificationTypes());
    const callback = params === opened.current ? undefined : () => setVersion((now) => now + 1);
    if (category) dispatch(actions.getMyNotificationsList({ category, pageNo: 1, callback }));
  });
  // Every tap on a tab and every push message sets new parameters, even for the same category. This runs before
  // the list's own first load, which then sees that it is already loading.
  useLayoutEffect(() => load(), [params]);
  // An inbox that was left open asks for what has come since: its list does not do so by itself.
  const renew = useEffectEvent(() => {
    dispatch(actions.getMyNotificationTypes());
    if (category) dispatch(actions.getMyNotificationsList({ category, inBackground: true }));
  });
  useEffect(() => onReloadShown(() => renew()), []);
  const select = (tab: { activeTab?: string }) =>
    navigation?.dispatch(CommonActions.setParams(tab));

  const markAll = () => {
    const callback = () => {
      // Reloads the category that is shown at that time.
      select({});
      // For the bell on home, if the user has gone back meanwhile.
      dispatch(actions.getMyNotificationTypes());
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
          onSelect={(activeTab) => select({ activeTab })}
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
