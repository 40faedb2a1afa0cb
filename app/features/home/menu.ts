import { getDecodedMenuName } from '@/core/format';
import { useServerText } from '@/i18n';

import type { MenuItem } from './types';

/** The server numbers them partly by texts. Equal ones keep its order. */
export const inOrder = (items?: MenuItem[] | null) =>
  [...(items ?? [])].sort((one, other) => Number(one.seqNo) - Number(other.seqNo));

export function useMenuName() {
  const serverText = useServerText();
  return (item: MenuItem) => getDecodedMenuName(serverText(item, 'name'));
}
