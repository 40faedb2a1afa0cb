/*
 * Draws a bar of tabs along the lower edge and, on request, a dialog that repeats it below further
 * tabs. The session's tokens, the kind of user and the call tree mode decide through tabsFor which
 * tabs go where. Presses either toggle the dialog or close it and open a page. The bar is hidden
 * while the keyboard is in use, and its tabs are held back while the mode is first being fetched.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentState } from '@/components/buttons/chosen';
import { Tappable } from '@/components/buttons/Tappable';
import { useBeside } from '@/components/layout/Column';
import { Divider } from '@/components/layout/Divider';
import { Appearing } from '@/components/motion/Appearing';
import { Overlay } from '@/components/overlays/Overlay';
import { SecondaryText } from '@/components/text/Typography';
import { useProgress } from '@/core/loading/progress';
import { isCompanyUserSelector, tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useKeyboard } from '@/core/use-keyboard';
import { useTexts } from '@/i18n';
import { getErtType } from '@/today/actions';
import { isCallTreeSelector } from '@/today/selectors';

import { tabsFor, type TabKey } from '../tabs';
import { useOpenTab } from '../use-open-tab';

/**
 * The Record type makes the compiler ask for an icon whenever a tab key is added.
 */
const icons: Record<TabKey, number> = {
  CALLTREE: Images.tabs.ic_calltree,
  SELF_ASSESSMENT: Images.tabs.ic_self_assessment,
  QR_CODE: Images.tabs.ic_qrcode,
  NETWORK_QUALITY: Images.tabs.ic_network,
  MORE: Images.tabs.ic_more,
  GRAPHIC: Images.tabs.ic_graphic,
  DIRECTORATE: Images.tabs.ic_directorate,
  GROUP_HEAD: Images.tabs.ic_group_head,
};

/** The tabs of the pages on the daily status, at the lower edge of the window. */
export default function HealthDashboardTabBar({ currentTab }: { currentTab: TabKey }) {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  const beside = useBeside();
  const tokens = useSelector(tokenObject);
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const isCallTree = useSelector(isCallTreeSelector);
  const open = useOpenTab();
  const isTyping = useKeyboard();
  const [isMoreOpen, setIsMoreOpen] = useState(false);
  // A mode that is already known keeps the tabs visible during a later fetch. If the fetch ends
  // without a mode, isCallTree stays undefined, but the tabs are shown all the same.
  const isModeComing = useProgress(getErtType) === 'running' && isCallTree === undefined;
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // at every render, with or without the keyboard.
  if (isTyping) return null;

  const { main, more } = tabsFor(tokens, isCompanyUser, isCallTree);
  // Built at each render, since two names vary: SELF_ASSESSMENT follows the mode, and an undefined
  // mode reads like false, while MORE follows the dialog.
  const names: Record<TabKey, string> = {
    CALLTREE: t('health_dashboard.tab.dashboard'),
    SELF_ASSESSMENT: isCallTree
      ? t('health_dashboard.tab.self_assessment')
      : t('health_dashboard.hybrid_assessment.btn_title'),
    QR_CODE: t('general.qr_code'),
    NETWORK_QUALITY: t('health_dashboard.tab.network_quality'),
    MORE: isMoreOpen ? t('general.close') : t('general.more'),
    GRAPHIC: t('health_dashboard.tab.graphic'),
    DIRECTORATE: t('health_dashboard.tab.directorate'),
    GROUP_HEAD: t('health_dashboard.tab.group_head'),
  };
  const press = (tab: TabKey) => {
    // MORE flips the dialog. For another tab the condition is false, so the dialog closes as the
    // page opens and does not stay above it.
    setIsMoreOpen(tab === 'MORE' && !isMoreOpen);
    if (tab !== 'MORE') open(tab);
  };
  const row = (tabs: TabKey[]) => (
    <View style={styles.row}>
      {tabs.map((tab) => {
        // While the dialog is open, MORE shows a cross and the accent colour, so it can be
        // coloured together with the current tab.
        const isClosing = tab === 'MORE' && isMoreOpen;
        const color = tab === currentTab || isClosing ? ACCENT : Colors.PRIMARY_COLOR;
        return (
          <Tappable
            key={tab}
            {...currentState(tab === currentTab, 'page')}
            aria-expanded={tab === 'MORE' ? isMoreOpen : undefined}
            onPress={() => press(tab)}
            style={styles.tab}
          >
            <Image
              source={isClosing ? Images.icons.nav.ic_cross : icons[tab]}
              style={[styles.icon, { tintColor: color }]}
            />
            <SecondaryText weight="medium" align="center" style={{ color }}>
              {names[tab]}
            </SecondaryText>
          </Tappable>
        );
      })}
    </View>
  );
  // Negative edges stretch the bar past its container by `beside`, and the same amount of padding
  // moves the tabs back in. With 20 beside, the edges are -20 and the padding is 28. Below, a safe
  // area of 34 gives 34, and one of 0 gives 8.
  const place = [
    styles.bar,
    { left: -beside, right: -beside, paddingHorizontal: 8 + beside },
    { paddingBottom: Math.max(bottom, 8) },
  ];
  return (
    <>
      {/* The tabs depend on the mode: shown earlier, they could change while the user taps. */}
      <View style={place}>{isModeComing ? <View style={styles.tab} /> : row(main)}</View>
      {isMoreOpen && (
        <Overlay blur onDismiss={() => setIsMoreOpen(false)}>
          <Appearing>
            <View role="dialog" aria-modal aria-label={t('general.more')} style={place}>
              {row(more)}
              <Divider />
              {row(main)}
            </View>
          </Appearing>
        </Overlay>
      )}
    </>
  );
}

/**
 * Read when a row is rendered, by which time the module has been evaluated, so it can stand below
 * the component.
 */
const ACCENT = Colors.BACKGROUND_RAZZMATAZZ_COLOR;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    gap: 4,
    paddingTop: 8,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
    boxShadow: `0 -4px 16px ${Colors.PRIMARY_COLOR}0F`,
  },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  tab: { flex: 1, alignItems: 'center', gap: 4, minHeight: 60, paddingTop: 6 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
});
