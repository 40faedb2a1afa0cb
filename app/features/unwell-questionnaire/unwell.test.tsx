/*
 * Runs the questionnaire inside the whole app against a backend played by the tests. `app.reply`
 * answers a request by its method and path, and `app.bodies` collects what was posted. Most cases
 * start from `answerAll`, which stops right after Submit, when the request for the day is waiting
 * for its reply. From there each test decides which of the two requests fails.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigateToNotifications } from '@/core/navigation/destinations';
import { goBack, openAboveForms } from '@/core/navigation/navigation';
import { notifications } from '@/features/notifications';
import { selfAssessment } from '@/features/self-assessment';
import { press, startApp } from '@/main/testing';

import { unwellQuestionnaire } from '.';

const good = (data: unknown) => ({ status: 200, data });
/**
 * `questionID` holds a text here, next to `questionEN`, and the key is `ID`. In the sent answers
 * `questionID` is that key.
 */
const ask = { questionEN: 'How?', questionID: 'Apa?' };
const questions = [
  { ...ask, ID: 'words', answerType: 'TextBox' },
  { ...ask, ID: 'ills', answerType: 'checkbox', hasOther: true, answers: [{ ID: 'c' }] },
];
/**
 * Goes out before `ANSWERS`, which is not requested until this one has succeeded.
 */
const DAY = 'POST /ert/health';
const ANSWERS = 'POST /ert/unwell/response';

/**
 * Fills in both kinds of question: words in a text box, then the first checkbox of the second
 * question.
 */
async function answerAll() {
  const app = startApp([unwellQuestionnaire, selfAssessment]);
  await app.open({ name: 'UnwellQuestionnaire' });
  await app.reply('GET /ert/unwell/root', good(questions));
  fireEvent.changeText(await screen.findByLabelText('How?'), 'Dizzy');
  await press('Next');
  fireEvent.press(screen.getByTestId('CHECK_BOX_BUTTON_0'));
  await press('Submit');
  return app;
}

// A status of 500 is a reply, so the saga passes on an empty list and the next question appears.
// The bare text stands for a failure without a reply: the callback never runs, and the user stays
// at the first question.
test.each([
  ['refused', { status: 500 }, 'Second?'],
  ['not answered', 'Bad Gateway', 'First?'],
])('when the further questions are %s, %j leaves the user at "%s"', async (_, reply, shown) => {
  const app = startApp([unwellQuestionnaire]);
  await app.open({ name: 'UnwellQuestionnaire' });
  const answers = [{ ID: 'more', answerEN: 'Yes', hasBranch: true }];
  const asked = ['First?', 'Second?'].map((questionEN) => ({
    ID: questionEN,
    questionEN,
    answers,
  }));
  await app.reply('GET /ert/unwell/root', good(asked));
  fireEvent.press(await screen.findByRole('radio', { name: 'Yes' }));
  await app.reply('GET /ert/unwell/branch?answerID=more', reply);
  await press('OK');
  expect(await screen.findByText(shown)).toBeVisible();
});

// The inbox already lies below the questions. Going back to that one would drop the form, so the
// typed word must still be there after one step back.
test('a push message opens above the questions, also if the inbox is below them', async () => {
  const app = startApp([unwellQuestionnaire, notifications]);
  await app.open({ name: 'NotificationsContainer' }, { name: 'UnwellQuestionnaire' });
  await app.reply('GET /ert/unwell/root', good(questions));
  fireEvent.changeText(await screen.findByLabelText('How?'), 'Dizzy');
  act(() => openAboveForms(() => navigateToNotifications({ activeTab: 'GENERAL' })));
  act(() => void goBack());
  expect(await screen.findByDisplayValue('Dizzy')).toBeVisible();
});

test('a second try only sends the answers, not the status again', async () => {
  const app = await answerAll();
  await app.reply(DAY, good({ reservationCancelled: true }));
  // The day is saved by now, so this refusal gets the alert about unsent answers, not the plain
  // one.
  await app.reply(ANSWERS, { status: 400 });
  expect(screen.getByText('Your answers have not been sent')).toBeVisible();
  expect(screen.getByText(/^Your status has been saved/)).toBeVisible();
  await press('OK');
  await press('Submit');
  await app.reply(ANSWERS, good(null));
  // The text question has no list to choose from, so its `answers` are missing. The second has a
  // choice but no words of its own.
  const answers = [
    { questionID: 'words', otherAnswer: 'Dizzy' },
    { answers: ['c'], questionID: 'ills', otherAnswer: '' },
  ];
  const day = { healthStatus: 'UNWELL', workplace: 'SICK' };
  // One day and twice the answers: the second try found the record in the store and skipped the
  // first request.
  expect(app.bodies).toEqual([day, { answers }, { answers }]);
  // `reservationCancelled` came with the first try only, so this notice shows that the record
  // outlived the failure.
  expect(await screen.findByText(/^Your reservation for the day/)).toBeVisible();
  await press('OK');
  expect(await screen.findByText('No, still WFH')).toBeVisible();
});

test.each([
  [{}, 'Oops, there seems be some problem…'],
  [{ message: 'You are on leave.' }, 'You are on leave.'],
])('a status refused with %j says "%s", and nothing more is sent', async (reply, told) => {
  const app = await answerAll();
  await app.reply(DAY, { status: 400, ...reply });
  expect(screen.getByText(told)).toBeVisible();
  // The one body is that of the day. A refusal there ends the saga before the answers are
  // requested.
  expect(app.bodies).toHaveLength(1);
});

// The message of the backend takes the place of the translated text that `refusalText` falls back
// on.
test('refused answers are explained in the words of the backend', async () => {
  const app = await answerAll();
  await app.reply(DAY, good({}));
  await app.reply(ANSWERS, { status: 400, message: 'One question is new.' });
  expect(screen.getByText('One question is new.')).toBeVisible();
});
