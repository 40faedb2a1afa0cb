/*
 * Shows portal pages in a frame inside the app and checks what the app does around them: its
 * header, Back, links that lead outside, and a survey. The last test has no frame and watches the
 * alert for a lost connection.
 */
import { expect, test } from './fixtures';

const tokens = 'userType=AzureUser&accessToken=ayu&refreshToken=refresh-ayu&azureToken=azure-ayu';

test('reads on from an article, comes back to it, and opens a document outside the app', async ({
  page,
  open,
  baseURL,
}) => {
  const portal = `${baseURL}/prod/portal/en`;
  const article = '/news-article/article-detail/';
  await open('WebViewContainer', {
    params: {
      uri: `${portal}/redirect-mobile?path=${article}&pageID=town-hall&${tokens}`,
      type: 'NEWS',
      detailUrl: `${portal}${article}town-hall`,
    },
  });
  // A frame locator is resolved anew at each use, so this one also serves after the second `open`.
  const portalPage = page.frameLocator('iframe');
  const title = portalPage.getByRole('heading', { level: 1 });
  await expect(title).toHaveText(/Town Hall/);
  // The portal's own header has given way to that of the app.
  await expect(page.getByRole('heading', { name: 'News & Articles' })).toBeVisible();
  await expect(portalPage.locator('app-header')).toBeHidden();

  await portalPage.getByRole('link', { name: /Medical Check-up/ }).click();
  await expect(title).toHaveText(/Medical Check-up/);
  // Back returns to the earlier article within the frame instead of leaving the screen.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(title).toHaveText(/Town Hall/);

  await open('WebViewContainer', {
    params: { uri: `${portal}/page/working-at-kivo?${tokens}`, type: 'FORM' },
  });
  const outside = page.waitForEvent('popup');
  await portalPage.getByRole('link', { name: 'Employee handbook' }).click();
  await outside;
  // The document has opened in a window of its own, so the frame must still show the page with the
  // link.
  await expect(title).toHaveText('Working At Kivo');
});

test('sends a survey on an outlet, and asks what has become of the visit', async ({
  page,
  open,
  sandbox,
  baseURL,
}) => {
  // `roID` ties the visit to the outlet: the second answer ordered below is the one for this id.
  const schedule = { id: 'visit', roID: 'outlet' };
  sandbox.order({
    method: 'GET',
    path: '/cms/ro-schedule/visit',
    body: { status: 200, data: schedule },
  });
  sandbox.order({
    method: 'GET',
    path: '/cms/retail-outlet/outlet',
    body: { status: 200, data: { id: 'outlet', roName: 'Toko Sinar' } },
  });
  const uri = `${baseURL}/prod/portal/en/redirect-mobile?path=/feedback/ro-survey/visit&${tokens}`;
  await open('WebViewContainer', {
    params: { uri, type: 'ROVIA' },
    state: { roviaReducer: { schedule } },
    language: 'ID',
  });
  await expect(page.getByRole('heading', { name: 'Feedback RO' })).toBeVisible();
  const survey = page.frameLocator('iframe');
  await survey.getByRole('radio', { name: 'Very satisfied' }).check();
  await survey.getByRole('button', { name: 'Submit' }).click();
  // The request for the visit may come a while after the click, so the record is read repeatedly
  // until it holds the path.
  await expect
    .poll(() => sandbox.requests().map(({ path }) => path))
    .toContain('/cms/ro-schedule/visit');
});

test('shows an alert while the connection is lost at the sign-in', async ({ page, context }) => {
  await page.goto('/app');
  const logIn = page.getByRole('button', { name: 'Login with Kivo Account' });
  await expect(logIn).toBeVisible();
  const alert = page.getByRole('alertdialog', { name: 'No Internet connection…' });
  // Nothing is pressed after this: the alert has to come, and later go, with the connection alone.
  await context.setOffline(true);
  await expect(alert).toBeVisible();
  await context.setOffline(false);
  await expect(alert).toBeHidden();
  await expect(logIn).toBeVisible();
});
