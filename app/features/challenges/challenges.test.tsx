/*
 * Tests the challenges feature from its small functions up to whole screens. The plain rules
 * (period, day, where a challenge leads, which photos are accepted) are checked with direct calls.
 * The screen tests start the app with the feature and a user, open routes, press buttons and
 * answer each backend request by hand with `app.reply`. Because a reply comes at the moment the
 * test chooses, several tests are about the order of replies, presses and links. `app.visited`,
 * `app.sent` and `app.bodies` tell afterwards what the app did.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigateToChallenge } from '@/core/navigation/destinations';
import { openScreens, press, startApp } from '@/main/testing';
import { files } from '@/platform/files';
import { photo } from '@/platform/files/fake';

import { challenges } from '.';
import { requestChallengeList, requestToStartChallenge } from './actions';
import { dayNumber, periodText } from './challenge-days';
import { openerOf } from './open-challenge';
import { isGoodPhoto } from './post-photo';
import type { Challenge } from './types';

const ME = { accessToken: 'first', id: 'ayu', name: 'Ayu' };
/**
 * The common starting point: live and joined. Tests spread it and override single fields.
 */
const ride: Challenge = {
  id: 'ride',
  title: 'Ride',
  type: 'distance',
  status: 'live',
  joined: true,
  challengeDuration: 30,
  remainingDays: 10,
  startDate: '2024-03-05T00:00:00',
  endDate: '2024-04-20T23:59:00',
};

test('tells the period and the day of a challenge', () => {
  expect(periodText(ride)).toBe('Duration : 05 March to 20 April');
  // The current day counts as well: 30 - 10 + 1 = 21.
  expect(dayNumber(ride)).toBe(21);
  // After the end no day is added: 30 - 0 + 0 = 30. With the extra 1 it would be day 31 of 30.
  expect(dayNumber({ ...ride, status: 'over', remainingDays: 0 })).toBe(30);
  expect(dayNumber({ id: 'new', title: 'New' })).toBeUndefined();
});

// A joined challenge leads to the leaderboard whether it is live or over. In the last case there
// is no opener, so the optional call does nothing, `visited` stays empty and its last element is
// undefined.
test.each<[Partial<Challenge>, string | undefined]>([
  [{ status: 'live', joined: false }, 'ChallengeDetailsContainer'],
  [{ status: 'live', joined: true }, 'ChallengeLeaderboardContainer'],
  [{ status: 'over', joined: true }, 'ChallengeLeaderboardContainer'],
  [{ status: 'over', joined: false }, undefined],
])('a challenge that is %j leads to %s', (state, expected) => {
  const app = startApp([]);
  openerOf({ ...ride, ...state })?.();
  expect(app.visited.at(-1)).toBe(expected);
});

// The size limit is exclusive: 9,999,999 bytes pass and 10,000,000 do not. The type is compared
// without regard to case, so image/PNG passes.
test.each([
  ['image/jpeg', 9_999_999, true],
  ['image/PNG', 1, true],
  ['image/png', 10_000_000, false],
  ['image/heic', 1, false],
  ['image/gif', 1, false],
])('takes a photo of type %s with %i bytes: %s', (mime, size, expected) =>
  expect(isGoodPhoto({ ...photo, mime, size })).toBe(expected),
);

test('every link opens its challenge once, as soon as it is on the list', async () => {
  const app = startApp([challenges], ME);
  // The id arrives before the list has been loaded, so it has to be kept until a reply contains
  // the ride.
  await app.open({ name: 'ChallengeListContainer', params: { challengeId: 'ride' } });
  await app.reply('GET /challenge?pageNo=1&pageSize=10', { status: 200, pageNo: 1, data: [ride] });
  expect(await screen.findByText('Your Position')).toBeVisible();
  // The list gets back on top with the link already used. Opening the ride again here would leave
  // the user no way back to the list.
  await press('Back');
  expect(await screen.findByText('List of Challenge')).toBeVisible();
  expect(screen.queryByText('Your Position')).toBeNull();
  // The same id in a new link counts again, although it has been opened before.
  act(() => void navigateToChallenge({ challengeId: 'ride' }));
  expect(await screen.findByText('Your Position')).toBeVisible();
});

test('a link opens nothing over a challenge that the user has opened meanwhile', async () => {
  const app = startApp([challenges], ME);
  await app.open({ name: 'ChallengeListContainer' });
  const run = { ...ride, id: 'run', title: 'Run', joined: false };
  const list = (...data: Challenge[]) => ({ status: 200, pageNo: 1, data });
  await app.reply('GET /challenge?pageNo=1&pageSize=10', list(run));
  // The ride is not on the list yet, so this link has to wait for the reload that follows.
  act(() => void navigateToChallenge({ challengeId: 'ride' }));
  app.dispatch(requestChallengeList());
  // The user opens another challenge while that reload is still unanswered.
  await press(/^Run/);
  await app.reply('GET /challenge/mychallenge/run', { status: 200, data: run });
  // Now the ride is listed and the waiting link could be followed, but the details of the run must
  // stay on top.
  await app.reply('GET /challenge?pageNo=1&pageSize=10', list(run, ride));
  expect(screen.queryByText('Your Position')).toBeNull();
  expect(screen.getByRole('button', { name: 'Join Challenge' })).toBeVisible();
});

test('when joining is refused, an alert says so, and the list opens', async () => {
  const app = startApp([challenges], ME);
  // `as const` keeps 'AVAILABLE' a literal type, which the route's `isFull` needs; a plain string
  // would not fit.
  const params = { id: 'ride', isFull: 'AVAILABLE' } as const;
  await app.open({ name: 'ChallengeListContainer' }, { name: 'ChallengeDetailsContainer', params });
  await app.reply('GET /challenge/mychallenge/ride', {
    status: 200,
    data: { ...ride, joined: false },
  });
  await press('Join Challenge');
  await app.reply('POST /challenge/join/ride', { status: 403 });
  await press('OK');
  expect(await screen.findByText('List of Challenge')).toBeVisible();
});

test('when joining ends the sign-in, the sign-in page stays on top', async () => {
  const app = startApp([challenges], ME);
  app.show(<></>);
  app.dispatch(requestToStartChallenge({ id: 'ride', callback: jest.fn() }));
  await app.reply('POST /challenge/join/ride', { status: 401, errorCode: 11002 });
  // The order matters: the list opens first and the sign-in page after it. The other way round,
  // the list would cover the sign-in page.
  expect(app.visited).toEqual(['ChallengeListContainer', 'Auth']);
});

test('a challenge that has ended since it was listed shows that, and takes no more posts', async () => {
  const app = startApp([challenges], ME);
  await app.open({ name: 'ChallengeLeaderboardContainer', params: { item: ride } });
  // Comes from the item in the route, before any reply: 30 - 10 + 1 = 21.
  expect(screen.getByText('Day 21')).toBeVisible();
  // The reply has another id than the challenge and no duration. The screen must take over the new
  // status and days, yet keep the listed id and duration.
  const ended = { id: 'of-the-user', status: 'over', remainingDays: 0, total: 3 };
  await app.reply('GET /challenge/mychallenge/ride', { status: 200, data: ended });
  // Uses the listed duration with the new status and days: 30 - 0 + 0 = 30.
  expect(screen.getByText('Day 30')).toBeVisible();
  expect(screen.getByText('Final Leaderboard')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Quit The Challenge' })).toBeDisabled();
  await press('View My Post');
  // The path still has the id from the list, not the one from the details.
  await app.reply('GET /challenge/post/ride?userId=ayu', { status: 200, pageNo: 1, data: [] });
  expect(screen.getByRole('button', { name: 'Create New Post' })).toBeDisabled();
});

test('a user without results is shown with 0', async () => {
  const app = startApp([challenges], ME);
  await app.open({ name: 'ChallengeLeaderboardContainer', params: { item: ride } });
  // A successful reply without data means that there are no results, not that they are still
  // loading.
  await app.reply('GET /challenge/mychallenge/ride', { status: 200 });
  expect(screen.getByText('0 Km')).toBeVisible();
});

test('a challenge that has ended meanwhile cannot be joined', async () => {
  const app = startApp([challenges], ME);
  const params = { id: 'ride', isFull: 'AVAILABLE' } as const;
  await app.open({ name: 'ChallengeDetailsContainer', params });
  // The route still says that there is room, but the newer status from the backend decides.
  const data = { ...ride, joined: false, status: 'over' };
  await app.reply('GET /challenge/mychallenge/ride', { status: 200, data });
  expect(screen.getByText('Challenge Over')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Join Challenge' })).toBeNull();
});

/**
 * Opens the user's own posts above the leaderboard and answers the request for them with `data`.
 * The leaderboard lies below so that a test can see which screens remain once the posts are
 * closed.
 */
async function openPosts(data: object[]) {
  const app = startApp([challenges], ME);
  const params = { id: 'ride', type: 'distance', isFriend: false } as const;
  await app.open(
    { name: 'ChallengeLeaderboardContainer', params: { item: ride } },
    { name: 'MyPostsContainer', params },
  );
  await app.reply('GET /challenge/post/ride?userId=ayu', { status: 200, pageNo: 1, data });
  return app;
}

/**
 * Presses the photo button and then picks the camera in the dialog. The first press returns the
 * promise of its handler, which must not be awaited at once: it settles only after the camera has
 * been chosen. Awaiting it last, inside `act`, lets the state changes it causes take effect.
 */
const choosePhoto = async (name: RegExp | string) => {
  // Waits until the photo has been taken.
  const isChosen: unknown = fireEvent.press(await screen.findByRole('button', { name }));
  await press('Open Camera');
  await act(async () => void (await isChosen));
};

test('a post waits for its photo, and is sent with the newest one only', async () => {
  const app = await openPosts([]);
  await press('Create New Post');
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);
  type('Caption', 'Fresh air');
  type('Kilometer*', '0 km');
  type('Meter*', '0');
  type('Duration', '9:05:00');
  type('Location', 'Senayan');
  const submit = () => screen.getByRole('button', { name: 'Submit Post' });

  // A failed upload takes the photo away again, and the box offers the choice anew. The data is a
  // string, as an image id would be, so the status has to decide.
  await choosePhoto(/^Upload Image/);
  await app.reply('POST /challenge/post/image', { status: 500, data: 'broken' });
  await press('OK');
  expect(await screen.findByRole('button', { name: /^Upload Image/ })).toBeVisible();

  const chooseCopy = () => {
    // The spread makes a new object with the same contents. The field compares files by identity,
    // so the two picks count as different photos.
    jest.mocked(files.picture).mockResolvedValueOnce({ value: { ...photo } });
    return choosePhoto(/^Upload Image/);
  };
  await chooseCopy();
  await press('Remove Photo');
  // The same photo again, while the first upload still runs.
  await chooseCopy();
  expect(submit()).toBeDisabled();
  // This reply belongs to the photo that was removed. Its id must be dropped, and the form keeps
  // waiting for the second upload.
  await app.reply('POST /challenge/post/image', { status: 200, data: 'image-1' });
  expect(submit()).toBeDisabled();
  await app.reply('POST /challenge/post/image', { status: 200, data: 'image-2' });
  // 0 kilometres and 0 metres together are refused: the button can be pressed, but nothing is
  // sent.
  expect(screen.getByText('Both fields should not be 0')).toBeVisible();
  await press('Submit Post');
  expect(app.sent.filter((line) => line.startsWith('POST /challenge/post/ride'))).toEqual([]);

  // The letters and the space are removed but the comma stays, which blocks the button.
  type('Kilometer*', '3,5 km');
  expect(screen.getByLabelText('Kilometer*')).toHaveDisplayValue('3,5');
  expect(screen.getByText('Please enter whole numbers, without dots or commas.')).toBeVisible();
  expect(submit()).toBeDisabled();
  // One of the two figures may be 0, as long as the other is not.
  type('Kilometer*', '0');
  type('Meter*', '500');
  await press('Submit Post');
  // Such as by a link in another app.
  act(() => navigateToChallenge());
  await app.reply('POST /challenge/post/ride', { status: 200 });
  // `total` holds the kilometres and `subTotal` the metres. The image is that of the second
  // upload.
  expect(app.bodies.at(-1)).toEqual({
    description: 'Fresh air',
    duration: '9:05:00',
    imageId: 'image-2',
    location: 'Senayan',
    subTotal: 500,
    total: 0,
  });
  // Both post screens are gone although the list lay on top when the reply came, and the list
  // itself has not been closed in their place.
  expect(openScreens()).toEqual(['ChallengeLeaderboardContainer', 'ChallengeListContainer']);
});

test('a post keeps its photo when a new one fails to upload, and disappears when it is removed', async () => {
  const post = { id: 'p1', description: 'Fresh air', createAt: '2024-03-05T08:00:00', total: 3 };
  const app = await openPosts([post]);
  expect(screen.getByText('Tuesday, March 5th 2024')).toBeVisible();
  await choosePhoto('Change Photo');
  expect(screen.getByText('Please wait')).toBeVisible();
  await app.reply('POST /challenge/post/image', { status: 500, data: 'broken' });
  await press('OK');
  // Without an image id there is nothing to assign, so the post is left alone on the backend too.
  expect(app.sent.some((line) => line.includes('changePhoto'))).toBe(false);

  await press('Remove Post');
  // A refused removal must leave the post on the screen; it goes once the backend has confirmed.
  await app.reply('DELETE /challenge/post/p1', { status: 500 });
  await press('OK');
  expect(await screen.findByText('Fresh air')).toBeVisible();
  await press('Remove Post');
  await app.reply('DELETE /challenge/post/p1', { status: 200 });
  expect(await screen.findByText(/don't have any post yet/)).toBeVisible();
});
