/*
 * Checks the two choice lists by what reaches their owner and by the marks on the screen. Items
 * are found by their accessible names and then pressed, or typed into for the free answer. Reports
 * carry the position in the list, with -2 for the other answer, and the marks follow the props
 * that the owner passes back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { startApp } from '@/main/testing';

import { CheckboxList } from './CheckboxList';
import { RadioList } from './RadioList';

const data = [
  { id: 'a', name: 'Annual Leave' },
  { id: 's', name: 'Sick Leave' },
];
const choice = (name: string) => screen.getByLabelText(name);

test('a radio list reports another choice once, and moves its mark only with its owner', () => {
  const change = jest.fn();
  const { show } = startApp([]);
  const shown = show(<RadioList data={data} initialSelection={0} onChangeSelection={change} />);
  fireEvent.press(choice('Annual Leave'));
  fireEvent.press(choice('Sick Leave'));
  // The first press hits the choice that is marked already and reports nothing; the second reports
  // position 1. The owner still passes 0, so the mark stays where it was.
  expect(change.mock.calls).toEqual([[1]]);
  expect(choice('Annual Leave')).toBeChecked();
  shown.rerender(
    <RadioList data={data} initialSelection={1} onChangeSelection={change} disabled />,
  );
  expect(choice('Sick Leave')).toBeChecked();
  fireEvent.press(choice('Annual Leave'));
  expect(change).toHaveBeenCalledTimes(1);
});

test('a checkbox list reports every tap, and ticks what its items or its owner say', () => {
  const change = jest.fn();
  // Sick Leave is ticked by its own isSelected, Annual Leave by position 0 in initialSelections:
  // either is enough.
  const items = [data[0], { ...data[1], isSelected: true }];
  startApp([]).show(
    <CheckboxList data={items} initialSelections={[0]} onChangeSelection={change} hasOther />,
  );
  expect(choice('Annual Leave')).toBeChecked();
  expect(choice('Sick Leave')).toBeChecked();
  expect(choice('Other')).not.toBeChecked();
  ['Sick Leave', 'Sick Leave', 'Other'].forEach((name) => fireEvent.press(choice(name)));
  expect(change.mock.calls).toEqual([[1], [1], [-2]]);
});

test('every letter of another answer reaches the owner of that moment', () => {
  const reported: string[] = [];
  function Owner() {
    const [answer, setAnswer] = useState('Ha');
    const report = (text: string) => {
      // Reads the answer of the render that made this callback. A list that held on to the first
      // callback would report "Ha > Hajj" for the second change.
      reported.push(`${answer} > ${text}`);
      setAnswer(text);
    };
    return (
      <RadioList
        data={data}
        initialSelection={-2}
        onChangeSelection={() => undefined}
        hasOther
        otherAnswer={answer}
        onPressOtherSubmit={report}
      />
    );
  }
  startApp([]).show(<Owner />);
  const box = screen.getByDisplayValue('Ha');
  fireEvent.changeText(box, 'Haj');
  fireEvent.changeText(box, 'Hajj');
  expect(reported).toEqual(['Ha > Haj', 'Haj > Hajj']);
});
