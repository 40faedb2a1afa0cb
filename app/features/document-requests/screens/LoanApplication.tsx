import { useState } from 'react';

import { useList } from '@/core/loaded';
import { useServerText, useTexts } from '@/i18n';

import { requestBankList, requestPurposeList, submitLoanApp } from '../actions';
import { ChoiceField } from '../components/ChoiceField';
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
  const body = bank && reason && { bank: bank.name, purpose: reason.code };
  return (
    <RequestForm
      type="LOAN_APPLICATION"
      title={t('document_request.loan_title')}
      notice={t('document_request.warning_info')}
      submit={body && ((callback) => submitLoanApp({ body, callback }))}
    >
      <ChoiceField
        label={t('document_request.bank')}
        placeholder={`${select} ${t('document_request.bank').toLowerCase()}`}
        choices={banks}
        nameOf={({ name }) => name}
        value={bank}
        onChange={setBank}
      />
      <ChoiceField
        label={selectReason}
        placeholder={selectReason}
        choices={reasons}
        nameOf={(each) => serverText(each, 'description')}
        value={reason}
        onChange={setReason}
      />
    </RequestForm>
  );
}
