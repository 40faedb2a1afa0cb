/*
 * Opens the filter while its module fails to load, closes the failure sheet through the store,
 * then opens it again and retries with the module available.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { Text } from '@/components/text/Typography';
import { showFilterView } from '@/core/overlay-actions';

import { press, startApp } from './testing';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockLine = { isDown: true };
// A factory that throws leaves no module behind, so the next load runs it again and reads `isDown`
// afresh.
jest.mock('@/components/filter/FilterView', () => {
  if (mockLine.isDown) throw new Error('No line');
  return jest.requireActual('@/components/filter/FilterView');
});

test('a filter whose code has not come says so in its sheet, which can be closed', async () => {
  const app = startApp([]);
  app.show(<Text>screen</Text>);
  app.dispatch(showFilterView({ visible: true, showOrderFilter: true }));
  expect(await screen.findByText('An error has occurred')).toBeVisible();
  app.dispatch(showFilterView({ visible: false }));
  await waitFor(() => expect(screen.queryByText('An error has occurred')).toBeNull());
  // This alone does not bring the filter: the reopened sheet still offers Retry, and pressing it
  // loads the code.
  mockLine.isDown = false;
  app.dispatch(showFilterView({ visible: true, showOrderFilter: true }));
  await press('Retry');
  expect(await screen.findByText('Latest')).toBeVisible();
});
