import { getDecodedMenuName } from '@/core/format';
import { rowsOf, useList } from '@/core/loading/loaded';
import { useServerText } from '@/i18n';

import { getUserMenu } from './actions';
import type { MenuItem } from './types';

/** The groups of features, as home has loaded them. */
export const featuresSelector = rowsOf(getUserMenu, { feature: true });

/** The groups of features on home. */
export const useFeatureMenu = () => useList(getUserMenu, { feature: true }, { reload: 'never' });

/** The server numbers them partly by texts. Equal ones keep its order. */
export const inOrder = (items?: MenuItem[] | null) =>
  [...(items ?? [])].sort((one, other) => Number(one.seqNo) - Number(other.seqNo));

export function useMenuName() {
  const serverText = useServerText();
  return (item: MenuItem) => getDecodedMenuName(serverText(item, 'name'));
}
