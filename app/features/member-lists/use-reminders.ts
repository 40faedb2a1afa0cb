/*
 * Gives screens two ways to remind members. `remind` asks first and sends only after a yes, while
 * `writeTo` fetches a text and opens WhatsApp with it. Both dispatch a request with a callback,
 * and both report failure through `tell`.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { markStale, reloadShown } from '@/core/loading/data-version';
import { openWhatsApp } from '@/core/navigation/open-address';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestToGetWhatsappMessage, requestToSendReminders } from './actions';
import type { Reminded } from './types';

/** Reminds members by e-mail, after a confirmation, or by WhatsApp. */
export function useReminders() {
  const t = useTexts();
  const dispatch = useDispatch();

  // The keys are put together from the result: false gives `member_list.reminder.error`, so a
  // search for the full key does not find this place.
  const tell = useCallback(
    (isSent: boolean) =>
      dispatch(
        showCustomAlert({
          type: 'GENERAL',
          icon: Images.icons.status[isSent ? 'ic_completed' : 'ic_warning'],
          title: t(isSent ? 'general.sent' : 'general.oops'),
          body: t(`member_list.reminder.${isSent ? 'success' : 'error'}`),
          divider: true,
          closeButton: true,
          primaryButtonTitle: t('general.close'),
        }),
      ),
    [dispatch, t],
  );

  // `whom` is a function so that the choice is read at the moment of the press. `onSent` runs
  // after a success only; a failure leaves the caller's state alone and reloads the lists.
  const remind = useCallback(
    (whom: () => Reminded, onSent: () => void) => {
      const callback = (isSent: boolean) => {
        tell(isSent);
        if (isSent) return onSent();
        // If one member has submitted meanwhile, the backend refuses all reminders. The newer list is without them.
        markStale();
        reloadShown();
      };
      dispatch(
        showCustomAlert({
          type: 'SEND_HEALTH_SUBMISSION_REMINDER',
          icon: Images.icons.health_icons.send_notification,
          title: t('member_list.reminder.title'),
          body: t('member_list.reminder.body'),
          divider: true,
          closeButton: true,
          primaryButtonTitle: t('general.yes'),
          secondaryButtonTitle: t('general.no'),
          // Asked only now: the list may have changed since the question was shown.
          onPressPrimaryButton: () => dispatch(requestToSendReminders({ data: whom(), callback })),
        }),
      );
    },
    [dispatch, t, tell],
  );

  const writeTo = useCallback(
    (userID: string, mobilePhone: string) => {
      // An empty message counts as a failure, just like false, so WhatsApp does not open without a
      // text.
      const callback = (message: string | false) => {
        if (message) openWhatsApp(mobilePhone, message);
        else tell(false);
      };
      dispatch(requestToGetWhatsappMessage({ userID, callback }));
    },
    [dispatch, tell],
  );
  return { remind, writeTo };
}
