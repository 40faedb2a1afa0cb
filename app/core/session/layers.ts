import type { Tokens } from './session-actions';

/** "Layer 2" is between 0 and 2. Both bounds may be left out. */
export function isBetweenUserLayers(layer?: string, lowest = -Infinity, highest = Infinity) {
  const number = parseFloat(layer?.split(' ')[1] ?? '');
  return number >= lowest && number <= highest;
}

/** The emergency response team sees the whole organisation. */
export const isErtMember = ({ role }: Tokens) => role?.includes('ERT_TEAM') === true;
