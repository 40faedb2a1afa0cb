import type { InsurancePlan, InsurancePlanOption } from './types';

/** Users cannot choose a plan with less cover than their own. */
export const offered = (options?: InsurancePlanOption[]) =>
  options?.filter(({ type }) => type !== 'downgrade');

/** Every other kind of change gives money back. */
export const isUpgrade = ({ type }: InsurancePlanOption) => type === 'upgrade';

/** Whether the flex fund covers the plan. If the backend does not say, the plan cannot be chosen. */
export function affordability({ isSufficient }: InsurancePlanOption) {
  if (isSufficient == null) return 'unknown';
  return isSufficient ? 'insufficient' : 'sufficient';
}

/** Whether the button to change the plan is missing ("none"), enabled ("open") or disabled ("closed"). */
export function wayToChange(
  { requestStatus, isUpdate }: InsurancePlan,
  options?: InsurancePlanOption[],
) {
  if (requestStatus !== 0) return 'none';
  return isUpdate === true && offered(options)?.length ? 'open' : 'closed';
}
