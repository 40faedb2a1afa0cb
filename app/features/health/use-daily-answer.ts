/*
 * Turns the user's daily answer into one action: opening a page or showing the vaccine alert. The
 * choice is made by `dailyStep` from the store's state and the answer; the hook only maps the
 * step's name to its effect.
 */
import { useDispatch, useStore } from 'react-redux';

import {
  navigateToFamilyMemberContainer,
  navigateToHealthDashboard,
  navigateToHealthSubmission,
  navigateToMoodSubmission,
  navigateToQRStatusDetailContainer,
  navigateToUnwellQuestionnaire,
} from '@/core/navigation/destinations';
import { showCustomAlert } from '@/core/overlay-actions';
import type { RootState } from '@/core/store/state';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

import { dailyStep } from './daily-step';

const vaccineAlert = () =>
  showCustomAlert({
    type: 'GENERAL_CLOSABLE',
    icon: Images.illustration.meeting_rooms.warning,
    title: translate('health_dashboard.vaccine_validation.title'),
    body: translate('health_dashboard.vaccine_validation.body'),
    primaryButtonTitle: translate('health_dashboard.vaccine_validation.primary_button'),
    secondaryButtonTitle: translate('health_dashboard.vaccine_validation.sec_button'),
    invertButtonOrder: true,
    onPressPrimaryButton: () => navigateToFamilyMemberContainer(),
  });

/** Opens the next step after the user's answer. Checking in counts as being well. */
export function useDailyAnswer() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  // The state is read when the user answers, not when the component renders, so the step follows
  // what has been loaded by then and the component does not render again for each change in the
  // store.
  return (isGood: boolean) => {
    const steps = {
      dashboard: () => navigateToHealthDashboard(),
      vaccines: () => dispatch(vaccineAlert()),
      status: () => navigateToQRStatusDetailContainer(),
      mood: () => navigateToMoodSubmission({ isGood }),
      questionnaire: () => navigateToUnwellQuestionnaire(),
      submission: () => navigateToHealthSubmission(),
    };
    // Only the chosen entry is called; the others stay unused functions.
    steps[dailyStep(getState(), isGood)]();
  };
}
