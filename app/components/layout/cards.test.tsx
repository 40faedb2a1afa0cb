/*
 * Checks several small components of different folders, each drawn alone and judged by what a user
 * can see, press or hear. One app is started for the whole file, and each test shows its own
 * content in it. Expected texts and sizes are written out, so a changed rule shows up as a changed
 * row or string.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { startApp } from '@/main/testing';

import { SummaryTilesCard } from '../charts/SummaryTilesCard';
import { Pagination } from '../lists/Pagination';
import { SkeletonLoader } from '../loading/SkeletonLoader';
import { ScaledImage } from '../pictures/ScaledImage';
import { StyledText } from '../text/StyledText';
import { Caption } from '../text/Typography';
import { Card } from './Card';
import { CollapsibleCard } from './CollapsibleCard';

const { show } = startApp([]);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a disabled card takes no taps', () => {
  const tapped = jest.fn();
  show(
    <Card disabled onPress={tapped}>
      <Caption>Toba</Caption>
    </Card>,
  );
  press('Toba');
  expect(tapped).not.toHaveBeenCalled();
});

test('a folding card opens and closes', () => {
  show(
    <CollapsibleCard heading="">
      <Caption>body</Caption>
    </CollapsibleCard>,
  );
  expect(screen.queryByText('body')).toBeNull();
  // The empty heading is replaced by N/A, which also names the button.
  press('N/A');
  expect(screen.getByText('body')).toBeVisible();
  press('N/A');
  expect(screen.queryByText('body')).toBeNull();
});

// At most five numbers show, with the current page in the middle where possible. Page 4 of 6 gives
// 2 to 6; page 8 of 9 would reach 10, so the row moves back to 5 to 9. The first three rows expect
// no numbers at all.
test.each([
  [undefined, 1, ''],
  [1, 1, ''],
  [3, 4, ''],
  [5, 5, '1 2 3 4 5'],
  [6, 4, '2 3 4 5 6'],
  [9, 3, '1 2 3 4 5'],
  [9, 5, '3 4 5 6 7'],
  [9, 8, '5 6 7 8 9'],
])('of %p pages, at page %p, the bar shows "%s"', (totalPages, currentPage, shown) => {
  const page = jest.fn();
  const turn = jest.fn();
  const turns = { onClickLeft: turn, onClickRight: turn, onClickPage: page };
  show(<Pagination totalPages={totalPages} currentPage={currentPage} {...turns} />);
  const numbers = screen.queryAllByText(/^\d+$/);
  expect(numbers.map(({ props }) => props.children).join(' ')).toBe(shown);
  if (!shown) return;
  numbers.forEach((number) => fireEvent.press(number));
  // Joining the calls gives this string only if each number passes itself as the single argument,
  // in order.
  expect(page.mock.calls.join(' ')).toBe(shown);
  press('Next');
  // On the last page, as in the row 5 of 5, Next must do nothing.
  expect(turn).toHaveBeenCalledTimes(currentPage === totalPages ? 0 : 1);
});

// The tags overlap on purpose: `c` lies in both and is bold italic, while the closing `b` leaves `
// d` italic. The unknown tag and the lone `<` stay as text.
test('a styled text knows three tags, and leaves all others alone', () => {
  show(<StyledText>{'a <b>b <i>c</b> d</i> <script>e</script> 1 < 2'}</StyledText>);
  expect(screen.getByText('a b c d <script>e</script> 1 < 2')).toBeVisible();
  expect(screen.getByText('b ')).toHaveStyle({ fontFamily: 'BeloraBold' });
  expect(screen.getByText('c')).toHaveStyle({ fontFamily: 'BeloraBoldItalic' });
  expect(screen.getByText(' d')).toHaveStyle({ fontFamily: 'BeloraItalic' });
});

test('a skeleton keeps the sizes, hides the texts, and bears what is missing', () => {
  // Typed as possibly missing, so that the condition below hands the loader an undefined child.
  const name: string | undefined = undefined;
  show(
    <SkeletonLoader>
      <View style={{ width: 44, height: 44 }} />
      {name && <Caption>{name}</Caption>}
      <Caption>Somebody</Caption>
    </SkeletonLoader>,
  );
  const loader = screen.getByRole('progressbar');
  // Elements with a string type are the native ones. The first is the loader itself and is
  // skipped; the bar is expected inside the box that replaces the text.
  const [, picture, text, bar] = loader.findAll(({ type }) => typeof type === 'string');
  expect(picture).toHaveStyle({ width: 44, height: 44 });
  expect(text).toContainElement(bar);
  expect(screen.queryByText('Somebody')).toBeNull();
});

test('tiles show a second value of 0, and lead on where they can', () => {
  const opened = jest.fn();
  show(
    <SummaryTilesCard
      headingText="Members"
      totalValue={0}
      typeText="Permanent"
      typeSecondaryText="MR"
      topLeftText="Submitted"
      topLeftValue={12}
      topLeftSecondaryValue={0}
      topLeftButtonPress={opened}
      topRightValue={3}
      bottomLeftText="Healthy"
    />,
  );
  press('Members');
  fireEvent.press(screen.getByRole('button', { name: /^Submitted/ }));
  expect(opened).toHaveBeenCalled();
  // A single MR, because one tile alone has a second value.
  expect(screen.getAllByText('MR')).toHaveLength(1);
  // `getByText` fails on two matches, so exactly one 0 may be drawn although two values are 0.
  expect(screen.getByText('0')).toBeVisible();
  expect(screen.getByText('N/A')).toBeVisible();
  // A tile with a text but no value is left out.
  expect(screen.queryByText('Healthy')).toBeNull();
});

// The ratio is 600 / 400 = 1.5, so a width of 300 gives a height of 200, and a height of 100 a
// width of 150.
test.each([
  [{ width: 300 }, { width: 300, height: 200 }],
  [{ height: 100 }, { width: 150, height: 100 }],
])('a picture of 600 by 400 in %p takes %p', (given, box) => {
  const room = { uri: 'https://pictures/room.png', label: 'Room', testID: 'box' };
  show(<ScaledImage dynamicHeight {...room} {...given} />);
  // The size is known only from the load event, which the test has to send itself.
  fireEvent(screen.getByRole('image', { name: 'Room' }), 'load', {
    nativeEvent: { source: { width: 600, height: 400 } },
  });
  expect(screen.getByTestId('box')).toHaveStyle(box);
});
