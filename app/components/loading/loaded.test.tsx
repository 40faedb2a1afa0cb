/*
 * Checks when `Loaded` shows a form while its record goes from stale to fresh and back to stale.
 */
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { startApp } from '@/main/testing';

import { Caption } from '../text/Typography';
import { Loaded } from './Loaded';

test('a form begins with the newest values, and then stays', () => {
  const stale = { value: 'old', progress: 'running', isStale: true } as const;
  let set: (next: { value: string; progress: 'running' | 'done'; isStale: boolean }) => void;
  function Form() {
    const [record, setRecord] = useState<Parameters<typeof set>[0]>(stale);
    // Hands the setter out of the component, so it exists only after the first render.
    set = setRecord;
    return (
      <Loaded isForm {...record} onReload={() => undefined}>
        {(value) => <Caption>{`Name: ${value}`}</Caption>}
      </Loaded>
    );
  }
  startApp([]).show(<Form />);
  // The old value is there, but a form begun with it would miss the new one.
  expect(screen.queryByText('Name: old')).toBeNull();
  act(() => set({ value: 'new', progress: 'done', isStale: false }));
  expect(screen.getByText('Name: new')).toBeVisible();
  // A later reload must not take away a form that may be in use.
  act(() => set({ value: 'new', progress: 'running', isStale: true }));
  expect(screen.getByText('Name: new')).toBeVisible();
});
