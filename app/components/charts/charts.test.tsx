/*
 * Checks when the donut card shows a percentage and when it draws a ring. Each case opens the card
 * by its heading, then looks at the legend, the text that ends in a percent sign and the image.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '@/main/testing';

import { PieChart } from './';
import { DonutChartCard } from './DonutChartCard';

const { show } = startApp([]);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// The drawing itself is loaded when it is first needed.
beforeAll(() => PieChart.preload());

// Each row holds a name, the values, the total and the expected percentage, `undefined` for none.
test.each([
  ['30 of 40', [30, 10], 40, '75%'],
  ['no total', [30, 10], undefined, undefined],
  ['a total of 0', [30, 10], 0, undefined],
  ['three values', [30, 5, 5], 40, undefined],
  ['only zeros', [0, 0], 40, undefined],
])('a ring of %s says %s in its middle', async (_, values, total, share) => {
  const entries = values.map((value, at) => ({ key: `key ${at}`, value }));
  show(<DonutChartCard title="Today" values={entries} total={total} showCount={false} />);
  press('Today');
  // Lets pending promises settle, so the lazy ring is there before the checks.
  await act(async () => {});
  expect(screen.getByText(`key 1 : ${values[1]}`)).toBeVisible();
  // The number and its sign are two children, hence the join.
  expect(screen.queryAllByText(/%$/).map(({ props }) => props.children.join(''))).toEqual(
    share ? [share] : [],
  );
  const isDrawn = values.some((value) => value > 0);
  const drawings = screen.queryAllByRole('img', { name: /^key 0 \d+, key 1 \d+/ });
  expect(drawings).toHaveLength(isDrawn ? 1 : 0);
});
