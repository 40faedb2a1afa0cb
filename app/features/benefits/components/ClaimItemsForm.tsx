/*
 * Edits a claim made of several lines and submits them together. The lines are kept as rows in
 * local state, and ClaimItemForm sends its changes back here by row key. Receipts that are no
 * longer used are collected on the side and handed over with the claim, so a form that is left
 * unsaved does not lose them. Removing a saved line is the exception: that goes to the backend
 * straight away.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Failed } from '@/components/loading/Failed';
import { useList } from '@/core/loading/loaded';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { deleteClaimDetails, getRelationshipClaims, submitBenovaClaims } from '../claim-actions';
import { increase, totalOf } from '../claim-amounts';
import { areSame, isComplete, saveable } from '../claim-rows';
import { isEditable } from '../claim-status';
import type { ClaimItem, ItemCategory } from '../claim-types';
import { useClaim, useClaimed, type ClaimFormProps } from '../use-claim';
import { ClaimFrame } from './ClaimFrame';
import { ClaimItemForm, EMPLOYEE } from './ClaimItemForm';

/**
 * The key identifies a line within the form, because a new line has no id until it is saved.
 */
interface Row {
  key: number;
  item: ClaimItem;
}

interface Props extends ClaimFormProps {
  category: ItemCategory;
  /** Undefined for a new claim. */
  saved?: ClaimItem[];
  /** Called when the backend has deleted a saved line. */
  onDeleted: (id: ClaimItem['id']) => void;
}

const blank = { amount: '', attachmentName: '', attachmentId: '', remarks: '' };
/**
 * Counts on for as long as the module is loaded, so no two rows share a key, not even across
 * forms.
 */
let made = 0;
const rowOf = (item: ClaimItem): Row => ({ key: (made += 1), item });

/** A claim of several lines, each for one person and with one receipt. */
export function ClaimItemsForm({ category, saved, onDeleted, ...form }: Props) {
  const { claim } = form;
  const t = useTexts();
  const dispatch = useDispatch();
  const submit = useClaim(form);
  const claimed = useClaimed(form);
  const people = useList(getRelationshipClaims, {}, { reload: 'never' });
  const relationships = people.rows;
  const name = useSelector(({ appReducer: { profile, tokens } }) => profile?.name ?? tokens.name);
  // Read on the first render only: a later change of saved does not reset what the user has typed.
  // A claim without saved lines starts with one line for the employee.
  const [rows, setRows] = useState(() =>
    saved?.length
      ? saved.map(rowOf)
      : [rowOf({ relationship: EMPLOYEE, name: name ?? '', ...blank })],
  );
  const [removedAttachments, setRemovedAttachments] = useState<string[]>([]);
  const canChange = isEditable(claim.stats);
  // The first person with a name fills each added line. Until the people have loaded there is
  // none, and the add button is disabled.
  const other = relationships?.find(({ hasName }) => hasName);
  const items = rows.map(({ item }) => item);
  const total = totalOf(items);

  // Works on the latest rows and finds the line by key, so an upload that ends late does not undo
  // other edits, and has no effect if its line is gone.
  const change = (key: number, changes: Partial<ClaimItem>) =>
    setRows((before) =>
      before.map((row) => (row.key === key ? { key, item: { ...row.item, ...changes } } : row)),
    );
  const removeAttachment = (id: string) => setRemovedAttachments((before) => [...before, id]);
  const remove = ({ key, item: { id, attachmentId } }: Row) => {
    const drop = () => setRows((before) => before.filter((row) => row.key !== key));
    // The backend does not know this line yet, so it can go at once; only its uploaded receipt has
    // to be remembered for deletion.
    if (id === undefined) {
      if (attachmentId) removeAttachment(attachmentId);
      return drop();
    }
    // Runs after the deletion has succeeded, so until then the line stays visible and part of the
    // total.
    const callback = () => {
      drop();
      onDeleted(id);
    };
    return dispatch(deleteClaimDetails({ category, id, callback }));
  };
  // The check gets only what is added to the earlier claim: with 1,000,000 claimed and a new total
  // of 1,500,000 the amount is 500,000. The backend receives all lines, not just the changed ones.
  const save = () =>
    submit({
      total,
      amount: increase(total, claimed),
      removedAttachments,
      send: (callback) =>
        submitBenovaClaims({
          type: category,
          formData: items.map(saveable),
          removedAttachments,
          callback,
        }),
    });
  // Saving needs every line complete and at least one difference from the saved claim. The first
  // line has no remove button, so the form keeps at least one line.
  return (
    <ClaimFrame
      {...form}
      canSubmit={items.length > 0 && items.every(isComplete) && !areSame(items, saved ?? [])}
      onSubmit={save}
    >
      {rows.map((row, at) => (
        <Card key={row.key}>
          {at > 0 && canChange && (
            <View style={styles.end}>
              <Button plain danger onPress={() => remove(row)}>
                {t('general.remove')}
              </Button>
            </View>
          )}
          <ClaimItemForm
            item={row.item}
            relationships={relationships}
            isEditable={canChange}
            onChange={(changes) => change(row.key, changes)}
            onRemoveAttachment={removeAttachment}
          />
        </Card>
      ))}
      {canChange && people.progress === 'failed' && <Failed small onReload={people.onReload} />}
      {canChange && (
        <Button
          disabled={!other}
          onPress={() =>
            other &&
            setRows([...rows, rowOf({ relationship: other.codeName, name: other.name, ...blank })])
          }
        >
          {`+ ${t('claims.form.add_another_item')}`}
        </Button>
      )}
    </ClaimFrame>
  );
}

const styles = StyleSheet.create({
  end: { alignItems: 'flex-end', marginTop: -8 },
});
