/*
 * Draws grouped bars inside the frame that `Axes` supplies. `Axes` measures the width and owns the
 * vertical scale, while the bands made here place both the labels and the bars.
 */
import { scaleBand } from 'd3-scale';
import { Rect } from 'react-native-svg';

import { Axes, type SeriesProps } from './axes';
import { colorAt } from './colors';

/** A group of bars for every label, with one of the first two series each. The legend names them all. */
export function BarChart({ labels, series: all }: SeriesProps) {
  // This cut also shapes the vertical scale, which `Axes` takes from the series it is given.
  const series = all.slice(0, 2);
  // Bands are keyed by index, so two equal labels keep separate places.
  const places = (left: number, right: number) =>
    scaleBand<number>()
      .domain(labels.keys())
      .range([left, right])
      .paddingInner(0.3)
      .paddingOuter(0.15);
  return (
    <Axes
      labels={labels}
      series={series}
      names={all.map(({ name }) => name)}
      xOf={(at, { left, right }) => {
        const x = places(left, right);
        return (x(at) ?? 0) + x.bandwidth() / 2;
      }}
    >
      {({ left, right, y }) => {
        const x = places(left, right);
        // A band of 60 with two series gives bars of 24 and a margin of (60 - 48) / 2 = 6 at each
        // side.
        const width = Math.min(24, x.bandwidth() / series.length);
        const margin = (x.bandwidth() - width * series.length) / 2;
        return series.map(({ values }, nth) =>
          values.map((value, at) => (
            <Rect
              key={`${nth} ${at}`}
              x={(x(at) ?? 0) + margin + nth * width + 1}
              y={y(value)}
              width={width - 2}
              height={y(0) - y(value)}
              rx={Math.min(4, width / 4)}
              fill={colorAt(nth)}
            />
          )),
        );
      }}
    </Axes>
  );
}
