/*
 * Draws the bar with the four tabs that steer the web page from the app. It holds no state: the
 * parent passes the selected tab and the unread flag, and a tap only hands the tab back. The
 * highlight moves when the parent passes a new `selected`, not with the tap itself.
 */
import { Image, StyleSheet, View } from 'react-native';

import { currentState } from '@/components/buttons/chosen';
import { Tappable } from '@/components/buttons/Tappable';
import { useLowerEdge } from '@/components/layout/lower-edge';
import { Appearing } from '@/components/motion/Appearing';
import { SecondaryText } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';

import type { Tab } from '../tabs';

interface Props {
  selected: Tab;
  hasUnreadMessages: boolean;
  onSelect: (tab: Tab) => void;
}

const { ic_news, ic_post, ic_communities, ic_inbox } = Images.icons.general;
/**
 * The order here is the order on the screen. `name` is both the visible text and the label that is
 * read aloud.
 */
const tabs: { tab: Tab; name: string; icon: number }[] = [
  { tab: 'feed', name: 'Feed', icon: ic_news },
  { tab: 'post', name: 'Post', icon: ic_post },
  { tab: 'communities', name: 'Communities', icon: ic_communities },
  { tab: 'inbox', name: 'Inbox', icon: ic_inbox },
];

export function SocialMediaTabBar({ selected, hasUnreadMessages, onSelect }: Props) {
  // The larger value wins: a lower edge of 34 gives a padding of 34, and an edge of 0 still gives
  // 8.
  const bottom = useLowerEdge();
  return (
    <Appearing style={[styles.bar, { paddingBottom: Math.max(bottom, 8) }]}>
      {tabs.map(({ tab, name, icon }) => {
        const color = tab === selected ? Colors.PRIMARY_COLOR : Colors.TEXT_ASH;
        // The dot is purely visual, so the label below also says "unread".
        const isUnread = tab === 'inbox' && hasUnreadMessages;
        return (
          <Tappable
            key={tab}
            aria-label={isUnread ? `${name}, unread` : name}
            {...currentState(tab === selected, 'page')}
            disabled={tab === selected}
            onPress={() => onSelect(tab)}
            style={styles.tab}
          >
            <View>
              <Image source={icon} style={[styles.icon, { tintColor: color }]} />
              {isUnread && <View style={styles.dot} />}
            </View>
            <SecondaryText
              weight={tab === selected ? 'bold' : 'medium'}
              align="center"
              style={{ color }}
            >
              {name}
            </SecondaryText>
          </Tappable>
        );
      })}
    </Appearing>
  );
}

/**
 * The shadow appends 0F to the colour as its alpha, 15 of 255 or about 6 percent. This needs
 * PRIMARY_COLOR to be a hex colour of six digits.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingTop: 8,
    paddingHorizontal: 8,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
    boxShadow: `0 -4px 16px ${Colors.PRIMARY_COLOR}0F`,
  },
  tab: { flex: 1, alignItems: 'center', gap: 4, minHeight: 52, paddingTop: 6 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  dot: {
    position: 'absolute',
    top: -1,
    right: -3,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: Colors.ERROR_RED_COLOR,
  },
});
