/*
 * Asks for an email address and sends it with `forgotPassword`. `send` dispatches only when the
 * address passes `validateEmail`, and otherwise makes the field show its error. Once the saga
 * calls back, `tell` opens an alert whose button closes the screen.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { useScreenTag } from '@/core/analytics';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { validateEmail } from '@/core/validations';
import { useTexts } from '@/i18n';

import { forgotPassword } from '../actions';
import { doneAlert } from '../alerts';
import { EmailField } from '../components/EmailField';
import { GuestPage } from '../components/GuestPage';
import { useChecks } from '../use-checks';

export default function ForgotPasswordContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const { field, checkAll } = useChecks();
  const [email, setEmail] = useState('');
  useScreenTag('Forgot Password');

  // Takes no result, because the saga also calls back when the backend refuses with a 4xx reply.
  // The alert has to read the same in both cases, or it would reveal whether the address has an
  // account. The title and type follow the spread, so they replace those of `doneAlert`.
  const tell = () =>
    dispatch(
      showCustomAlert({
        ...doneAlert(t('auth.forgot_password.success_body')),
        type: 'FORGOT_PASSWORD_ALERT',
        title: t('auth.forgot_password.success_title'),
        onPressPrimaryButton: () => close(),
      }),
    );
  const send = () => {
    if (validateEmail(email)) dispatch(forgotPassword({ email, callback: tell }));
    else checkAll();
  };

  return (
    <GuestPage
      title={t('general.forgot_password')}
      text={t('auth.forgot_password.enter_email')}
      footer={
        <>
          <Button filled onPress={send}>
            {t('auth.forgot_password.send')}
          </Button>
          <Button plain onPress={() => close()}>
            {t('general.cancel')}
          </Button>
        </>
      }
    >
      <EmailField
        ref={field}
        label={t('general.email_address')}
        value={email}
        onChangeText={setEmail}
      />
    </GuestPage>
  );
}
