export type Tab = 'feed' | 'communities' | 'post' | 'inbox';

const arrivals = {
  newsFeedLoaded: 'feed',
  communitiesLoaded: 'communities',
  postLoaded: 'post',
  inboxLoaded: 'inbox',
} as const;

/** The messages from the page. */
export type Message =
  | keyof typeof arrivals
  | 'inboxBadgeVisible'
  | 'inboxBadgeHidden'
  | 'postDialogClosed'
  | 'postDialogVisible'
  | 'postDialogHidden'
  | 'toolbarVisible'
  | 'postFieldVisible';

interface TabState {
  tab: Tab;
  /** The post panel is opening. */
  isNavigatingToPost: boolean;
  hasUnreadMessages: boolean;
  /** The page has loaded the bar that the app's tab bar replaces. */
  isToolbarLoaded: boolean;
}

export const firstTabState: TabState = {
  tab: 'feed',
  isNavigatingToPost: false,
  hasUnreadMessages: false,
  isToolbarLoaded: false,
};

/** Starts a switch. It ends when the page reports that the tab has loaded. */
export function beginSwitch(state: TabState, to: Tab): TabState {
  // The post panel closes at once. Without this, the feed would be selected for a moment.
  const isThere = state.tab === 'post' && to !== 'feed';
  return { ...state, tab: isThere ? to : state.tab, isNavigatingToPost: to === 'post' };
}

export function follow(state: TabState, message: string): TabState {
  const arrival = Object.entries(arrivals).find(([name]) => name === message);
  if (arrival) return { ...state, tab: arrival[1], isNavigatingToPost: false };
  switch (message) {
    case 'inboxBadgeVisible':
    case 'inboxBadgeHidden':
      return { ...state, hasUnreadMessages: message === 'inboxBadgeVisible' };
    case 'toolbarVisible':
      return { ...state, isToolbarLoaded: true };
    case 'postDialogVisible':
      return state.tab === 'feed' ? { ...state, tab: 'post', isNavigatingToPost: false } : state;
    case 'postDialogHidden':
      return state.tab === 'post' && !state.isNavigatingToPost ? { ...state, tab: 'feed' } : state;
    default:
      return state;
  }
}
