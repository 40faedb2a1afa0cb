/*
 * Turns values into the slices of a ring or a full pie. `pie` works out the angles, `arc` makes
 * paths around the point 0, 0, and the group moves them to the middle of the square. A screen
 * reader gets one image that is described by all keys and values.
 */
import { arc, pie, type PieArcDatum } from 'd3-shape';
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { G, LinearGradient, Path, Stop } from 'react-native-svg';

import { Colors } from '@/core/theme';

import { colorAt } from './colors';

interface ChartValue {
  key: string;
  value: number;
}

interface Props {
  values: ChartValue[];
  size: number;
  /** The share of its radius that stays empty: 0 for a full pie. */
  hole: number;
}

export function PieChart({ values, size, hole }: Props) {
  // The gradient is looked up by this id, so each chart needs its own.
  const first = useId();
  const middle = size / 2;
  // At the very edge, browsers cut off what falls between two pixels.
  const radius = middle - 1;
  // `sort(null)` keeps the slices in the order of `values`; by default d3 puts the largest first.
  const slices = pie<ChartValue>()
    .value(({ value }) => value)
    .sort(null)(values);
  const shape = arc<PieArcDatum<ChartValue>>()
    .innerRadius(radius * hole)
    .outerRadius(radius);
  const description = values.map(({ key, value }) => `${key} ${value}`).join(', ');
  return (
    <View accessible role="img" aria-label={description}>
      <Svg width={size} height={size}>
        <LinearGradient id={first} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={Colors.PRIMARY_COLOR} />
          <Stop offset="1" stopColor={Colors.GRADIENT_BELORA_ROYAL_BLUE} />
        </LinearGradient>
        <G x={middle} y={middle}>
          {slices.map((slice, at) => (
            <Path
              key={at}
              d={shape(slice) ?? ''}
              fill={at === 0 ? `url(#${first})` : colorAt(at)}
            />
          ))}
        </G>
      </Svg>
    </View>
  );
}
