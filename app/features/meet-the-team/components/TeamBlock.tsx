/*
 * Draws the blocks that fill the cards of the team page, for units as well as support teams.
 * `TeamBlocks` stacks the blocks of one card, with a line between neighbours or a "no data" text
 * if there are none. `TeamBlock` shows a title, and optionally a name, a head and a row with the
 * members. `TeamBlockPlaceholder` shares the outer style of the real block, so both keep the same
 * gap and minimum height.
 */
import { Fragment, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Divider } from '@/components/layout/Divider';
import { PersonRow } from '@/components/lists/PersonRow';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Chevron } from '@/components/pictures/Chevron';
import { UserPhoto } from '@/components/pictures/UserPhoto';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { OrganizationPerson } from '../types';

interface Props {
  title: string;
  name?: string;
  head?: OrganizationPerson;
  members?: { id: string; name: string }[];
  /** Shows the member's name if there is only one. */
  namesOnlyMember?: boolean;
  /**
   * Without it the block is disabled, has no button role and leaves out the whole members row,
   * even if `members` is filled.
   */
  onPress?: () => void;
}

/** A unit or a support team in a card. A tap opens its members. */
export function TeamBlock({ title, name, head, members = [], ...props }: Props) {
  const { namesOnlyMember, onPress } = props;
  // Stays undefined if there are no members or the caller did not ask for the name. The count text
  // is then empty, but its `flex: 1` still pushes the chevron to the right edge.
  const only = namesOnlyMember ? members[0]?.name : undefined;
  return (
    <Tappable
      role={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={styles.block}
    >
      <View>
        <Caption weight="bold">{title}</Caption>
        {!!name && <Caption color={Colors.TEXT_ASH}>{name}</Caption>}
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
    </Tappable>
  );
}

/** Draws lines between the blocks. Directors and guests have none, and see "no data". */
export function TeamBlocks({ children }: { children: ReactElement[] }) {
  const t = useTexts();
  if (children.length === 0)
    return <Caption color={Colors.TEXT_ASH}>{t('general.no_data')}</Caption>;
  // The fragment takes over the key of its block, so each child needs a key of its own. A divider
  // goes before every block but the first: three blocks get two lines.
  return (
    <View style={styles.blocks}>
      {children.map((block, at) => (
        <Fragment key={block.key}>
          {at > 0 && <Divider />}
          {block}
        </Fragment>
      ))}
    </View>
  );
}

interface PlaceholderProps {
  hasName?: boolean;
  hasHead?: boolean;
}

/** Shown while a block loads. */
export const TeamBlockPlaceholder = ({ hasName, hasHead }: PlaceholderProps) => (
  <SkeletonLoader>
    <View style={styles.block}>
      <View>
        {'title'}
        {hasName && 'name'}
      </View>
      {hasHead && <View style={styles.head} />}
      <View style={styles.faces} />
    </View>
  </SkeletonLoader>
);

/**
 * How far each photo slides over the one before it. The row has the same amount as left padding,
 * which cancels the negative margin of the first photo and keeps it inside the block.
 */
const OVERLAP = 10;

const styles = StyleSheet.create({
  blocks: { gap: 12 },
  block: { gap: 12, minHeight: 44 },
  members: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  photos: { flexDirection: 'row', paddingLeft: OVERLAP },
  photo: {
    marginLeft: -OVERLAP,
    borderWidth: 2,
    borderRadius: 18,
    borderColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  count: { flex: 1, color: Colors.TEXT_ASH },
  head: { width: 44, height: 44, borderRadius: 22 },
  faces: { width: 120, height: 36, borderRadius: 18 },
});
