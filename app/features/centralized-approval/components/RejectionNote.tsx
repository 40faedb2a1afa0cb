import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Leaving } from '@/components/motion/leaving';
import { useDraft } from '@/components/overlays/use-draft';
import { Caption, Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ApprovalItem } from '../types';

interface Props {
  question: string;
  /** The name of the employee who made the request. */
  about: string;
  /** Notes that were not sent, by request. */
  kept: Map<ApprovalItem['subjectId'], string>;
  id: ApprovalItem['subjectId'];
  onChange: (note: string) => void;
}

export function RejectionNote({ question, about, kept, id, onChange }: Props) {
  const t = useTexts();
  const [note, setNote] = useDraft(kept, id, '');
  const isLeaving = useContext(Leaving);
  const change = (text: string) => {
    setNote(text);
    // An iPhone corrects the last word when the field loses the focus: an answered question must not come back.
    if (!isLeaving) onChange(text);
  };
  return (
    <>
      <Title weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
        {question}
      </Title>
      <Caption align="center" color={Colors.TEXT_ASH}>
        {about}
      </Caption>
      <View style={styles.note}>
        <Field label="Notes" required>
          <CustomTextInput
            value={note}
            onChangeText={change}
            placeholder={t('general.type_notes_here')}
          />
        </Field>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // The alert scrolls, and would cut off the focus ring of the field.
  note: { paddingHorizontal: 4, paddingBottom: 4 },
});
