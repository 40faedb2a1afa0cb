/*
 * Shows the social network in a web view, with the app's header above and its tab bar below. Page
 * reports set `page` and `ownPage`, which decide the title, the way back, the tab bar and the
 * scripts to run. Messages from the page update the tab state, and a tap on the bar sends a switch
 * script into the page. Outside addresses go to `openURL` instead.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { WebFrame } from '@/components/layout/WebFrame';
import { useScreenTag } from '@/core/analytics';
import { openURL } from '@/core/navigation/open-address';
import { useThisScreen } from '@/core/navigation/this-screen';
import { reportUse } from '@/core/report-use';
import { EnvConfig } from '@/core/settings';
import type { RootState } from '@/core/store/state';
import { useKeyboard } from '@/core/use-keyboard';
import type { Page, WebViewHandle } from '@/platform/web-view/types';

import { isOutside, placeOf } from '../addresses';
import { OwnPhoto } from '../components/OwnPhoto';
import { SocialMediaTabBar } from '../components/SocialMediaTabBar';
import * as scripts from '../page-scripts';
import { beginSwitch, firstTabState, follow, type Tab } from '../tabs';

export default function YammerContainer() {
  const { getState } = useStore<RootState>();
  const { close } = useThisScreen();
  const view = useRef<WebViewHandle>(null);
  const [page, setPage] = useState<Page>();
  /** The last page of the network itself. */
  const [ownPage, setOwnPage] = useState<Page>();
  const [showSubHeader, setShowSubHeader] = useState(false);
  const [tabs, setTabs] = useState(firstTabState);
  const isTyping = useKeyboard();
  useScreenTag('Social Media (Yammer)');
  // Only the cleanup does something, so the use is reported when the screen goes away, with the
  // profile as it is at that moment.
  useEffect(
    () => () => void reportUse('ViewedSocialMedia', getState().appReducer.profile?.employeeId),
    [getState],
  );

  const followPage = (next: Page) => {
    if (!/^https?:/i.test(next.address)) return;
    setPage(next);
    // Sign-in and outside pages don't replace `ownPage`, so the title and the back button keep to
    // the network during such a detour.
    if (['main', 'further'].includes(placeOf(next.address))) setOwnPage(next);
  };
  const { address, loading = true } = page ?? {};
  const place = address && placeOf(address);
  // Opens each address only once, although the view may report it several times.
  useEffect(() => {
    if (!address || !isOutside(address)) return;
    // The view has already moved to the outside page, so it steps back before the address opens
    // elsewhere.
    view.current?.goBack();
    void openURL(address);
  }, [address]);
  // The tab bar stays from the feed to the inbox.
  useEffect(() => {
    if (place !== 'main') return;
    // From the feed to the inbox `place` remains "main", so this doesn't run again and the bar
    // stays. Any other place clears the timer and hides the bar at once.
    const timer = setTimeout(() => setShowSubHeader(true), 1000);
    return () => {
      clearTimeout(timer);
      setShowSubHeader(false);
    };
  }, [place]);
  useEffect(() => {
    if (loading) return;
    if (place === 'signIn') view.current?.run(scripts.showWhole);
    if (place === 'main') view.current?.run(scripts.pullUp);
    if (place === 'main' || place === 'further') view.current?.run(scripts.widenPanel);
  }, [address, place, loading]);

  const mayOpen = (wanted: string, holder?: string) => {
    // An outside address may still load if its holder is given and is not outside. Otherwise it is
    // refused here and the holder, or else the address itself, is opened.
    const isWelcome = !isOutside(wanted) || (holder !== undefined && !isOutside(holder));
    if (!isWelcome) void openURL(holder ?? wanted);
    return isWelcome;
  };
  const select = (tab: Tab) => {
    // The script needs the tab that is being left, so it takes `tabs.tab` from before the switch.
    view.current?.run(scripts.switchScript(tabs.tab, tab));
    setTabs((state) => beginSwitch(state, tab));
  };
  const handleMessage = (message: string) => {
    // This has no `else`: `postLoaded` must also reach `follow` below, which selects the post tab.
    if (message === 'postLoaded') view.current?.run(scripts.watchPostClose);
    if (message === 'postDialogClosed' && tabs.tab === 'post') select('feed');
    else setTabs((state) => follow(state, message));
  };

  const isMain = !!ownPage && placeOf(ownPage.address) === 'main';
  const leave = () => {
    // From the feed or the inbox, back closes the screen even if the view has a history.
    if (ownPage?.canGoBack && !isMain) view.current?.goBack();
    else close();
  };
  return (
    <Screen
      name="Social Media"
      title={isMain ? 'Social Media' : ''}
      onBack={leave}
      rightSide={<OwnPhoto />}
    >
      <WebFrame
        ref={view}
        isLoading={loading}
        address={EnvConfig.SOCIAL_NETWORK_URL}
        script={scripts.startScript}
        mayOpen={mayOpen}
        onPage={followPage}
        onMessage={handleMessage}
      />
      {showSubHeader && tabs.isToolbarLoaded && !isTyping && (
        <SocialMediaTabBar
          selected={tabs.tab}
          hasUnreadMessages={tabs.hasUnreadMessages}
          onSelect={select}
        />
      )}
    </Screen>
  );
}
