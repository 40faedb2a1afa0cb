/*
 * Shows a form for a complaint about the network, with what the profile already knows in disabled
 * fields. All inputs write into one `form` object that has the shape of the request body, so it is
 * sent as it is. Errors for empty fields wait for the first press of the submit button and then
 * follow the typing. The saga answers through the callback, which shows the reply's message and,
 * on success, disables the button until the next edit.
 */
import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { CustomTextInput, type Checked } from '@/components/fields/CustomTextInput';
import { DateField } from '@/components/fields/DateField';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { Screen } from '@/components/layout/Screen';
import { CardTitle } from '@/components/text/CardTitle';
import { useScreenTag } from '@/core/analytics';
import { showCustomAlert } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { validateTelephone } from '@/core/validations';
import { useTexts } from '@/i18n';

import { sendNetworkQuality } from '../actions';
import type { NetworkComplaint } from '../types';

/**
 * Empty strings instead of undefined keep the inputs controlled from the first render and let the
 * checks call `trim` directly.
 */
const blank: NetworkComplaint = {
  address: '',
  alternativeMobileNumber: '',
  complaint: '',
  fromDate: '',
  toDate: '',
  problemInformant: '',
  relationship: '',
};

export default function NetworkQualityContainer() {
  useScreenTag('Network Quality');
  const t = useTexts();
  const dispatch = useDispatch();
  const profile = useSelector((state) => state.appReducer.profile);
  const [form, setForm] = useState(blank);
  // Set by the first press of the submit button and not reset, so a fresh form shows no errors,
  // but a field that is emptied later reports it at once.
  const [isChecked, setIsChecked] = useState(false);
  // Keeps the same complaint from being sent again after a success. Any edit clears it, as the
  // form then holds something new.
  const [isSent, setIsSent] = useState(false);
  // The alternative number is optional and does not go through `missing`; submitting triggers the
  // field's own check through this handle.
  const mobile = useRef<Checked>(null);

  const { address, complaint, fromDate, toDate, alternativeMobileNumber } = form;
  // Makes the handler for one field. Building on `old` instead of the rendered `form` keeps two
  // changes that arrive before the next render from overwriting each other.
  const change = (name: keyof NetworkComplaint) => (text: string) => {
    setForm((old) => ({ ...old, [name]: text }));
    setIsSent(false);
  };
  // Gives the error text or false. Spaces alone count as empty: "  " is trimmed to "" and
  // reported.
  const missing = (text: string) => isChecked && !text.trim() && t('components.empty_field_error');

  const submit = () => {
    setIsChecked(true);
    // Must come before the early return below, so that a bad number and the empty fields are all
    // marked by the same press.
    mobile.current?.checkValidation();
    const isComplete = address.trim() && complaint.trim() && fromDate && toDate;
    // No number passes, but anything entered, even a single space, has to satisfy
    // `validateTelephone`.
    const isMobileGood = !alternativeMobileNumber || validateTelephone(alternativeMobileNumber);
    if (!isComplete || !isMobileGood) return;
    // Runs after a success, or after a failure whose reply has a message and whose status is not
    // 401. Other failures go to `handleErrors` in the saga and do not reach this callback, so
    // `isSent` then stays false and the form can be sent again.
    const callback = (isError: boolean, { message }: { message?: string }) => {
      setIsSent(!isError);
      dispatch(
        showCustomAlert({
          show: true,
          type: 'GENERAL',
          icon: Images.icons.status[isError ? 'ic_error_not_registered' : 'ic_completed'],
          body: message,
          primaryButtonTitle: t('general.close'),
        }),
      );
    };
    // Sends the text as typed: the checks above trim only copies, so outer spaces reach the
    // backend.
    dispatch(sendNetworkQuality({ data: form, callback }));
  };

  // The labels are only for screen readers.
  const known = [
    [t('general.full_name'), profile?.name],
    [t('general.employee_id'), profile?.employeeId],
    [t('meet_the_team.department'), profile?.department],
    ['Directorate', profile?.directorate],
  ];
  return (
    <Screen title={t('general.network_quality')}>
      <Form
        footer={
          <Button filled disabled={isSent} onPress={submit} testID="NETWORK_QUALITY_SUBMIT">
            {t('general.submit')}
          </Button>
        }
      >
        <CardTitle>{t('network_quality.network_quality_form')}</CardTitle>
        {known.map(
          ([name, value]) =>
            value && <CustomTextInput key={name} disabled placeholder={name} value={value} />,
        )}
        <Field label={t('general.address')} required error={missing(address)}>
          <CustomTextInput
            value={address}
            onChangeText={change('address')}
            placeholder={t('general.address')}
            testID="NETWORK_QUALITY_ADDRESS"
          />
        </Field>
        {!!profile?.mobilePhone && (
          <CustomTextInput
            disabled
            placeholder={t('general.phone_number')}
            value={profile.mobilePhone}
          />
        )}
        <Field label={t('network_quality.write_complaint')} required error={missing(complaint)}>
          <CustomTextArea
            hasParagraphs
            value={complaint}
            onChangeText={change('complaint')}
            testID="NETWORK_QUALITY_COMPLAINT"
          />
        </Field>
        <Field error={isChecked && !(fromDate && toDate) && t('network_quality.error_date')}>
          <DateField
            label={`${t('network_quality.from')}*`}
            value={fromDate}
            format="YYYY-MM-DD"
            maxDate={toDate || undefined}
            onChange={change('fromDate')}
            testID="NETWORK_QUALITY_FROM_DATE"
          />
          <DateField
            label={`${t('network_quality.to')}*`}
            value={toDate}
            format="YYYY-MM-DD"
            minDate={fromDate || undefined}
            onChange={change('toDate')}
            testID="NETWORK_QUALITY_TO_DATE"
          />
        </Field>
        <Field label={t('network_quality.alt_mobile')}>
          <CustomTextInput
            ref={mobile}
            value={alternativeMobileNumber}
            onChangeText={change('alternativeMobileNumber')}
            textContentType="telephoneNumber"
            keyboardType="phone-pad"
            testID="NETWORK_QUALITY_MOBILE"
          />
        </Field>
        <Field label={t('network_quality.problem_informant')}>
          <CustomTextInput
            value={form.problemInformant}
            onChangeText={change('problemInformant')}
            testID="NETWORK_QUALITY_PROBLEM_INFORMANT"
          />
        </Field>
        <Field label={t('network_quality.relationship')}>
          <CustomTextInput
            value={form.relationship}
            onChangeText={change('relationship')}
            testID="NETWORK_QUALITY_RELATIONSHIP"
          />
        </Field>
      </Form>
    </Screen>
  );
}
