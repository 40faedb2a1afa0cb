/*
 * Tests the insurance pages through the whole app: whether the way to another plan is missing,
 * open or closed, what a chosen plan says about its cost, and what happens to the choice when a
 * change is refused. The requests for the current plan and for the options are answered
 * separately, so the tests can let either fail.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { press, startApp } from '@/main/testing';

import { benefits } from '.';
import { getAvailableInsurancePlanDetails } from './actions';
import type { InsurancePlan, InsurancePlanOption } from './types';

const PLAN = 'GET /benova/my-insurance';
const OPTIONS = 'GET /benova/change-request';

/**
 * The id doubles as the plan number and sets the amount: option(3) is plan 3 with 30,000,000. With
 * isSufficient false, affordability returns "sufficient", so a plan made without further fields
 * can be chosen and sent.
 */
const option = (id: number, more: Partial<InsurancePlanOption> = {}): InsurancePlanOption => ({
  id,
  plan: id,
  type: 'upgrade',
  amount: id * 10_000_000,
  additionalAmount: 1_500_000,
  isSufficient: false,
  ...more,
});

// The button exists only if requestStatus is exactly 0; a missing status hides it like a 1 does.
// It is then enabled if isUpdate is true and at least one option is not a downgrade, which is why
// the third case is closed.
test.each<[InsurancePlan, InsurancePlanOption[], 'open' | 'closed' | 'none']>([
  [{ requestStatus: 0, isUpdate: true }, [option(1)], 'open'],
  [{ requestStatus: 0, isUpdate: false }, [option(1)], 'closed'],
  [{ requestStatus: 0, isUpdate: true }, [option(1, { type: 'downgrade' })], 'closed'],
  [{ requestStatus: 1, isUpdate: true }, [option(1)], 'none'],
  [{ isUpdate: true }, [option(1)], 'none'],
])('with %j and %j the way to another plan is %s', async (plan, options, way) => {
  const app = startApp([benefits]);
  await app.open({ name: 'MedicalBenefitContainer' });
  await app.reply(PLAN, { status: 200, data: plan });
  await app.reply(OPTIONS, { status: 200, data: options });
  const button = screen.queryByRole('button', { name: 'Upgrade Insurance Plan' });
  if (way === 'none') expect(button).toBeNull();
  else if (way === 'open') expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
  // An unknown date must not be shown as today.
  expect(screen.getAllByText('-')).toHaveLength(2);
});

test('plans that could not be loaded can be reloaded', async () => {
  const app = startApp([benefits]);
  await app.open({ name: 'MedicalBenefitContainer' });
  await app.reply(PLAN, { status: 200, data: { requestStatus: 0, isUpdate: true } });
  await app.reply(OPTIONS, { status: 500 });
  // Closes the alert about the failed request; the page underneath offers to try again.
  await press('OK');
  await press('Retry');
  await app.reply(OPTIONS, { status: 200, data: [option(1)] });
  expect(screen.getByRole('button', { name: 'Upgrade Insurance Plan' })).toBeEnabled();
});

/**
 * Opens the page on top of the dashboard, so that a successful change has somewhere to return to,
 * and then presses the card whose name matches.
 */
async function choose(options: InsurancePlanOption[], name: RegExp) {
  const app = startApp([benefits]);
  await app.open({ name: 'BenovaDashboardContainer' }, { name: 'UpdateMedicalBenefitContainer' });
  await app.reply(OPTIONS, { status: 200, data: options });
  fireEvent.press(screen.getByRole('button', { name }));
  return app;
}

// A 0 counts like false. An undefined value still shows the cost but blocks the button. The type
// "other" is worded as a downgrade, yet it is offered and can be sent, because only the type
// "downgrade" is filtered out.
test.each([
  [{}, /^Additional Rp 1,500,000 will be deducted/, true],
  [{ isSufficient: 0 }, /^Additional Rp 1,500,000 will be deducted/, true],
  [{ isSufficient: true }, 'Your Flex Fund is not sufficient for this upgrade', false],
  [{ isSufficient: undefined }, /^Additional Rp 1,500,000 will be deducted/, false],
  [{ type: 'other' }, /^You will get additional Rp 1,500,000 for this downgrade/, true],
])('a plan with %j says %s', async (more, text, canBeSent) => {
  await choose([option(1, { type: 'downgrade' }), option(2, more)], /Plan 2/);
  // Plan 1 is a downgrade and must not be offered.
  expect(screen.queryByText('Plan 1')).toBeNull();
  expect(screen.getByText(text)).toBeVisible();
  const button = screen.getByRole('button', { name: 'Change Plan' });
  if (canBeSent) expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
});

test('a refused change keeps the chosen plan, also when the plans come in another order', async () => {
  const app = await choose([option(2), option(3)], /Plan 3/);
  await press('Change Plan');
  await press('Yes');
  await app.reply('POST /benova/my-insurance', { status: 400 });
  await press('OK');
  // The options come back reversed. Plan 3 was second in the list and is now first, so a choice
  // remembered by position would send plan 2.
  app.dispatch(getAvailableInsurancePlanDetails());
  await app.reply(OPTIONS, { status: 200, data: [option(3), option(2)] });
  await press('Change Plan');
  await press('Yes');
  // The second body shows that the choice survived both the refusal and the new order.
  expect(app.bodies).toEqual([{ plan: 3 }, { plan: 3 }]);
  await app.reply('POST /benova/my-insurance', { status: 201 });
  expect(await screen.findByText(/has been successfully sent/)).toBeVisible();
  await press('OK');
  // Closing the message returns to the dashboard, which loads its figures.
  await app.reply('GET /benova/my-dashboard', { status: 200, data: {} });
  expect(await screen.findByText('Entitlement Information')).toBeVisible();
});
