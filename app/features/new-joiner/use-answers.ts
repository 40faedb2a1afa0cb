/*
 * Builds the three alerts of the checklist screen: saved, submitted, and the question before
 * unsaved ticks are lost. All go through one helper that dispatches them with shared defaults. The
 * two success alerts also share a button that leads home, while the question can close the screen
 * that called the hook.
 */
import { useDispatch } from 'react-redux';

import { navigateToHome } from '@/core/navigation/destinations';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert, type Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { setDrawerOpen } from '@/features/home/public';
import { useTexts } from '@/i18n';

/** The alerts of the checklist. */
export function useAnswers() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close, isOnTop } = useThisScreen();
  // The alert is spread last, so a caller can replace the type or the close button.
  const show = (alert: Partial<Alert>) =>
    dispatch(showCustomAlert({ type: 'NEW_JOINER_CHECKLIST', closeButton: true, ...alert }));
  const leadHome = {
    primaryButtonTitle: t('new_joiner.checklist.back_to_home'),
    // The user may have moved on by the time the button is pressed. If the checklist is no longer
    // on top, only this screen is closed and the user stays where they are; otherwise the app goes
    // home.
    onPressPrimaryButton: () => {
      if (!isOnTop()) return close();
      navigateToHome();
      // The user came here from the side menu, which is still open.
      return dispatch(setDrawerOpen(false));
    },
  };
  return {
    tellSaved: () =>
      show({
        icon: Images.icons.status.ic_completed,
        title: t('new_joiner.checklist.save_checklist'),
        ...leadHome,
      }),
    tellSent: () =>
      show({
        icon: Images.illustration.main_login.top_image,
        title: 'Your Checklist Submitted!',
        body: 'The HR team will review your checklist.\nThe checklist will be completed after they verified your data. Please wait for a while.',
        ...leadHome,
      }),
    // "No" is the primary button and has no handler of its own, so the screen and its ticks stay.
    // Only "Yes" closes the screen.
    askBeforeLeaving: () =>
      show({
        title: t('new_joiner.checklist.do_you_want_go_back'),
        body: t('new_joiner.checklist.discard_changes'),
        primaryButtonTitle: t('general.no'),
        secondaryButtonTitle: t('general.yes'),
        onPressSecondaryButton: () => close(),
      }),
  };
}
