/*
 * Shows a person icon with the number of people, in a small grey or a larger coloured form for
 * titles.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Caption, Subtitle } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  of?: number;
  /** Uses the text size of a title. */
  isTitle?: boolean;
}

/** How many people a room holds. */
export function Capacity({ of: people, isTitle }: Props) {
  const t = useTexts();
  // Only a missing number hides the component. A capacity of 0 is still shown.
  if (people === undefined) return null;
  const label = `${t('meeting_rooms.meeting_detail.capacity')} ${people}`;
  const color = isTitle ? Colors.PRIMARY_COLOR : Colors.TEXT_ASH;
  const size = isTitle ? 20 : 16;
  const Count = isTitle ? Subtitle : Caption;
  // `accessible` makes icon and number one element for screen readers, which then read the label
  // with the word for capacity instead of a bare number.
  return (
    <View accessible role="img" aria-label={label} style={styles.capacity}>
      <Image
        source={Images.icons.general.ic_user}
        style={{ width: size, height: size, tintColor: color }}
      />
      <Count weight={isTitle ? 'bold' : 'normal'} color={color}>
        {people}
      </Count>
    </View>
  );
}

const styles = StyleSheet.create({
  capacity: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
