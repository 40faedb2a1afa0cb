import { screen } from '@testing-library/react-native';

import { startApp } from '@/main/testing';

import { mentoring } from '.';
import * as actions from './actions';
import type { NewSession } from './types';

const problem = () => screen.findByText(/there seems be some problem/);

const session: NewSession = {
  categoryId: 'c1',
  image: '1',
  name: 'Plan',
  description: 'About plans',
  keywords: ['a', 'b', 'c'],
  startDatetime: '2026-03-05 10:00:00',
  endDatetime: '2026-03-05 11:00:00',
  attendees: 'UNLIMITED',
  noAttendees: 0,
  sessionType: 'MENTORING',
  classType: '',
  location: 'OFFLINE_KIVO',
  meetingRoomId: 'toba',
};

const start = () => {
  const app = startApp([mentoring]);
  app.show(<></>);
  return { ...app, callback: jest.fn() };
};

test('having no profile is told apart from not knowing', async () => {
  const { dispatch, reply, callback } = start();
  dispatch(actions.requestMentorProfile({ callback }));
  await reply('GET /cms/mentoring/asmentor', { status: 500 });
  expect(callback).not.toHaveBeenCalled();
  dispatch(actions.requestMentorProfile({ callback }));
  await reply('GET /cms/mentoring/asmentor', { status: 400, errorCode: 70004 });
  expect(callback).toHaveBeenCalledWith({ data: {} });
});

test('a taken room is for the form to explain, any other refusal is told by itself', async () => {
  const { dispatch, reply, callback } = start();
  const refuse = async (errorCode: number) => {
    dispatch(actions.requestToCreateSession({ body: session, callback }));
    await reply('POST /cms/mentoring/asmentor/session', { status: 400, errorCode });
  };
  await refuse(110005);
  await refuse(70009);
  expect(callback.mock.calls).toEqual([[110005]]);
  expect(await problem()).toBeVisible();
});

test('a cover that cannot be uploaded is told, and gives no picture', async () => {
  const { dispatch, reply, callback } = start();
  const file = { path: 'file:///a/b.png', mime: 'image/png', name: 'b.png' };
  const upload = async (answer: object) => {
    dispatch(actions.requestToUploadSessionImage({ file, callback }));
    await reply('POST /cms/mentoring/session/image', answer);
  };
  await upload({ status: 413 });
  expect(callback).not.toHaveBeenCalled();
  expect(await problem()).toBeVisible();
  await upload({ status: 200, data: { imageId: '1', imageUrl: 'https://x/1' } });
  expect(callback).toHaveBeenCalledWith('1', 'https://x/1');
});
