/*
 * Builds the body of the question asked before the claims are sent: texts that depend on the
 * funds, then a consent checkbox. The ticked state belongs to the caller, which passes isChecked
 * and is told of changes through onToggle.
 */
import { StyleSheet, View } from 'react-native';

import { CheckboxList } from '@/components/fields/CheckboxList';
import { useTexts } from '@/i18n';

import type { Reimbursement } from '../claim-actions';
import { boldAmount } from '../claim-amounts';
import { ClaimWords } from './ClaimWords';

interface Props {
  funds: Reimbursement;
  isChecked: boolean;
  onToggle: () => void;
}

/** Asks the user to confirm that the claims are correct, before all claims of the year are sent. */
export function SubmitQuestion({ funds, isChecked, onToggle }: Props) {
  const t = useTexts();
  // Missing spending counts as nothing left, so the sentence about the rest is dropped.
  const { remainingFund = 0 } = funds.spending ?? {};
  const isRejected = funds.status === 'REJECTED';
  const hasRest = remainingFund > 0;
  // Starts with a full stop because it is appended to the sentence in total.
  const rest = hasRest ? `. ${t('claims.submit.remaining')}${boldAmount(remainingFund)}` : '';
  const total = `${t('claims.submit.entitlement')}${boldAmount(funds.initial?.totalFund)}`;
  // After a rejection the amounts and the confirmation give way to a title of their own.
  return (
    <View style={styles.words}>
      {isRejected ? (
        <ClaimWords title={t('claims.submit.rejected_title')} />
      ) : (
        <ClaimWords title={hasRest ? t('claims.submit.title') : undefined} text={total + rest} />
      )}
      <ClaimWords text={t('claims.submit.description')} />
      {!isRejected && <ClaimWords text={t('claims.submit.confirmation')} />}
      <CheckboxList
        data={[{ id: 'consent', name: t('claims.submit.consent') }]}
        initialSelections={isChecked ? [0] : []}
        onChangeSelection={onToggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ words: { gap: 12 } });
