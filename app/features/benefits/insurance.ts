import type { InsurancePlan, InsurancePlanOption } from './types';

/** Nobody may ask for less cover than they have. */
export const offered = (options?: InsurancePlanOption[]) =>
  options?.filter(({ type }) => type !== 'downgrade');

/** Every other kind of change gives money back. */
export const isUpgrade = ({ type }: InsurancePlanOption) => type === 'upgrade';

/** What the flex fund says to the plan. Where the backend does not tell, the plan cannot be asked for. */
export function affordability({ isSufficient }: InsurancePlanOption) {
  if (isSufficient == null) return 'unknown';
  return isSufficient ? 'insufficient' : 'sufficient';
}

/** Whether the button to another plan is there, and whether it can be pressed. */
export function wayToChange(
  { requestStatus, isUpdate }: InsurancePlan,
  options?: InsurancePlanOption[],
) {
  if (requestStatus !== 0) return 'none';
  return isUpdate === true && offered(options)?.length ? 'open' : 'closed';
}
