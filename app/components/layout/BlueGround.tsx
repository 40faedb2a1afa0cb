import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { GradientColors } from '@/core/theme';

import { useBeside } from './Column';

interface Props {
  children?: ReactNode;
  /** Its padding at the sides belongs to the room beside the column. */
  style?: StyleProp<ViewStyle>;
}

/** Fills the window from side to side. Two that meet look like one, since the colour changes in that direction only. */
export function BlueGround({ children, style }: Props) {
  const beside = useBeside();
  return (
    <LinearGradient
      colors={GradientColors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[style, { marginHorizontal: -beside, paddingHorizontal: beside }]}
    >
      {children}
    </LinearGradient>
  );
}
