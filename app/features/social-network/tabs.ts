export type Tab = 'feed' | 'communities' | 'post' | 'inbox';

const arrivals = {
  newsFeedLoaded: 'feed',
  communitiesLoaded: 'communities',
  postLoaded: 'post',
  inboxLoaded: 'inbox',
} as const;

/** What the page tells, each as a bare word. */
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
  /** The post panel has been asked for, and is still to come. */
  isNavigatingToPost: boolean;
  hasUnreadMessages: boolean;
  /** The page has the bar that the app's own one stands for. */
  isToolbarLoaded: boolean;
}

export const firstTabState: TabState = {
  tab: 'feed',
  isNavigatingToPost: false,
  hasUnreadMessages: false,
  isToolbarLoaded: false,
};

/** A switch begins; it ends when the page tells that it has arrived. */
export function beginSwitch(state: TabState, to: Tab): TabState {
  // The post panel closes at once, and would else seem to lead to the feed.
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
