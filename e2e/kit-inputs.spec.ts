/*
 * Uses the input components of the gallery, and one real form, by keyboard and by mouse. Besides
 * the values, the tests follow the focus: it has to stay in a field after a suggestion is taken or
 * a word is added, and leaving a field must close its suggestions.
 */
import { expect, test } from './fixtures';

test('fills in fields by keyboard alone', async ({ page }) => {
  await page.goto('/app?gallery=Inputs');
  await page.getByRole('button', { name: 'Check' }).press('Enter');
  await expect(page.getByText('*This field is required.')).toBeVisible();
  const email = page.getByRole('textbox', { name: 'E-mail' });
  await expect(email).toHaveAccessibleDescription('Invalid e-mail address is entered.');
  await expect(email).toHaveAttribute('aria-invalid', 'true');

  const colleague = page.getByRole('textbox', { name: 'Colleague' });
  await colleague.pressSequentially('ayu');
  // The arrow moves from the typed text to the first suggestion, and Enter takes it.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(colleague).toHaveValue('Ayu Lestari');
  await expect(colleague).toBeFocused();
  await expect(page.getByText('Bayu Pratama')).toBeHidden();

  await page.getByRole('searchbox').pressSequentially('toba');
  await expect(page.getByText('Searched: toba')).toBeVisible();

  const expertise = page.getByRole('textbox', { name: 'Area of expertise' });
  await expertise.fill(' Negotiation ');
  await expertise.press('Enter');
  // Enter turns the text into a word of its own with a remove button, and leaves the field empty
  // and focused for the next one.
  await expect(expertise).toHaveValue('');
  await expect(expertise).toBeFocused();
  await page.getByRole('button', { name: 'Remove Negotiation' }).press('Enter');
  await expect(page.getByText('Negotiation')).toBeHidden();
});

test('a field keeps the focus while words are added, and takes its suggestions away when it is left', async ({
  page,
}) => {
  await page.goto('/app?gallery=Inputs');
  const expertise = page.getByRole('textbox', { name: 'Area of expertise' });
  await expertise.fill('Negotiation');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  // The click on Add would normally move the focus to that button; the field must have it back.
  await expect(expertise).toBeFocused();

  await page.getByRole('textbox', { name: 'Colleague' }).fill('ayu');
  // Suggestions match inside a name too: "ayu" is found in "Bayu".
  await expect(page.getByText('Bayu Pratama')).toBeVisible();
  await expertise.click();
  await expect(page.getByText('Bayu Pratama')).toBeHidden();
});

test('fields that a choice adds come into sight', async ({ page, open }) => {
  await open('CreateSessionContainer', { as: 'dimas' });
  await page.getByRole('button', { name: /^Location/ }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  // The ratio of 1 asks for the whole field, not just an edge of it.
  await expect(page.getByRole('textbox', { name: 'Microsoft teams meeting url' })).toBeInViewport({
    ratio: 1,
  });
});

test('chooses by mouse and by keyboard', async ({ page }) => {
  await page.goto('/app?gallery=Choices');
  await page.getByTestId('RADIO_BUTTON_other').press('Space');
  await page.getByRole('textbox', { name: 'Other' }).pressSequentially('Moving house');
  await expect(page.getByText('Reason: Moving house')).toBeVisible();

  const faceID = page.getByRole('switch', { name: 'Face ID' });
  // The mouse works with window coordinates and does not scroll by itself, so the switch must be
  // in view before it is measured.
  await faceID.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await faceID.boundingBox())!;
  // Both ends are shares of the switch's width: 0.2 to 0.8 drags from its left part to its right.
  // The steps between make it a movement and not a jump.
  const drag = async (from: number, to: number) => {
    await page.mouse.move(x + from * width, y + height / 2);
    await page.mouse.down();
    await page.mouse.move(x + to * width, y + height / 2, { steps: 4 });
    await page.mouse.up();
  };
  await drag(0.2, 0.8);
  await expect(faceID).toBeChecked();
  // The same drag again must leave the switch on: the side where it ends decides, whereas a mere
  // toggle would turn it off.
  await drag(0.2, 0.8);
  await expect(faceID).toBeChecked();

  await page.getByRole('button', { name: 'Floor, Select floor' }).click();
  const wheel = page.getByRole('spinbutton', { name: 'Floor' });
  await wheel.press('ArrowDown');
  await expect(wheel).toHaveAttribute('aria-valuetext', '21');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Floor, 21' }).click();
  // The browser's way back closes the open wheel.
  await page.goBack();
  await expect(wheel).toBeHidden();
});
