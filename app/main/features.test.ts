/*
 * Checks that no screen name is registered twice, within a feature or across them.
 */
import { features } from './features';

test('each screen is mounted once', () => {
  const names = features.flatMap(({ screens = {} }) => Object.keys(screens));
  // Keeps the repeats only: `['A', 'B', 'A']` gives `['A']`, so a failure names the screen.
  expect(names.filter((name, at) => names.indexOf(name) !== at)).toEqual([]);
});
