/*
 * Turns the outcome of saving into alerts that are dispatched to the store. Problems share one
 * warning, which differs only in its body, and success has an alert of its own.
 */
import { useDispatch } from 'react-redux';

import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

/** The alerts of both forms after sending. */
export function useNotices() {
  const t = useTexts();
  const dispatch = useDispatch();
  // The default stands in for undefined only; an empty string would be shown as it is.
  const tellProblem = (body = t('general.error_occurred')) =>
    dispatch(
      showCustomAlert({
        type: 'GENERAL',
        icon: Images.icons.status.ic_warning,
        body,
        primaryButtonTitle: t('general.close'),
      }),
    );
  return {
    tellProblem,
    tellDone: () =>
      dispatch(
        showCustomAlert({
          type: 'FAMILY_MEMBER_GENERAL',
          title: t('FamilyCovidInformation.family_covid_info_update_success_title'),
          body: t('FamilyCovidInformation.family_covid_info_update_success_message'),
          primaryButtonTitle: t('FamilyCovidInformation.back_to_covid_info'),
        }),
      ),
    tellRefused: () => tellProblem(),
    // A message from the backend follows the fixed text after a space; without one, `trim` removes
    // that space.
    tellPhotoIsMissing: (message = '') =>
      tellProblem(`${t('FamilyCovidInformation.photo_not_saved')} ${message}`.trim()),
  };
}
