/*
 * Draws a curve for each series in the frame from `Axes`, with one point scale for the curves and
 * the labels below them.
 */
import { scalePoint } from 'd3-scale';
import { curveMonotoneX, line } from 'd3-shape';
import { Path } from 'react-native-svg';

import { Axes, type SeriesProps } from './axes';
import { colorAt } from './colors';

/** A smooth line for each series. */
export function LineChart({ labels, series }: SeriesProps) {
  // Keyed by index, so equal labels stay apart. A frame from 33 to 300 places the points from 45
  // to 288.
  const places = (left: number, right: number) =>
    scalePoint<number>()
      .domain(labels.keys())
      .range([left + 12, right - 12]);
  return (
    <Axes
      labels={labels}
      series={series}
      xOf={(at, { left, right }) => places(left, right)(at) ?? 0}
    >
      {({ left, right, y }) => {
        const x = places(left, right);
        // The monotone curve passes through every point without swinging past its neighbours, so
        // it does not dip below 0 between two zeros.
        const path = line<number>()
          .x((_, at) => x(at) ?? 0)
          .y(y)
          .curve(curveMonotoneX);
        return series.map(({ values }, nth) => (
          <Path
            key={nth}
            d={path(values) ?? ''}
            fill="none"
            stroke={colorAt(nth)}
            strokeWidth={2.5}
            strokeLinecap="round"
          />
        ));
      }}
    </Axes>
  );
}
