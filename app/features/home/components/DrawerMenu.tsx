/*
 * Shows the drawer's menu at the level that `path` points to. The last item of the path supplies
 * the title and the rows, and an empty path means the top level, which adds settings, logout and
 * the version. A tap either goes one level deeper through `enter` or opens the item's target. The
 * path belongs to the caller, so this component keeps no position itself.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Divider } from '@/components/layout/Divider';
import { NavigationHeader } from '@/components/layout/NavigationHeader';
import { Loaded } from '@/components/loading/Loaded';
import { Text } from '@/components/text/Typography';
import { navigateToSettings } from '@/core/navigation/destinations';
import { Colors, Images } from '@/core/theme';
import { useLogoutAlert } from '@/features/sign-in/public';
import { useTexts } from '@/i18n';
import { appVersion } from '@/platform/app-version';
import { biometrics } from '@/platform/biometrics';

import { inOrder, useMenuName } from '../menu';
import type { MenuItem } from '../types';
import type { Drawer } from '../use-drawer';
import { useMenuTarget } from '../use-menu-target';
import { DrawerRow, DrawerRowsPlaceholder } from './DrawerRow';

const icons = Images.icons.menu;

/**
 * The settings screen gets the available biometric method as a parameter, so navigation waits
 * until the device has answered.
 */
const openSettings = async () => navigateToSettings({ method: await biometrics.availableMethod() });

/** The server's menu, one level at a time. It stays open below the screens that it opens. */
export function DrawerMenu({ menu, path, enter, back }: Drawer) {
  const t = useTexts();
  const nameOf = useMenuName();
  const openTarget = useMenuTarget();
  const askToLogOut = useLogoutAlert();
  const { bottom } = useSafeAreaInsets();
  // Undefined at the top level, which is how the code below tells the two cases apart.
  const level = path.at(-1);

  // A submenu takes precedence over a target, and an empty one does not count. An item with
  // neither does nothing when tapped.
  const open = (item: MenuItem) => {
    if (item.subMenu?.length) enter(item);
    else if (item.target) openTarget(item.target, nameOf(item));
  };
  // The key changes with the depth, so each level gets a new scroll view that starts at the top
  // instead of at the old position. Only items with status 1 are listed, and only the top level
  // shows icons. The divider is missing just when the menu has loaded empty; while rows are
  // undefined, as before loading, it is there. The version line leaves out the number if there is
  // none.
  return (
    <>
      <NavigationHeader title={level && nameOf(level)} onBack={back} />
      <ScrollView
        key={path.length}
        contentContainerStyle={[styles.rows, { paddingBottom: Math.max(bottom, 20) }]}
      >
        <Loaded
          small
          {...menu}
          value={level ? level.subMenu : menu.rows}
          placeholder={<DrawerRowsPlaceholder />}
        >
          {(items) =>
            inOrder(items)
              .filter(({ status }) => status === 1)
              .map((item) => (
                <DrawerRow
                  key={item.ID}
                  name={nameOf(item)}
                  icon={level ? undefined : item.iconSmall}
                  leadsOn={!!item.subMenu?.length}
                  onPress={() => open(item)}
                />
              ))
          }
        </Loaded>
        {!level && (
          <>
            {menu.rows?.length !== 0 && <Divider style={styles.line} />}
            <DrawerRow
              name={t('general.settings')}
              icon={icons.ic_settings}
              onPress={openSettings}
            />
            <DrawerRow name={t('general.logout')} icon={icons.ic_logout} onPress={askToLogOut} />
            <Text align="center" style={styles.version}>
              {['New Vireon', appVersion()].filter(Boolean).join(' ')}
            </Text>
          </>
        )}
      </ScrollView>
    </>
  );
}

/**
 * `flexGrow` lets the content fill a tall screen, and the automatic margin then pushes the version
 * to the bottom. With a long menu it simply follows the rows.
 */
const styles = StyleSheet.create({
  rows: { flexGrow: 1, paddingTop: 10, paddingHorizontal: 20 },
  line: { marginVertical: 8 },
  version: { marginTop: 'auto', paddingTop: 28, color: Colors.TEXT_ASH },
});
