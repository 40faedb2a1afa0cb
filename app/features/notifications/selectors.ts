/*
 * Reads the categories from the store; while they are not loaded, nothing counts as unread.
 */
import type { RootState } from '@/core/store/state';

const slice = (state: RootState) => state.notificationsReducer;

export const categoriesSelector = (state: RootState) => slice(state).notificationTypes;
export const hasUnreadSelector = (state: RootState) =>
  !!categoriesSelector(state)?.some(({ count }) => count > 0);
