/*
 * Collects the data of a new guest with a photo of their ID, and hands both to `useRegistration`.
 * The typed texts share one state object, while the role and the photo have their own, as they are
 * not plain text. `submit` lets the fields show their errors until the texts, the role and the
 * photo are there, and only then calls `register`. That hook does the registration and the upload
 * and shows the alerts; it calls back here to empty the form.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { UploadBox } from '@/components/fields/UploadBox';
import { usePhotoPicker } from '@/components/fields/use-photo-picker';
import { buttonClick, useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';
import { analytics } from '@/platform/analytics';
import type { PickedFile } from '@/platform/files/types';

import { getGuestUserRoles } from '../actions';
import { EmailField } from '../components/EmailField';
import { GuestPage } from '../components/GuestPage';
import { PasswordInput } from '../components/PasswordInput';
import { areRight, rules, type Texts } from '../registration-rules';
import { navigateToGuestLogin } from '../routes';
import type { Role } from '../types';
import { useChecks } from '../use-checks';
import { useRegistration } from '../use-registration';

/**
 * Used both as the first state and to empty the form after a registration. Updates copy the object
 * rather than change it, so it stays blank and can be shared.
 */
const nothing: Texts = {
  name: '',
  nik: '',
  employeeId: '',
  email: '',
  password: '',
  partnerName: '',
  workplace: '',
};

export default function GuestRegisterContainer() {
  const t = useTexts();
  const pickPhoto = usePhotoPicker();
  const { field, checkAll } = useChecks();
  // Supplies the choices of the role dropdown, which receives the whole list object and not just
  // its items.
  const roles = useList(getGuestUserRoles);
  const [texts, setTexts] = useState(nothing);
  const [role, setRole] = useState<Role>();
  const [image, setImage] = useState<PickedFile>();
  // The upload box does not take `ref={field}`, so `checkAll` cannot reach it. This flag shows its
  // error instead.
  const [imageError, setImageError] = useState(false);
  // The callback runs when the photo has arrived, not as soon as the backend has registered the
  // guest. Until then the entries must stay, because a second submit with the same data continues
  // with the upload.
  const register = useRegistration(() => {
    setTexts(nothing);
    setRole(undefined);
    setImage(undefined);
  });
  useScreenTag('Non Kivo Registration');

  const pickImage = async () => {
    // Asks for a reduced picture, at most 600 wide and with quality 0.2, which keeps the upload
    // small.
    const picked = await pickPhoto({ quality: 0.2, maxWidth: 600 });
    // Leaving the picker without a choice keeps the earlier photo, and also the error if there was
    // none.
    if (!picked) return;
    setImage(picked);
    setImageError(false);
  };
  const submit = () => {
    buttonClick('REGISTER_GUEST_BUTTON', 'submit');
    // Comes before the other checks, so that a missing photo is marked in the same press as wrong
    // texts and not one press later.
    setImageError(!image);
    // Three outcomes: a missing role or a wrong text makes the fields show their errors; if these
    // are right but the photo is missing, neither branch runs, as the line above has already set
    // the error; with everything there, the data is sent.
    if (!role || !areRight(texts)) {
      checkAll();
    } else if (image) {
      // Counts the submit, not the finished registration: the backend has not answered yet, and a
      // repeated submit counts again.
      void analytics.signUp();
      // Only the id of the role is sent. The photo travels as a separate argument, because it is
      // uploaded in a second request that needs the new user's id.
      register({ ...texts, roleID: role.id }, image);
    }
  };

  // Binds an input to one key of `texts`. Email and password use it directly, since `EmailField`
  // and `PasswordInput` are not given a rule here.
  const inputOf = (name: keyof Texts) => ({
    value: texts[name],
    // Builds on the state at the time of the update, so two quick changes do not undo each other.
    // With a name "Ann" already there, typing "1" as `nik` gives both, and the other keys stay as
    // they were.
    onChangeText: (text: string) => setTexts((before) => ({ ...before, [name]: text })),
  });
  // Adds the rule of the same key to the binding, so a new key in `Texts` needs an entry in
  // `rules` too. The message is optional: `employeeId` and `workplace` pass none.
  const ruled = (name: keyof Texts, errorMessage?: string) => ({
    ...inputOf(name),
    placeholder: t('components.type_here'),
    regexExpression: rules[name],
    errorMessage,
  });

  return (
    <GuestPage
      title={t('general.registration')}
      text={t('auth.register.desc')}
      footer={
        <>
          <Button filled testID="REGISTER_GUEST_BUTTON" onPress={submit}>
            {t('auth.register.register')}
          </Button>
          <Button plain testID="LOGIN_AS_GUEST_BUTTON" onPress={() => navigateToGuestLogin()}>
            {t('auth.register.back_login')}
          </Button>
        </>
      }
    >
      <Field label={t('general.name')} required>
        <CustomTextInput
          ref={field}
          {...ruled('name', t('auth.register.fname_error'))}
          autoComplete="name"
          testID="REGISTER_GUEST_FIRST_NAME_FIELD"
        />
      </Field>
      <Field label={t('auth.register.nik')} required>
        <CustomTextInput
          ref={field}
          {...ruled('nik', t('auth.register.nik_error'))}
          keyboardType="number-pad"
          maxLength={16}
          testID="REGISTER_GUEST_NIK_FIELD"
        />
      </Field>
      <Field label={t('auth.register.employee_id')} required>
        <CustomTextInput
          ref={field}
          {...ruled('employeeId')}
          maxLength={20}
          testID="REGISTER_GUEST_EMPLOYEE_ID_NUMBER"
        />
      </Field>
      <Field
        label={t('auth.register.upload_id')}
        required
        error={imageError && t('auth.register.both_side_id_error')}
      >
        <UploadBox
          text={`${t('auth.register.open_camera')} / ${t('auth.register.open_gallery')}`}
          picture={image?.path}
          onPress={() => void pickImage()}
          onRemove={() => setImage(undefined)}
          removeText={t('general.remove')}
        />
      </Field>
      <EmailField
        ref={field}
        {...inputOf('email')}
        label={t('general.email')}
        testID="REGISTER_GUEST_EMAIL_FIELD"
      />
      <Field label={t('general.password')} required>
        <PasswordInput
          isNew
          ref={field}
          {...inputOf('password')}
          testID="REGISTER_GUEST_PASSWORD_FIELD"
        />
      </Field>
      <Field label={t('auth.register.user_role')} required>
        <LoadedDropdown
          ref={field}
          list={roles}
          nameOf={({ value, name }) => value || name}
          value={role}
          onChange={setRole}
          placeholderText={t('auth.register.user_role')}
          errorMessage={t('auth.register.user_role_error')}
          testID="REGISTER_GUEST_USER_ROLE"
        />
      </Field>
      <Field label={t('general.partner_name')} required>
        <CustomTextInput
          ref={field}
          {...ruled('partnerName', t('auth.register.partner_name_error'))}
          autoComplete="organization"
          testID="REGISTER_GUEST_PARTNER_NAME_FIELD"
        />
      </Field>
      <Field label={t('auth.register.working_location')} required>
        <CustomTextInput
          ref={field}
          {...ruled('workplace')}
          testID="REGISTER_GUEST_WORKING_LOCATION"
        />
      </Field>
    </GuestPage>
  );
}
