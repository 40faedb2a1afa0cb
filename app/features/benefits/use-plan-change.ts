/*
 * Turns a chosen plan option into a confirmation alert, and a yes into updateInsurancePlan with
 * the plan. isUpgrade picks between two wordings, and both show the same formatted amount. The
 * action carries `tell` as its callback, which closes the screens first and then shows the success
 * alert.
 */
import { useDispatch } from 'react-redux';

import { addThousandSeparators } from '@/core/format';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { updateInsurancePlan } from './actions';
import { isUpgrade } from './insurance';
import type { InsurancePlanOption } from './types';

/** Handles "Change Plan": asks for confirmation, sends, and shows the result. */
export function usePlanChange() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();

  // Knows only a success message, so the action has to call it only when the plan was really
  // changed.
  const tell = () => {
    // Back to the dashboard.
    close({ below: 1 });
    dispatch(
      showCustomAlert({
        type: 'GENERAL_NON_CLOSABLE',
        icon: Images.illustration.reservation.success,
        title: t('medical_benefits.update_plan.submit_alert_success'),
        body: t('medical_benefits.update_plan.submit_alert_success_sub'),
      }),
    );
  };

  return (option: InsurancePlanOption) => {
    const { plan, additionalAmount } = option;
    const value = addThousandSeparators(additionalAmount);
    const [title, body] = isUpgrade(option)
      ? [
          t('medical_benefits.update_plan.submit_alert_heading'),
          t('medical_benefits.update_plan.submit_alert_subheading', { value }),
        ]
      : [
          t('medical_benefits.update_plan.submit_alert_heading_down'),
          t('medical_benefits.update_plan.submit_alert_subheading_down', { value }),
        ];
    dispatch(
      showCustomAlert({
        type: 'GENERAL_CLOSABLE',
        icon: Images.illustration.coaching_and_mentoring.submission_confirmation,
        title,
        body,
        primaryButtonTitle: t('general.no'),
        secondaryButtonTitle: t('general.yes'),
        secondaryActs: true,
        invertButtonOrder: true,
        // Yes is the secondary button here and no the primary one, the reverse of the final
        // submission alert. The update therefore hangs on the secondary handler; moving it to the
        // primary one would change the plan on a no.
        onPressSecondaryButton: () => dispatch(updateInsurancePlan({ plan, callback: tell })),
      }),
    );
  };
}
