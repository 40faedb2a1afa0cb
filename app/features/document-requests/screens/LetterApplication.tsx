/*
 * The form for a letter of statement, whose only field is an optional purpose. The text is held
 * here, and `RequestForm` receives either a function that creates the submit action or undefined,
 * which disables its button.
 */
import { useState } from 'react';

import { useTexts } from '@/i18n';

import { submitLetterStatement } from '../actions';
import { isTooLong, PurposeField } from '../components/PurposeField';
import { RequestForm } from '../components/RequestForm';

export default function LetterApplication() {
  const t = useTexts();
  // Stays null until the first edit, and null is also what is sent for an untouched field.
  const [purpose, setPurpose] = useState<string | null>(null);
  return (
    <RequestForm
      type="LETTER_OF_STATEMENT"
      title={t('document_request.letter_statement_title')}
      notice={t('document_request.letter_application.warning_info')}
      submit={
        isTooLong(purpose)
          ? undefined
          : (callback) => submitLetterStatement({ body: { purpose }, callback })
      }
    >
      <PurposeField
        label={t('document_request.letter_application.letter_of_statement_purpose')}
        placeholder={t('document_request.letter_application.placeholder')}
        value={purpose}
        onChange={setPurpose}
      />
    </RequestForm>
  );
}
