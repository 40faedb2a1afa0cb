import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { GradientColors } from '@/core/theme';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Grounds that meet look like one, since the colour changes from left to right only. */
export const BlueGround = (props: Props) => (
  <LinearGradient {...props} colors={GradientColors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />
);
