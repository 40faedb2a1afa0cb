/*
 * Works out the dashboard's two rows of tabs from the user's layer, membership and mode, without
 * reading any state itself.
 */
import { isBetweenUserLayers, isErtMember } from '@/core/session/layers';
import type { Tokens } from '@/core/session/session-actions';

export type TabKey =
  | 'CALLTREE'
  | 'SELF_ASSESSMENT'
  | 'QR_CODE'
  | 'NETWORK_QUALITY'
  | 'MORE'
  | 'GRAPHIC'
  | 'DIRECTORATE'
  | 'GROUP_HEAD';

/** The reports in the second row. If there are none, there is no "More". */
function reportsFor(tokens: Tokens): TabKey[] {
  if (isErtMember(tokens) || isBetweenUserLayers(tokens.layer, 0, 1.5))
    return ['GRAPHIC', 'DIRECTORATE', 'GROUP_HEAD'];
  return isBetweenUserLayers(tokens.layer, 2, 3) ? ['GRAPHIC', 'DIRECTORATE'] : [];
}

/**
 * While the mode is unknown, `isCallTree` is undefined and 'QR_CODE' is left out. A company user
 * without reports then gets 'CALLTREE', 'SELF_ASSESSMENT' and 'NETWORK_QUALITY'.
 */
export function tabsFor(tokens: Tokens, isCompanyUser: boolean, isCallTree?: boolean) {
  const more = reportsFor(tokens);
  const main: TabKey[] = ['CALLTREE', 'SELF_ASSESSMENT'];
  if (isCallTree) main.push('QR_CODE');
  if (isCompanyUser) main.push('NETWORK_QUALITY');
  if (more.length > 0) main.push('MORE');
  return { main, more };
}
