/*
 * Draws one bordered row with a name, up to two grey lines of text, and an edit and a delete
 * button. It holds no state and decides nothing itself: both presses go straight to the callbacks
 * of the parent, which does any confirming.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Caption, Text } from '@/components/text/Typography';
import { wordsOf } from '@/core/format';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  /**
   * Also goes into the labels of both buttons, so that the buttons of different rows can be told
   * apart.
   */
  fullName: string;
  familyRelationship?: string;
  secondaryText?: string;
  onEdit: () => void;
  onDelete: () => void;
  editButtonTestID?: string;
  deleteButtonTestID?: string;
}

export const FamilyListItem = memo(function FamilyListItem(props: Props) {
  const { fullName, familyRelationship, secondaryText } = props;
  const t = useTexts();
  // The `!!` turns an empty string into `false`. React Native accepts text only inside a text
  // component, so a bare empty string must not end up as a child of the `View`.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Caption weight="bold">{fullName}</Caption>
        {!!familyRelationship && <Text color={Colors.TEXT_ASH}>{familyRelationship}</Text>}
        {!!secondaryText && <Text color={Colors.TEXT_ASH}>{secondaryText}</Text>}
      </View>
      <IconButton
        label={wordsOf(t('general.update'), fullName)}
        icon={Images.icons.family_member.ic_edit}
        color={Colors.PRIMARY_COLOR}
        onPress={props.onEdit}
        testID={props.editButtonTestID}
      />
      <IconButton
        label={wordsOf(t('general.delete'), fullName)}
        icon={Images.icons.general.ic_delete}
        color={Colors.ERROR_RED_COLOR}
        onPress={props.onDelete}
        testID={props.deleteButtonTestID}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.CARD_BORDER_COLOR,
  },
  texts: { flex: 1, gap: 2 },
});
