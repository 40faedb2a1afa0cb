/*
 * Draws a tinted box with a small icon on the left and a line of information beside it.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';

interface Props {
  title: string;
  icon?: ImageSourcePropType;
}

/** Something to know, beside its icon. */
export const InfoTitleCard = ({ title, icon = Images.icons.complaint.ic_info }: Props) => (
  <View style={styles.box}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.words}>{title}</Text>
  </View>
);

/**
 * The tint recolours whatever icon is passed, so its own colours are lost. The flex on the words
 * makes a long text wrap beside the icon instead of running out of the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  icon: { width: 20, height: 20, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  words: { flex: 1 },
});
