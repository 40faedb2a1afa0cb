/*
 * Searches by suggestion and by the Enter key, and checks that the results survive a visit to an
 * article.
 */
import { expect, press, test } from './fixtures';

test('finds an article by three letters', async ({ page, open }) => {
  await open('SearchResults');
  const field = page.getByRole('searchbox');
  await expect(field).toBeFocused();
  // Typed key by key, without Enter, so that the suggestions have to come from typing alone.
  await field.pressSequentially('cli');
  await press(page, 'Free Medical Check-up at the Tower Clinic');
  // The results belong to the typed letters, not to the title of the pressed suggestion.
  await expect(page.getByText('Showing 1 result for "cli"')).toBeVisible();

  await press(page, /Free Medical Check-up/);
  const article = page.frameLocator('iframe').getByRole('heading', { name: 'Free Medical' });
  await expect(article).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('Showing 1 result for "cli"')).toBeVisible();

  await press(page, 'Reset');
  await expect(field).toHaveValue('');
  await field.fill('quantum');
  await field.press('Enter');
  await expect(page.getByText('Showing 0 result for "quantum"')).toBeVisible();
});
