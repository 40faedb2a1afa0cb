/*
 * Runs a registration in two steps, because the upload of the photo needs the id that the first
 * reply brings. The returned function starts the first step, or goes straight to the second if the
 * same person is registered already and only the photo is missing. A ref carries that knowledge
 * from one submit to the next without a new render. `onDone` runs only when both steps have
 * succeeded.
 */
import { useRef } from 'react';
import { useDispatch } from 'react-redux';

import type { Envelope } from '@/core/backend/api';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert, type Alert } from '@/core/overlay-actions';
import { useTexts, type TextKey } from '@/i18n';
import type { PickedFile } from '@/platform/files/types';

import * as actions from './actions';
import { doneAlert, refusalAlert } from './alerts';
import type { Registration } from './types';

/**
 * The key type includes undefined so that a reply without an error code, or no reply, can be
 * looked up as well; it finds nothing.
 */
const explained = new Map<number | undefined, TextKey>([
  [10002, 'auth.register.inprogress_user_error'],
  [10003, 'auth.register.existing_user_error'],
]);

/** Registers a guest, then sends the photo of the ID card, and shows the result. */
export function useRegistration(onDone: () => void) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  /** A registered guest whose photo is still missing: the backend refuses to register them twice. */
  const registered = useRef<{ id: string; as: string }>(undefined);

  const tell = (alert: Partial<Alert>) =>
    dispatch(showCustomAlert({ type: 'GUEST_REGISTER', ...alert }));

  // Code 10003 shows the text for an existing user. For a code outside the map the reply itself
  // goes to `refusalAlert`.
  const tellRefusal = (reply?: Envelope) => {
    const key = explained.get(reply?.errorCode);
    tell(refusalAlert(key ? t(key) : reply));
  };

  const sendPhoto = (id: string, file: PickedFile) => {
    const callback = (isDone: boolean) => {
      if (!isDone) {
        tell({
          ...refusalAlert(t('auth.register.image_upload_error')),
          primaryButtonTitle: t('general.retry'),
          secondaryButtonTitle: t('general.cancel'),
          // Tries again with the same id and file, so the guest is not registered a second time.
          onPressPrimaryButton: () => sendPhoto(id, file),
        });
        return;
      }
      // Forgets the guest before the form is emptied, so the next submit starts a new
      // registration.
      registered.current = undefined;
      onDone();
      tell({
        ...doneAlert(t('auth.register.register_success')),
        onPressPrimaryButton: () => close(),
      });
    };
    dispatch(actions.uploadGuestImage({ id, file, callback }));
  };

  return (person: Registration, photo: PickedFile) => {
    // The whole entry as one string, to recognise a repeated submit. If the upload failed and the
    // user presses the button again, the strings match and only the photo is sent, even a newly
    // chosen one. One changed letter makes them differ, and the data is registered anew.
    const as = JSON.stringify(person);
    if (registered.current?.as === as) {
      sendPhoto(registered.current.id, photo);
      return;
    }
    dispatch(
      actions.registerGuestUser({
        data: person,
        callBack: (isDone, reply) => {
          if (!isDone || !reply?.data) {
            tellRefusal(reply);
            return;
          }
          // Noted before the upload starts, so that the id survives if the upload fails and the
          // user cancels the alert.
          registered.current = { id: reply.data.id, as };
          sendPhoto(reply.data.id, photo);
        },
      }),
    );
  };
}
