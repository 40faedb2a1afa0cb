/*
 * Gives screens two functions that show a closable alert, one for success and one for a problem.
 * Both go through one helper and differ in icon and fallback text.
 */
import { useDispatch } from 'react-redux';

import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

/** The alerts after saving, with the backend's message if there is one. */
export function useNotices() {
  const t = useTexts();
  const dispatch = useDispatch();
  const tell = (icon: 'ic_completed' | 'ic_warning', body: string) =>
    dispatch(
      showCustomAlert({
        type: 'GENERAL',
        icon: Images.icons.status[icon],
        body,
        primaryButtonTitle: t('general.close'),
      }),
    );
  return {
    // With `||`, an empty message also gives way to the translated text.
    tellDone: (text?: string) =>
      tell('ic_completed', text || t('FamilyMember.update_success_message').trim()),
    tellProblem: (text?: string) => tell('ic_warning', text || t('general.error_occurred')),
  };
}
