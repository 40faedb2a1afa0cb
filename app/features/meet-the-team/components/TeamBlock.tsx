import { Pressable, StyleSheet, View } from 'react-native';

import { PersonRow } from '@/components/lists/PersonRow';
import { Chevron } from '@/components/pictures/Chevron';
import { UserPhoto } from '@/components/pictures/UserPhoto';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

import type { OrganizationPerson } from '../types';

interface Props {
  title: string;
  name?: string;
  head?: OrganizationPerson;
  members?: { id: string; name: string }[];
  /** Says who it is where there is but one. */
  namesOnlyMember?: boolean;
  onPress?: () => void;
}

/** A unit or a support team among others; a tap leads to its members. */
export function TeamBlock({ title, name, head, members = [], ...props }: Props) {
  const { namesOnlyMember, onPress } = props;
  const only = namesOnlyMember ? members[0]?.name : undefined;
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.block, pressed && styles.pressed]}
    >
      <View>
        <Caption weight="bold">{title}</Caption>
        {!!name && <Caption style={styles.faint}>{name}</Caption>}
      </View>
      {head && <PersonRow id={head.id} name={head.name} lines={[head.title]} />}
      {onPress && (
        <View style={styles.members}>
          <View style={styles.photos}>
            {members.slice(0, 5).map((member) => (
              <View key={member.id} style={styles.photo}>
                <UserPhoto {...member} size={32} />
              </View>
            ))}
          </View>
          <Text numberOfLines={1} style={styles.count}>
            {members.length > 1 ? `${members.length} Members` : only}
          </Text>
          <Chevron to="right" size={14} />
        </View>
      )}
    </Pressable>
  );
}

const OVERLAP = 10;

const styles = StyleSheet.create({
  block: { gap: 12, minHeight: 44 },
  pressed: { opacity: 0.7 },
  faint: { color: Colors.TEXT_ASH },
  members: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  photos: { flexDirection: 'row', paddingLeft: OVERLAP },
  photo: {
    marginLeft: -OVERLAP,
    borderWidth: 2,
    borderRadius: 18,
    borderColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  count: { flex: 1, color: Colors.TEXT_ASH },
});
