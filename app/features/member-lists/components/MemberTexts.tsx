/*
 * Stacks a name of at most two lines above its details. The index is the key, so equal details,
 * such as two "N/A" lines, do not clash.
 */
import { StyleSheet, View } from 'react-native';

import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  name: string;
  /** The lines below the name. */
  details: string[];
}

export const MemberTexts = ({ name, details }: Props) => (
  <View style={styles.texts}>
    <Caption weight="bold" numberOfLines={2}>
      {name}
    </Caption>
    {details.map((detail, at) => (
      <Text key={at} color={Colors.TEXT_ASH}>
        {detail}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
});
