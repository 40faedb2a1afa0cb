import type { Tokens } from './session-actions';

/** "Layer 2" lies between 0 and 2; a bound left out is open. */
export function isBetweenUserLayers(layer?: string, lowest = -Infinity, highest = Infinity) {
  const number = parseFloat(layer?.split(' ')[1] ?? '');
  return number >= lowest && number <= highest;
}

/** Whether they belong to the emergency response team, which sees the whole organisation. */
export const isErtMember = ({ role }: Tokens) => role?.includes('ERT_TEAM') === true;
