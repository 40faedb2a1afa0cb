/*
 * Asks for the current password and twice for a new one, then sends the change. `submit` first
 * tests the fields, then compares the two new entries, and dispatches `changePassword` only if
 * both steps pass, with the passwords encoded. The saga reports back through the callback, which
 * opens an alert with the result; the alert's primary button closes the screen.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { Screen } from '@/components/layout/Screen';
import { CardTitle } from '@/components/text/CardTitle';
import { useScreenTag } from '@/core/analytics';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { regexNoEmptyString, validatePassword } from '@/core/validations';
import { useTexts } from '@/i18n';

import { changePassword } from '../actions';
import { doneAlert, refusalAlert } from '../alerts';
import { encode } from '../ascii85';
import { PasswordInput } from '../components/PasswordInput';
import { useChecks } from '../use-checks';

export default function ChangePasswordContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  // `field` is given to the current and the new password only, so `checkAll` makes those two show
  // their errors. The confirmation gets its error from `mismatchError` instead.
  const { field, checkAll } = useChecks();
  const [currentPassword, setCurrentPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');
  const [mismatchError, setMismatchError] = useState(false);
  useScreenTag('Change Password');

  const submit = () => {
    // Removes the message of the previous attempt first, so that it does not linger when this
    // attempt stops at the check below.
    setMismatchError(false);
    // While the new password breaks the rule, the comparison further down is not reached. The user
    // then sees the error of the rule, and hears about a mismatch only once the rule is met.
    if (!currentPassword || !validatePassword(newPassword)) {
      checkAll();
      return;
    }
    // The entries are compared exactly as typed, before encoding: "Abc" and "abc" differ, and so
    // do entries where one ends in a space. Nothing is sent in that case.
    if (newPassword !== confirmPassword) {
      setMismatchError(true);
      return;
    }
    dispatch(
      changePassword({
        oldPassword: encode(currentPassword),
        newPassword: encode(newPassword),
        // Runs after a success or a 400; the saga hands other failures to `handleErrors`. The
        // `type` stands after the spread, so it wins over a type that the alert helpers may set.
        callback: (isDone, reply) =>
          dispatch(
            showCustomAlert({
              ...(isDone ? doneAlert(t('auth.register.password_changed')) : refusalAlert(reply)),
              type: 'GUEST_CHANGE_PASSWORD',
              onPressPrimaryButton: () => close(),
            }),
          ),
      }),
    );
  };

  return (
    <Screen title={t('general.password')}>
      <Form
        footer={
          <Button filled testID="CHANGE_PASSWORD_CONFIRM_BUTTON" onPress={submit}>
            {t('general.change_password')}
          </Button>
        }
      >
        <CardTitle>{t('general.change_password')}</CardTitle>
        <Field label={t('auth.change_password.enter_current_password')} required>
          <PasswordInput
            ref={field}
            value={currentPassword}
            onChangeText={setCurrentPassword}
            regexExpression={regexNoEmptyString}
            testID="CHANGE_PASSWORD_CURRENT_PASSWORD_FIELD"
          />
        </Field>
        <Field
          label={t('auth.change_password.enter_new_passwords')}
          required
          stacked
          error={mismatchError && t('auth.change_password.password_mismatch')}
        >
          <PasswordInput
            isNew
            ref={field}
            value={newPassword}
            onChangeText={setNewPassword}
            testID="CHANGE_PASSWORD_NEW_PASSWORD_FIELD"
          />
          <PasswordInput
            isNew
            value={confirmPassword}
            onChangeText={setConfirmPassword}
            // Only the new password is checked against the rule. This one must be equal to it.
            regexExpression={undefined}
            hasError={mismatchError}
            aria-label={t('auth.change_password.confirm_password')}
            placeholder={t('auth.change_password.confirm_password')}
            testID="CHANGE_PASSWORD_CONFIRM_NEW_PASSWORD_FIELD"
          />
        </Field>
      </Form>
    </Screen>
  );
}
