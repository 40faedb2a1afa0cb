/*
 * Puts home together: the drawer with the menu around the home screen, the popups and, for company
 * users, the office beacons. The drawer's state comes from one hook and is shared by the label,
 * the back key and the menu, so that they agree on the level shown.
 */
import { SideDrawer } from '@/components/overlays/SideDrawer';
import { useScreenTag } from '@/core/analytics';
import { useBackHandler, type ScreenProps } from '@/core/navigation/navigation';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';
import { backKey } from '@/platform/back-key';

import { DrawerMenu } from '../components/DrawerMenu';
import { HomeScreen } from '../components/HomeScreen';
import { OfficeBeacons } from '../components/OfficeBeacons';
import { Popups } from '../components/Popups';
import { useMenuName } from '../menu';
import { useDrawer } from '../use-drawer';
import { useRolesWatch } from '../use-roles-watch';
import { useStart } from '../use-start';

/** The root of the signed-in app. */
export default function HomeStackContainer({ route }: ScreenProps<'HomeStack'>) {
  const t = useTexts();
  const nameOf = useMenuName();
  const drawer = useDrawer();
  // Undefined at the top level, where the drawer gets its general label.
  const level = drawer.path.at(-1);
  const isCompanyUser = useSelector(isCompanyUserSelector);
  // In an open drawer the back key goes up one level, and closes it at the top. Otherwise it
  // leaves the app.
  useBackHandler(drawer.isOpen ? drawer.back : backKey.leaveApp);
  useScreenTag('Initial Data Loading');
  useStart(!!route.params?.fromLogin);
  useScreenTag('Home');
  useRolesWatch();
  return (
    <SideDrawer
      label={level ? nameOf(level) : t('home.menu')}
      isOpen={drawer.isOpen}
      onClose={drawer.close}
      drawer={<DrawerMenu {...drawer} />}
    >
      <HomeScreen onOpenMenu={drawer.open} />
      <Popups />
      {isCompanyUser && <OfficeBeacons />}
    </SideDrawer>
  );
}
