/*
 * Shows one certificate with a button to edit it; which certificate that is stays with the caller,
 * through `onEditPress`.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Caption, Text } from '@/components/text/Typography';
import { wordsOf } from '@/core/format';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  name: string;
  organization: string;
  onEditPress: () => void;
}

/**
 * The label joins the word for editing with the name, as in 'Edit Coach', so that the buttons of
 * several rows can be told apart.
 */
export function CertificateRow({ name, organization, onEditPress }: Props) {
  const t = useTexts();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Caption weight="bold">{name}</Caption>
        <Text color={Colors.TEXT_ASH}>{organization}</Text>
      </View>
      <IconButton
        label={wordsOf(t('general.edit'), name)}
        icon={Images.icons.general.ic_edit}
        color={Colors.PRIMARY_COLOR}
        onPress={onEditPress}
      />
    </View>
  );
}

/**
 * The texts take the free width, so a long name wraps and does not push the button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  texts: { flex: 1, gap: 2 },
});
