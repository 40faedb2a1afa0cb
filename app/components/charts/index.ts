import { lazyComponent } from '../loading/lazy-component';
import { ChartPlaceholder } from './ChartPlaceholder';

// One bundle for all charts: code that several lazy parts share would load before the first screen.
const drawings = () => import('./drawings');

export const PieChart = lazyComponent(async () => ({ default: (await drawings()).PieChart }));
export const BarChart = lazyComponent(
  async () => ({ default: (await drawings()).BarChart }),
  ChartPlaceholder,
);
export const LineChart = lazyComponent(
  async () => ({ default: (await drawings()).LineChart }),
  ChartPlaceholder,
);
