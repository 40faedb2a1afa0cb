/*
 * Collects a country, a travel period and a purpose, and turns them into a visa request. The state
 * lives here, and the fields only report changes to it. On each render the body is derived again
 * from that state, and `RequestForm` gets a submit function only while the body is complete.
 */
import { useState } from 'react';

import { Field } from '@/components/fields/Field';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { requestCountriesList, submitVisaApp } from '../actions';
import { isTooLong, PurposeField } from '../components/PurposeField';
import { RequestForm } from '../components/RequestForm';
import { TravelPeriod, type Period } from '../components/TravelPeriod';
import type { CountryRecord } from '../types';

export default function VisaApplication() {
  const t = useTexts();
  const countries = useList(requestCountriesList);
  const [country, setCountry] = useState<CountryRecord>();
  const [period, setPeriod] = useState<Period>({});
  const [purpose, setPurpose] = useState<string | null>(null);

  const { from: startTime, to: endTime } = period;
  // The country and both days must be there, while the purpose is only checked for its length.
  // Shortening a purpose that was too long brings the body back, and with it `submit`. The dates
  // of `period` are renamed because the request calls them `startTime` and `endTime`.
  const body =
    country && startTime && endTime && !isTooLong(purpose)
      ? { country: country.name, endTime, purpose, startTime }
      : undefined;
  return (
    <RequestForm
      type="VISA_APPLICATION"
      title={t('document_request.visa_title')}
      notice={t('document_request.warning_info')}
      submit={body && ((callback) => submitVisaApp({ body, callback }))}
    >
      <Field label={t('document_request.country')} required>
        <LoadedDropdown
          placeholderText={`${t('document_request.select')} ${t('document_request.country').toLowerCase()}`}
          list={countries}
          nameOf={({ name }) => name}
          value={country}
          onChange={setCountry}
        />
      </Field>
      <TravelPeriod period={period} onChange={setPeriod} />
      <PurposeField
        label={t('document_request.visa_application_purpose.title')}
        placeholder={t('document_request.visa_application_purpose.placeholder')}
        value={purpose}
        onChange={setPurpose}
      />
    </RequestForm>
  );
}
