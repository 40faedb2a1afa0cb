/*
 * Explains under the chosen plan what it costs or gives back, or that the flex fund does not
 * suffice.
 */
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { affordability, isUpgrade } from '../insurance';
import { rp } from '../money';
import type { InsurancePlanOption } from '../types';

/** How the chosen plan changes the flex fund. */
export function PlanCost({ option }: { option: InsurancePlanOption }) {
  const t = useTexts();
  // Only "insufficient" ends here. With "unknown" the amount is still shown, although such a plan
  // cannot be sent.
  if (affordability(option) === 'insufficient')
    return (
      <Caption align="center" color={Colors.TEXT_ERROR_RED_COLOR}>
        {t('medical_benefits.update_plan.not_sufficient')}
      </Caption>
    );
  const [before, after] = isUpgrade(option)
    ? ([
        t('medical_benefits.update_plan.upgrade_one'),
        t('medical_benefits.update_plan.upgrade_two'),
      ] as const)
    : ([
        t('medical_benefits.update_plan.downgrade_one'),
        t('medical_benefits.update_plan.downgrade_two'),
      ] as const);
  // The space inside the amount becomes a non-breaking one, so that "Rp" and "1,500,000" are not
  // torn apart at the end of a line.
  return (
    <Caption align="center">
      {before}
      <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
        {rp(option.additionalAmount).replace(' ', '\u00a0')}
      </Caption>
      {after}
    </Caption>
  );
}
