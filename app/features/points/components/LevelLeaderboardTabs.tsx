import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Tabs } from '@/components/layout/Tabs';
import { SwipeAside } from '@/components/motion/SwipeAside';

import type { PointLeaderboard } from '../types';
import { LevelPodium } from './LevelPodium';

/** One tab per level. The content scrolls with the page, so it does not use the panels of `Tabs`. */
export function LevelLeaderboardTabs({ leaderboard }: { leaderboard: PointLeaderboard }) {
  const { pointLevels: levels = [], ...session } = leaderboard;
  const [chosen, setChosen] = useState(0);
  // A reload may bring fewer levels.
  const at = Math.min(chosen, levels.length - 1);
  const tabs = useMemo(
    () =>
      levels.map(({ level, imageUrl }, key) => ({
        key: String(key),
        title: level,
        icon: imageUrl,
      })),
    [levels],
  );
  const turn = useCallback(
    (by: number) => setChosen(Math.max(0, Math.min(at + by, levels.length - 1))),
    [at, levels.length],
  );
  if (levels.length === 0) return null;
  return (
    <View style={styles.board}>
      <View>
        <Tabs tabs={tabs} selected={String(at)} onSelect={(key) => setChosen(Number(key))} />
      </View>
      {/* Not around the tabs: on an iPhone, whoever moves their row would turn the page, too. */}
      <SwipeAside onTurn={turn}>
        <LevelPodium level={levels[at]} {...session} />
      </SwipeAside>
    </View>
  );
}

const styles = StyleSheet.create({
  board: { gap: 20 },
});
