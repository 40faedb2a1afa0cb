import { memo, useCallback, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { browserStyle, Colors } from '@/core/theme';

import { Pressable } from '../buttons/Pressable';
import { SwipeAside } from '../motion/SwipeAside';
import { Picture } from '../pictures/Picture';
import { Caption } from '../text/Typography';
import { useWideBox } from './Column';
import { LowerEdge } from './lower-edge';
import { sideways } from './sideways';
import { useScrollToChosen } from './use-scroll-to-chosen';

interface Props<Key extends string> {
  /** The address of an icon stands above the title. */
  tabs: { key: Key; title: string; icon?: string }[];
  selected: Key;
  onSelect: (key: Key) => void;
  /** Draws what belongs to a tab when it is first chosen, and keeps it. Without it the bar stands alone. */
  children?: (key: Key) => ReactNode;
}

export function Tabs<Key extends string>({ tabs, selected, onSelect, children }: Props<Key>) {
  return (
    <>
      <View style={children && styles.page}>
        <TabBar tabs={tabs} selected={selected} onSelect={onSelect} />
      </View>
      {children && (
        <Panels tabs={tabs} selected={selected} onSelect={onSelect}>
          {children}
        </Panels>
      )}
    </>
  );
}

/** Up to this many tabs share the width. More are as wide as their titles, and scroll. */
const FITTING = 3;

function TabBar<Key extends string>({ tabs, selected, onSelect }: Props<Key>) {
  const { row, place } = useScrollToChosen(selected);
  const areFitting = tabs.length <= FITTING;
  return (
    <ScrollView
      {...sideways}
      ref={row}
      role="tablist"
      style={styles.bar}
      contentContainerStyle={[styles.titles, areFitting && styles.fitting]}
    >
      {tabs.map(({ key, title, icon }) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={key === selected}
          onPress={() => onSelect(key)}
          onLayout={(event) => place(key, event)}
          style={[styles.tab, areFitting && styles.share, key === selected && styles.selected]}
        >
          {icon && (
            <View style={[styles.icon, key !== selected && styles.resting]}>
              <Picture source={icon} />
            </View>
          )}
          <Caption
            weight="bold"
            align="center"
            color={key === selected ? Colors.PRIMARY_COLOR : Colors.TEXT_ASH}
          >
            {title}
          </Caption>
        </Pressable>
      ))}
    </ScrollView>
  );
}

function Panels<Key extends string>({ tabs, selected, onSelect, children }: Props<Key>) {
  const [shown, setShown] = useState([selected]);
  if (!shown.includes(selected)) setShown([...shown, selected]);
  const wide = useWideBox();
  const turn = useCallback(
    (by: number) => {
      const next = tabs[tabs.findIndex(({ key }) => key === selected) + by];
      if (next) onSelect(next.key);
    },
    [tabs, selected, onSelect],
  );
  return (
    <SwipeAside onTurn={turn} style={[styles.panels, wide]}>
      {tabs
        .filter(({ key }) => shown.includes(key))
        .map(({ key }) => (
          <View
            key={key}
            role="tabpanel"
            // Else phones would build the panel anew whenever it is hidden or shown, and lists start at their top.
            collapsable={false}
            aria-hidden={key !== selected}
            pointerEvents={key === selected ? 'auto' : 'none'}
            style={[StyleSheet.absoluteFill, wide, key !== selected && styles.hidden]}
          >
            <LowerEdge>
              <Panel isShown={key === selected} draw={() => children?.(key)} />
            </LowerEdge>
          </View>
        ))}
    </SwipeAside>
  );
}

/** A hidden panel is not redrawn until it shows again. */
const Panel = memo(
  ({ draw }: { isShown: boolean; draw: () => ReactNode }) => draw(),
  (_, { isShown }) => !isShown,
);
Panel.displayName = 'Panel';

const styles = StyleSheet.create({
  page: { marginTop: 8, marginHorizontal: 20 },
  bar: { flexGrow: 0 },
  titles: {
    flexGrow: 1,
    borderBottomWidth: 1,
    borderBottomColor: Colors.LIGHT_LINE_DISABLED_COLOR,
  },
  fitting: { width: '100%' },
  share: { flex: 1, paddingHorizontal: 4 },
  tab: {
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    marginBottom: -1,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: Colors.PRIMARY_COLOR },
  icon: { alignSelf: 'center', width: 30, height: 30, marginBottom: 4 },
  resting: { opacity: 0.5 },
  panels: { flex: 1 },
  // A hidden tab keeps its size and scroll position. In browsers, `visibility` keeps it out of reach of the Tab key.
  hidden: { opacity: 0, zIndex: -1, ...browserStyle({ visibility: 'hidden' }) },
});
