import { features } from './features';
import { notAvailableYet } from './not-available-yet';

test('each screen is mounted once, and no mounted one is said to be missing', () => {
  const names = [
    ...features.flatMap(({ screens = {} }) => Object.keys(screens)),
    ...notAvailableYet,
  ];
  expect(names.filter((name, at) => names.indexOf(name) !== at)).toEqual([]);
});
