/*
 * Checks the helpers for numbers, times, texts, addresses and form fields by what they return for
 * fixed input. The pure functions share one table of results and expected values. Opening an
 * address and the ticking hook have tests of their own, because one is seen only through the
 * mocked `links.open` and the other needs fake timers.
 */
import { act, renderHook } from '@testing-library/react-native';

import { links } from '@/platform/links';

import {
  addThousandSeparators,
  formatBytes,
  getDecodedMenuName,
  msToTime,
  rupiahDigits,
  toTitleCase,
} from './format';
import { openURL, openWhatsApp, openWhatsAppDirectly } from './navigation/open-address';
import { getParsedQueryParams, parseUrlQuery } from './navigation/query';
import { isBetweenUserLayers } from './session/layers';
import { useTime } from './use-time';
import { validateDate, validateEmail, validatePassword, validateTelephone } from './validations';

// The calls in the table run while the file loads, so a helper that throws stops the whole file
// and not just its own case. "Rp. 950,00" loses its decimals because the dot of "Rp." counts as
// the other separator, while "1.250.00" has neither a comma nor four digits in a row and keeps
// 125000.
test.each<[unknown, unknown]>([
  [addThousandSeparators(1234567), '1,234,567'],
  [addThousandSeparators('1234.5678'), '1,234.5678'],
  [addThousandSeparators(-1234), '-1,234'],
  [addThousandSeparators('1,234'), '1,234'],
  [addThousandSeparators('abc'), '0'],
  [addThousandSeparators(), '0'],
  [rupiahDigits('Rp 1.250.000,00'), '1250000'],
  [rupiahDigits('IDR 1,250.00 '), '1250'],
  [rupiahDigits('Rp. 1.250.000,-'), '1250000'],
  [rupiahDigits('Rp. 950,00'), '950'],
  [rupiahDigits('1250000,00'), '1250000'],
  [rupiahDigits('Rp 1,20'), '120'],
  [rupiahDigits('1.250.00'), '125000'],
  [formatBytes(500), '500Bytes'],
  [formatBytes(1536, 1), '1.5KB'],
  [formatBytes(), '0 Bytes'],
  [msToTime(59_999), '00m : 59s'],
  [msToTime(3_600_000), '01h : 00m : 00s'],
  [msToTime(86_400_000), '01d : 00h : 00m : 00s'],
  [msToTime(-1), '00m : 00s'],
  [toTitleCase("hELLO wORLD o'NEIL"), "Hello World O'neil"],
  [getDecodedMenuName('R&amp;D &lt;new&gt;'), 'R&D <new>'],
  [isBetweenUserLayers('Layer 1.5', 0, 1.5), true],
  [isBetweenUserLayers('Layer 3', 0, 2), false],
  [isBetweenUserLayers('Layer 3', 2), true],
  [isBetweenUserLayers(undefined, 0, 4), false],
  [
    getParsedQueryParams('?category=Health%20Tips&next=a=b&off=100%'),
    { category: 'Health Tips', next: 'a=b', off: '100%' },
  ],
  [parseUrlQuery('quizID', '/quiz?myquizID=1&quizID=4%202#top'), '4%202'],
  [parseUrlQuery('quizID', '/quiz?quizid=42'), undefined],
  [validateDate('29/02/2024'), ''],
  [validateDate('29/02/2023'), 'You entered the wrong Day. Please try again.'],
  [validateDate('15/13/2024'), 'You entered the wrong Month. Please try again.'],
  [validateDate('1/1/2024'), 'Please enter the date in the correct format.'],
  [validatePassword('Abcdef1!'), true],
  [validatePassword('Abcdef1 !'), false],
  [validateTelephone('+628123456'), true],
  [validateTelephone('0812-3456'), false],
  [validateEmail('Ayu@Example.com'), true],
  [validateEmail('ayu@example'), false],
])('case %#: %j', (result, expected) => expect(result).toEqual(expected));

test('only addresses with a known scheme are opened', async () => {
  await openURL('javascript:alert(1)');
  await openURL('intent://scan/#Intent;end');
  // This has to stand before the WhatsApp calls, since it holds only while nothing at all has been
  // opened.
  expect(links.open).not.toHaveBeenCalled();
  await openWhatsApp('0812 345', 'R&D?');
  // The leading 0 has become 62 and the space is gone. Unescaped, the `&` would end the text after
  // "R".
  expect(links.open).toHaveBeenLastCalledWith('https://wa.me/62812345?text=R%26D%3F');
  await openWhatsAppDirectly('0812 345', 'R&D?');
  expect(links.open).toHaveBeenLastCalledWith('whatsapp://send?phone=62812345&text=R%26D%3F');
});

test('useTime redraws every second while the component shows', () => {
  // The timers are faked before the hook mounts, so that its timer is one that the test can
  // advance and count.
  jest.useFakeTimers();
  const { result, unmount } = renderHook(useTime);
  const start = result.current;
  act(() => jest.advanceTimersByTime(3000));
  expect(result.current.diff(start, 'second')).toBe(3);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
