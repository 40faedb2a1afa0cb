/*
 * Signs a guest in with an email address and a password, and leads to registration and to the
 * forgotten-password screen. `logIn` stops only at blank entries; otherwise it dispatches
 * `loginGuestUser` with the encoded password. The saga stores the tokens and navigates after a
 * success, so this screen has just the refusal to show.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Tappable } from '@/components/buttons/Tappable';
import { Field } from '@/components/fields/Field';
import { Caption } from '@/components/text/Typography';
import { buttonClick, useScreenTag } from '@/core/analytics';
import { showCustomAlert } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { analytics } from '@/platform/analytics';

import { loginGuestUser } from '../actions';
import { refusalAlert } from '../alerts';
import { encode } from '../ascii85';
import { EmailField } from '../components/EmailField';
import { GuestPage } from '../components/GuestPage';
import { PasswordInput } from '../components/PasswordInput';
import { navigateToForgotPassword, navigateToGuestRegister } from '../routes';
import { useChecks } from '../use-checks';

/**
 * Has no anchors, so it means eight characters or more: "abcdefgh" and "abcdefghij" match,
 * "abcdefg" does not. It decides only what error the password field shows. `logIn` does not use
 * it, so a password of seven characters is still sent.
 */
const EIGHT_CHARACTERS = /.{8}/;

export default function GuestLoginContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { field, checkAll } = useChecks();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  useScreenTag('Non Kivo Login');

  // No check here: the rules may have been different when the account was created.
  const logIn = () => {
    buttonClick('LOGIN_GUEST_BUTTON', 'submit');
    // Trimming serves the test alone. A password of three spaces stops here, but " secret" is
    // encoded and sent with its leading space, since a space can be part of a password.
    if (!username.trim() || !password.trim()) {
      checkAll();
      return;
    }
    // Records the attempt, before the backend has answered. The saga records its own event once
    // the tokens are stored.
    void analytics.logIn();
    dispatch(
      loginGuestUser({
        userID: username,
        password: encode(password),
        // Nothing to do when `isDone` is true, because the saga leaves for the next screen by
        // itself. A failure without a reply does not come here but goes to `handleErrors`, so
        // there is a reply to build the alert from. Here `type` precedes the spread, so a type set
        // by `refusalAlert` would win.
        callBack: (isDone, reply) => {
          if (!isDone) dispatch(showCustomAlert({ type: 'GENERAL', ...refusalAlert(reply) }));
        },
      }),
    );
  };
  const register = () => {
    buttonClick('REGISTER_AS_GUEST_BUTTON', 'navigation');
    navigateToGuestRegister();
  };

  return (
    <GuestPage
      title={t('general.login')}
      text={t('auth.login.desc')}
      footer={
        <>
          <Button filled testID="LOGIN_GUEST_BUTTON" onPress={logIn}>
            {t('general.login')}
          </Button>
          <Button testID="REGISTER_AS_GUEST_BUTTON" onPress={register}>
            {t('auth.register.register')}
          </Button>
        </>
      }
    >
      <EmailField
        ref={field}
        label={t('auth.login.input_email')}
        icon={Images.icons.login.ic_user_name}
        value={username}
        onChangeText={setUsername}
        testID="LOGIN_GUEST_USERNAME_FIELD"
      />
      <Field label={t('general.password')} required>
        <PasswordInput
          ref={field}
          value={password}
          onChangeText={setPassword}
          regexExpression={EIGHT_CHARACTERS}
          errorMessage={t('auth.text_input_errors.password_length_8')}
          returnKeyType="go"
          onSubmitEditing={logIn}
          testID="LOGIN_GUEST_PASSWORD_FIELD"
        />
      </Field>
      <Tappable
        role="link"
        testID="LOGIN_GUEST_FORGOT_PASSWORD"
        onPress={() => navigateToForgotPassword()}
        style={styles.link}
      >
        <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
          {t('general.forgot_password')}
        </Caption>
      </Tappable>
    </GuestPage>
  );
}

/**
 * The link keeps a height of 44 so that it is easy to tap, and the negative margin takes back some
 * of the gap that this height adds above the text.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center', marginTop: -8 },
});
