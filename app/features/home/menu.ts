import { getDecodedMenuName } from '@/core/format';
import { rowsOf, useList } from '@/core/loading/loaded';
import { useServerText } from '@/i18n';

import { getUserMenu } from './actions';
import type { MenuItem } from './types';

/** The groups of features that home has loaded. */
export const featuresSelector = rowsOf(getUserMenu, { feature: true });

/** The groups of features on home. */
export const useFeatureMenu = () => useList(getUserMenu, { feature: true }, { reload: 'never' });

/** Some of the server's numbers are texts. Entries with equal numbers keep the server's order. */
export const inOrder = (items?: MenuItem[] | null) =>
  [...(items ?? [])].sort((one, other) => Number(one.seqNo) - Number(other.seqNo));

export function useMenuName() {
  const serverText = useServerText();
  return (item: MenuItem) => getDecodedMenuName(serverText(item, 'name'));
}
