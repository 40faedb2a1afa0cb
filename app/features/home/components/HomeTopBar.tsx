/*
 * Draws the blue bar with the menu, search and notification buttons. Whether the user is a company
 * user decides if the bell is there at all, and the shared notification types decide which icon
 * and label it gets. The safe area sets the padding at the top, so that the buttons stay clear of
 * the phone's status bar.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Tappable } from '@/components/buttons/Tappable';
import { BlueGround } from '@/components/layout/BlueGround';
import { Picture } from '@/components/pictures/Picture';
import type { PictureSource } from '@/components/pictures/picture-source';
import { useShared } from '@/core/loading/use-shared';
import { navigateToNotifications, navigateToSearchContainer } from '@/core/navigation/destinations';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Images, scale } from '@/core/theme';
import { getMyNotificationTypes, hasUnreadSelector } from '@/features/notifications/public';
import { useTexts } from '@/i18n';

import { featuresSelector } from '../menu';

const icons = Images.icons.general;

export function HomeTopBar({ onOpenMenu }: { onOpenMenu: () => void }) {
  const t = useTexts();
  const { top } = useSafeAreaInsets();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  // Selects a boolean, not the list: a menu that changes from five features to six gives the same
  // result.
  const hasFeatures = useSelector((state) => featuresSelector(state).length > 0);
  // The notification types are wanted only for a company user whose menu has features. Until then
  // hasNews has to be read as "not known", and the plain bell is shown.
  const isAsked = isCompanyUser && hasFeatures;
  const { value: hasNews } = useShared(getMyNotificationTypes, hasUnreadSelector, {
    isWanted: isAsked,
  });
  // An inset below 14 counts as 14, a larger one as it is: 0 gives 14 and 47 stays 47. Then
  // scale(10) is added and the sum rounded.
  return (
    <BlueGround style={[styles.top, { paddingTop: Math.round(Math.max(top, 14) + scale(10)) }]}>
      <StatusBar barStyle="light-content" />
      <View style={styles.bar}>
        <BarButton
          label={t('home.menu')}
          icon={icons.ic_menu}
          testID="HOME_USER_PROFILE_IMAGE"
          onPress={onOpenMenu}
        />
        <View style={styles.space} />
        <BarButton
          label={t('search.title')}
          icon={icons.ic_search}
          onPress={() => navigateToSearchContainer()}
        />
        {isCompanyUser && (
          <BarButton
            label={t(hasNews ? 'home.new_notifications' : 'notifications.title')}
            icon={hasNews ? icons.ic_notifications_active : icons.ic_notifications}
            onPress={() => navigateToNotifications()}
          />
        )}
      </View>
    </BlueGround>
  );
}

interface BarButtonProps {
  label: string;
  icon: PictureSource;
  onPress: () => void;
  testID?: string;
}

/**
 * Calls onPress without arguments, so the press event doesn't reach onOpenMenu.
 */
const BarButton = ({ label, icon, onPress, testID }: BarButtonProps) => (
  <Tappable aria-label={label} testID={testID} onPress={() => onPress()} style={styles.button}>
    <View style={styles.icon}>
      <Picture source={icon} />
    </View>
  </Tappable>
);

const styles = StyleSheet.create({
  // On phones the blue background moves down with a pull: the bar has to stay above it.
  top: { zIndex: 1 },
  bar: { flexDirection: 'row', paddingHorizontal: 10 },
  space: { flex: 1 },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  icon: { width: 33, height: 33 },
});
