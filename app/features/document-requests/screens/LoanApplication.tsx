/*
 * Turns two choices into a loan request. Both lists load through `useList`, and the user picks one
 * entry from each dropdown. `RequestForm` gets a submit function only once both choices exist, and
 * that function passes the form's callback on to `submitLoanApp` together with the body.
 */
import { useState } from 'react';

import { Field } from '@/components/fields/Field';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { useList } from '@/core/loading/loaded';
import { useServerText, useTexts } from '@/i18n';

import { requestBankList, requestPurposeList, submitLoanApp } from '../actions';
import { RequestForm } from '../components/RequestForm';
import type { BankRecord, LoanPurpose } from '../types';

export default function LoanApplication() {
  const t = useTexts();
  const serverText = useServerText();
  const banks = useList(requestBankList);
  const reasons = useList(requestPurposeList);
  const [bank, setBank] = useState<BankRecord>();
  const [reason, setReason] = useState<LoanPurpose>();

  const select = t('document_request.select');
  const selectReason = `${select} ${t('document_request.reason')}`;
  // Undefined until both dropdowns have a value, which keeps `submit` undefined as well. The bank
  // goes out by its name, the purpose by its code and not by the translated description that the
  // dropdown shows.
  const body = bank && reason && { bank: bank.name, purpose: reason.code };
  return (
    <RequestForm
      type="LOAN_APPLICATION"
      title={t('document_request.loan_title')}
      notice={t('document_request.warning_info')}
      submit={body && ((callback) => submitLoanApp({ body, callback }))}
    >
      <Field label={t('document_request.bank')} required>
        <LoadedDropdown
          placeholderText={`${select} ${t('document_request.bank').toLowerCase()}`}
          list={banks}
          nameOf={({ name }) => name}
          value={bank}
          onChange={setBank}
        />
      </Field>
      <Field label={selectReason} required>
        <LoadedDropdown
          placeholderText={selectReason}
          list={reasons}
          nameOf={(each) => serverText(each, 'description')}
          value={reason}
          onChange={setReason}
        />
      </Field>
    </RequestForm>
  );
}
