/*
 * Surrounds a drawing with what the charts share: the measured width, the vertical scale, grid
 * lines, labels and legend. The caller passes `xOf` and a function as children, and both get the
 * same `frame`, so labels and drawing agree. Once the layout is known, its width replaces the
 * first guess and everything is drawn again.
 */
import { scaleLinear, type ScaleLinear } from 'd3-scale';
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { G, Line, Text } from 'react-native-svg';

import { Colors, Metrics } from '@/core/theme';

import { HEIGHT } from './height';
import { Legend } from './Legend';

export interface Series {
  name: string;
  /** One value for every label. */
  values: number[];
}

export interface SeriesProps {
  labels: string[];
  series: Series[];
}

interface Frame {
  left: number;
  right: number;
  /** Where a value lies. */
  y: ScaleLinear<number, number>;
}

interface Props extends SeriesProps {
  /** What the legend lists, if that is more than what is drawn. */
  names?: string[];
  /** The middle of a label's place. */
  xOf: (at: number, frame: Frame) => number;
  children: (frame: Frame) => ReactNode;
}

/** The lines, figures and labels around a drawing, with its legend below. */
export function Axes({ labels, series, xOf, children, ...props }: Props) {
  const { names = series.map(({ name }) => name) } = props;
  // A guess until the first layout; a measured width of 0 is ignored and the last one kept.
  const [width, setWidth] = useState(Metrics.screenWidth * 0.8);
  // Has to stay below `useState`, as hooks must run in every render, with or without series.
  if (series.length === 0) return <Legend entries={[]} />;
  // The 1 keeps the scale usable when all values are 0, or when there are none and `Math.max`
  // would give -Infinity.
  const highest = Math.max(1, ...series.flatMap(({ values }) => values));
  const bottom = labels.some(Boolean) ? 24 : 8;
  // Svg counts downwards, so the range is reversed: with labels, 0 lies at 176 and the top at 10.
  // `nice` rounds a highest value of 87 up to 100.
  const y = scaleLinear()
    .domain([0, highest])
    .nice(4)
    .range([HEIGHT - bottom, 10]);
  // A highest value of 1 would also get ticks such as 0.2; only 0 and 1 remain.
  const ticks = y.ticks(4).filter(Number.isInteger);
  // The last tick is the largest: "100" makes the left edge 12 + 7 * 3 = 33.
  const frame = { left: 12 + 7 * String(ticks.at(-1)).length, right: width, y };
  const description = series.map(({ name, values }) => `${name}: ${values.join(', ')}`).join('. ');
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
      {/* On phones, a drawing itself has no name. */}
      <View accessible role="img" aria-label={description}>
        <Svg width={width} height={HEIGHT}>
          {ticks.map((tick) => (
            <G key={tick}>
              <Line
                x1={frame.left}
                x2={width}
                y1={y(tick)}
                y2={y(tick)}
                stroke={Colors.CARD_BORDER_COLOR}
              />
              <Text {...label} x={frame.left - 6} y={y(tick) + 4} textAnchor="end">
                {tick}
              </Text>
            </G>
          ))}
          {children(frame)}
          {labels.map((name, at) => (
            <Text key={at} {...label} x={xOf(at, frame)} y={HEIGHT - 6} textAnchor="middle">
              {name}
            </Text>
          ))}
        </Svg>
      </View>
      <Legend entries={names} drawn={series.length} />
    </View>
  );
}

const label = { fontSize: 11, fontFamily: 'BeloraBook', fill: Colors.TEXT_ASH };
