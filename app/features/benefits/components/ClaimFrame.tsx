/*
 * Puts the fields of a claim form, given as children, into either a form with a submit button or a
 * plain scroll view, depending on the status of the claim. For a rejected claim it also loads the
 * reason and shows it above the fields.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Form } from '@/components/fields/Form';
import { Scroll } from '@/components/layout/Scroll';
import { Failed } from '@/components/loading/Failed';
import { useRecord } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getRejectReason } from '../claim-actions';
import { ofServer } from '../claim-categories';
import { isEditable } from '../claim-status';
import type { ClaimFormProps } from '../use-claim';
import { ClaimStatusCard } from './ClaimStatusCard';

interface Props extends Omit<ClaimFormProps, 'funds' | 'onSaved'> {
  canSubmit: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

/** The common frame of the three claim forms. A claim that is under review is read-only. */
export function ClaimFrame({ claim, isReady, onReload, canSubmit, onSubmit, children }: Props) {
  const { type, stats } = claim;
  const t = useTexts();
  const isRejected = stats === 'REJECTED';
  // The hook runs on every render, before the early return below, as React requires; for a claim
  // that is not rejected it gets false instead of an id.
  const reason = useRecord(getRejectReason, isRejected && { id: ofServer(type) }).value?.reason;
  const content = (
    <>
      {isRejected && (
        <View>
          <ClaimStatusCard status="rejected" description={reason} />
        </View>
      )}
      {children}
    </>
  );
  if (!isEditable(stats)) return <Scroll contentContainerStyle={styles.content}>{content}</Scroll>;
  // A claim without a status is new, so its button adds it to the list rather than saves it. The
  // button needs both isReady and the form's own canSubmit.
  return (
    <Form
      footer={
        <>
          {onReload && <Failed small onReload={onReload} />}
          <Button filled disabled={!isReady || !canSubmit} onPress={onSubmit}>
            {t(stats === undefined ? 'general.add_to_the_list' : 'general.save')}
          </Button>
        </>
      }
    >
      {content}
    </Form>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
});
