/*
 * Draws one row of a settings list, with an optional picture before its title. Whether
 * `toggleStatus` is given decides between two shapes that share this content: a plain view that
 * ends in a switch, or a tappable row. No state is kept here, so the switch comes to rest where
 * the owner's `toggle` says.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Colors } from '@/core/theme';

import { Tappable } from '../buttons/Tappable';
import { Chevron } from '../pictures/Chevron';
import { Subtitle } from '../text/Typography';
import { ToggleSwitch } from './ToggleSwitch';

interface Props<Id> {
  title: string;
  icon?: ImageSourcePropType;
  onPress?: () => void;
  /** Puts a switch at the end of the row, which then does nothing else. */
  toggleStatus?: (value: boolean, id?: Id) => void;
  /**
   * Left out, it counts as off: `ToggleSwitch` defaults it to false.
   */
  toggle?: boolean;
  /** Handed back by `toggleStatus`. */
  id?: Id;
  testID?: string;
}

export function SettingsListItem<Id = string>({ title, icon, onPress, ...props }: Props<Id>) {
  const { toggleStatus, testID } = props;
  const content = (
    <>
      {icon && <Image source={icon} style={styles.icon} />}
      <Subtitle style={styles.title}>{title}</Subtitle>
    </>
  );
  // Checked first, so a row given both callbacks never calls `onPress`.
  if (toggleStatus)
    return (
      <View testID={testID} style={styles.row}>
        {content}
        <ToggleSwitch
          label={title}
          toggle={props.toggle}
          toggleStatus={toggleStatus}
          id={props.id}
        />
      </View>
    );
  // The wrapper keeps the press event from `onPress`. Without `onPress`, the row gets neither a
  // handler nor a chevron.
  return (
    <Tappable testID={testID} onPress={onPress && (() => onPress())} style={styles.row}>
      {content}
      {onPress && <Chevron to="right" color={Colors.SILVER_COLOR} />}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    gap: 15,
    paddingHorizontal: 15,
    paddingVertical: 4,
    borderRadius: 10,
  },
  icon: { width: 50, height: 50, resizeMode: 'contain' },
  title: { flex: 1, color: Colors.PRIMARY_COLOR },
});
