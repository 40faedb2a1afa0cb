import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { UserPhoto } from '../pictures/UserPhoto';
import { Caption, Text } from '../text/Typography';

interface Props {
  id?: string;
  name?: string;
  /** Stand below the name: a title, a department. */
  lines?: (string | undefined)[];
  /** Stand at the end of the row: buttons, a checkbox, a rank. */
  children?: ReactNode;
}

/** A colleague among others, inside a card or a list with lines. */
export const PersonRow = ({ id, name, lines = [], children }: Props) => (
  <View style={styles.row}>
    <UserPhoto id={id} name={name} />
    <View style={styles.texts}>
      <Caption weight="bold" numberOfLines={2}>
        {name}
      </Caption>
      {lines.map(
        (line, at) =>
          !!line && (
            <Text key={at} numberOfLines={1} color={Colors.TEXT_ASH}>
              {line}
            </Text>
          ),
      )}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
