import { View } from 'react-native';

import type { SeriesProps } from './axes';
import { HEIGHT } from './height';
import { Legend } from './Legend';

/** Takes the room of a chart until its code is there. */
export const ChartPlaceholder = ({ series }: SeriesProps) => (
  <View>
    {series.length > 0 && <View style={{ height: HEIGHT }} />}
    <Legend entries={series.map(({ name }) => name)} />
  </View>
);
