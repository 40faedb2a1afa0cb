/*
 * Runs the sheets inside a started app, with a fixed clock and mocked platform services. The first
 * part opens sheets straight through the store and checks days, times, closing and the order of
 * closing and telling. The last two groups go through the hooks that pick a file or a photo, and
 * follow their promise from the tap on Upload to its result, including refused permissions and a
 * sheet closed without a choice.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { pressBack } from '@/core/navigation/navigation';
import { showBottomSheet, type SheetConfig, type SheetData } from '@/core/overlay-actions';
import { startApp } from '@/main/testing';
import { files } from '@/platform/files';
import { photo } from '@/platform/files/fake';
import type { PickedFile } from '@/platform/files/types';
import { permissions } from '@/platform/permissions';
import { phoneSettings } from '@/platform/phone-settings';
import { systemAlert } from '@/platform/system-alert';
import { wakeAt } from '@/today/testing';

import { Button } from '../buttons/Button';
import { useFilePicker, type ChosenFile } from '../fields/use-file-picker';
import { usePhotoPicker } from '../fields/use-photo-picker';
import { Text } from '../text/Typography';
import { ownSheets } from './sheet-contents';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * The type parameter ties `data` to the kind of sheet. The id is 'one', which some tests reuse on
 * purpose to replace a sheet by another of the same name.
 */
function openSheet<Type extends keyof SheetData>(
  type: Type,
  data: SheetData[Type],
  config: Omit<SheetConfig, 'type'> = {},
) {
  const app = startApp([]);
  app.show(<Text>screen</Text>);
  app.dispatch(showBottomSheet('one', { type, ...config }, data));
  return app;
}

// The sheets are loaded lazily. With their code already there, a test can press a button right
// after opening, without waiting.
beforeAll(() => Promise.all(Object.values(ownSheets).map(({ preload }) => preload())));
beforeEach(() => {
  // Clears recorded calls but not answers queued with `mockResolvedValueOnce`: one that a test
  // leaves unused would reach the next test.
  jest.clearAllMocks();
  setClock('2026-03-05T09:00');
});

test('a day is today until another one is picked', () => {
  const onApply = jest.fn();
  // An unreadable date counts like a missing one, so the day applied is that of the clock.
  openSheet('DATE_PICKER', { selectedDate: 'nonsense', onApply });
  press('Apply');
  expect(onApply).toHaveBeenLastCalledWith('2026-03-05');

  openSheet('DATE_PICKER', { onApply });
  press('12 March 2026');
  press('Apply');
  expect(onApply).toHaveBeenLastCalledWith('2026-03-12');
});

// Each row has the data, the buttons pressed in turn and the day that Apply must give. 31 January
// has no counterpart in February 2023, so it becomes the 28th, or the 15th where `maxDate` ends
// there. 2 April would become 2 March, which `minDate` moves up to the 10th.
test.each([
  [
    'the last day of a shorter month',
    { selectedDate: '2023-01-31' },
    ['January', 'Feb'],
    '2023-02-28',
  ],
  [
    'the last day allowed',
    { selectedDate: '2023-01-31', maxDate: '2023-02-15' },
    ['January', 'Feb'],
    '2023-02-15',
  ],
  [
    'the first day allowed',
    { selectedDate: '2024-04-02', minDate: '2024-03-10' },
    ['April', 'Mar'],
    '2024-03-10',
  ],
  ['28 February in a common year', { selectedDate: '2024-02-29' }, ['2024', '2023'], '2023-02-28'],
  [
    'a year of the next page',
    { selectedDate: '2040-05-06' },
    ['2040', 'Next', '2041'],
    '2041-05-06',
  ],
])('a month or a year leads to %s', (_, data, steps, expected) => {
  const onApply = jest.fn();
  openSheet('DATE_PICKER', { ...data, onApply });
  for (const step of steps) press(step);
  press('Apply');
  expect(onApply).toHaveBeenCalledWith(expected);
});

// No day is selected, so the sheet starts on 5 March, which lies just outside either limit.
test.each([{ minDate: '2026-03-06' }, { maxDate: '2026-03-04' }])(
  'a day outside %p cannot be applied',
  (limits) => {
    openSheet('DATE_PICKER', limits);
    expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  },
);

// The number is how many Apply buttons are left the next morning: 0 means that the calendar has
// closed.
test.each([
  ['for the days to come closes, so as not to offer yesterday', { minDate: '2026-03-05' }, 0],
  ['for a birth date stays', { maxDate: '2026-03-05' }, 1],
])('left open overnight, a calendar %s', (_, limits, count) => {
  openSheet('DATE_PICKER', limits);
  // Shows that the sheet was open, without which a count of 0 would prove nothing.
  expect(screen.getByRole('button', { name: 'Apply' })).toBeEnabled();
  wakeAt('2026-03-06T07:00');
  expect(screen.queryAllByRole('button', { name: 'Apply' })).toHaveLength(count);
});

test('minutes carry into the hour, and hours pass midnight', () => {
  const onApply = jest.fn();
  openSheet('TIME_PICKER', { initialTime: '23:45', specificDuration: 15, onApply });
  // 23:45 and 15 minutes make 00:00: the day that passes is dropped.
  press('+0:15');
  press('Apply');
  expect(onApply).toHaveBeenCalledWith('00:00');
});

test('an answer may open a sheet of the same name, which starts with a fresh state', () => {
  const onApply = jest.fn();
  const app = openSheet('TIME_PICKER', {
    initialTime: '09:00',
    // Refers to `app` before it is assigned, which works because it runs no sooner than the first
    // Apply.
    onApply: () =>
      app.dispatch(
        showBottomSheet('one', { type: 'TIME_PICKER' }, { initialTime: '17:00', onApply }),
      ),
  });
  // Moves the first sheet to 10:00. Had the second one taken over this state, it would apply 10:00
  // and not 17:00.
  press('+1:00');
  press('Apply');
  // This press lands on the second sheet, which the first Apply has opened.
  press('Apply');
  expect(onApply).toHaveBeenCalledWith('17:00');
  expect(screen.queryByText('Select Time')).toBeNull();
});

test('the back key closes only what may be closed, and tells it once', () => {
  const onClosed = jest.fn();
  // Both sheets share `onClosed`, so its count covers them together.
  const app = openSheet('DATE_PICKER', {}, { onClosed, closable: false });
  const day = screen.getByRole('button', { name: '12 March 2026' });
  act(() => void pressBack());
  expect(day).toBeVisible();
  app.dispatch(showBottomSheet('two', { type: 'TIME_PICKER', onClosed }, { onApply: jest.fn() }));
  expect(screen.getByText('Select Time')).toBeVisible();
  act(() => void pressBack());
  // Meets the calendar, which may not be closed, and so adds no second call.
  act(() => void pressBack());
  expect(screen.queryByText('Select Time')).toBeNull();
  expect(day).toBeVisible();
  expect(onClosed).toHaveBeenCalledTimes(1);
});

test('a choice is told after the closing, and may open another sheet', () => {
  const callback = jest.fn(() =>
    app.dispatch(showBottomSheet('one', { type: 'TIME_PICKER' }, { onApply: jest.fn() })),
  );
  // The type is spelled out because `callback` and `app` refer to each other, which TypeScript
  // cannot infer.
  const app: ReturnType<typeof startApp> = openSheet('FILTER_PICKER', { callback });
  press('Created Date');
  expect(callback).toHaveBeenCalledWith(2);
  // Both sheets have the id 'one': a closing after the callback would have removed this one.
  expect(screen.getByText('Select Time')).toBeVisible();
});

describe('a file', () => {
  // Set by the tap on Upload and awaited in the tests, since the promise settles after a choice or
  // a closing.
  let picked: Promise<ChosenFile | undefined>;
  function Owner() {
    const pickFile = useFilePicker();
    return <Button onPress={() => (picked = pickFile({ quality: 0.4 }))}>Upload</Button>;
  }
  beforeEach(() => {
    startApp([]).show(<Owner />);
    press('Upload');
  });

  test('comes from where the user says', async () => {
    press('Select from Gallery');
    expect(await picked).toEqual({ ...photo, source: 'gallery' });
    expect(files.picture).toHaveBeenCalledWith('gallery', { quality: 0.4 });
  });

  test('is nothing when the sheet is closed', async () => {
    // Closing has to settle the promise too, or its owner would wait forever.
    act(() => void pressBack());
    expect(await picked).toBeUndefined();
  });

  test('from the gallery needs a permission, and without it nothing happens', async () => {
    jest.mocked(permissions.request).mockResolvedValueOnce('blocked');
    press('Select from Gallery');
    expect(await picked).toBeUndefined();
    expect(files.picture).not.toHaveBeenCalled();
  });
});

describe('a photo', () => {
  let picked: Promise<PickedFile | undefined>;
  function Owner() {
    const pickPhoto = usePhotoPicker();
    return <Button onPress={() => (picked = pickPhoto({ quality: 0.2 }))}>Upload</Button>;
  }
  // A function and not a `beforeEach`, because some tests must queue the answer to the permission
  // request before Upload is pressed.
  const start = async () => {
    startApp([]).show(<Owner />);
    // The permission is asked for before the sheet opens, so the promises in between need an async
    // `act` to settle.
    await act(async () => press('Upload'));
  };

  test('may come from elsewhere when the camera has given none', async () => {
    await start();
    // A problem instead of a photo keeps the sheet open, so the gallery can still be pressed.
    jest.mocked(files.picture).mockResolvedValueOnce({ problem: 'refused' });
    await act(async () => press('Open Camera'));
    await act(async () => press('Open Gallery'));
    expect(await picked).toEqual(photo);
    expect(jest.mocked(files.picture).mock.calls).toEqual([
      ['camera', { quality: 0.2 }],
      ['gallery', { quality: 0.2 }],
    ]);
    expect(screen.queryByText('Open Gallery')).toBeNull();
  });

  test('is nothing when the sheet is closed', async () => {
    await start();
    act(() => void pressBack());
    expect(await picked).toBeUndefined();
  });

  test('is not asked for when the user refuses their photos', async () => {
    // 'denied' ends quietly, whereas 'blocked' leads to the question about the settings.
    jest.mocked(permissions.request).mockResolvedValueOnce('denied');
    await start();
    expect(await picked).toBeUndefined();
    expect(screen.queryByText('Open Camera')).toBeNull();
    expect(systemAlert.confirm).not.toHaveBeenCalled();
  });

  // `answer` is what the user replies to that question. Either way there is no photo; the settings
  // open for true alone.
  test.each([false, true])('leads to the settings where photos are blocked: %p', async (answer) => {
    jest.mocked(permissions.request).mockResolvedValueOnce('blocked');
    jest.mocked(systemAlert.confirm).mockResolvedValueOnce(answer);
    await start();
    expect(await picked).toBeUndefined();
    expect(systemAlert.confirm).toHaveBeenCalledWith({
      message: 'We need permissions to continue',
      accept: 'Settings',
      cancel: 'Cancel',
    });
    expect(phoneSettings.open).toHaveBeenCalledTimes(answer ? 1 : 0);
  });
});
