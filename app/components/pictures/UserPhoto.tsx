import { StyleSheet, View } from 'react-native';

import { useUserPhoto } from '@/core/session/use-user-photo';
import { Colors, Images } from '@/core/theme';

import { Caption } from '../text/Typography';
import { Picture } from './Picture';

interface Props {
  id?: string;
  /** Its first letters stand there until the photo comes, or when there is none. */
  name?: string;
  size?: number;
  /** Shows round corners in place of a circle. */
  square?: boolean;
}

const initialsOf = (name: string) =>
  name
    .split(/\s+/)
    .slice(0, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('');

/** A colleague's photo. Their name stands beside it, so screen readers pass it by. */
export function UserPhoto({ id, name = '', size = 44, square }: Props) {
  const photo = useUserPhoto(id);
  const initials = initialsOf(name);
  return (
    <View
      aria-hidden
      style={[styles.frame, { width: size, height: size, borderRadius: square ? 10 : size / 2 }]}
    >
      {initials !== '' && (
        <Caption weight="bold" style={[styles.initials, { fontSize: size * 0.36 }]}>
          {initials}
        </Caption>
      )}
      <Picture
        source={photo}
        placeholder={initials ? undefined : Images.place_holders.profile.dp}
        fit="cover"
        ground="transparent"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  initials: { lineHeight: undefined, color: Colors.PRIMARY_COLOR },
});
