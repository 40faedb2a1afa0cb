import { lazyComponent } from '../loading/lazy-component';

// One file for all: what several lazy parts share would load before the first screen.
const drawings = () => import('./drawings');

export const PieChart = lazyComponent(async () => ({ default: (await drawings()).PieChart }));
export const BarChart = lazyComponent(async () => ({ default: (await drawings()).BarChart }));
export const LineChart = lazyComponent(async () => ({ default: (await drawings()).LineChart }));
