/*
 * Builds the sample questionnaires in English and Indonesian, with follow-up questions that open
 * on certain answers. `question` expands a short notation, and `questionnaire` wraps the first
 * questions and the branches in an object that hands them out. `root` holds the questions to begin
 * with, and `branch` takes the id of a chosen answer and returns what follows it. Follow-ups can
 * have branches of their own, because all branches lie in one flat record.
 */
import type { Question } from '../../app/components/questionnaire/types';

type Text = [english: string, indonesian: string];

/**
 * The keys of `answers` become the answer ids. `branches` knows an answer by that id alone, so an
 * id must not come twice in one questionnaire: 'contact-yes' and 'test-yes' could not both be
 * 'yes'.
 */
interface Given {
  type?: 'RadioButton' | 'CheckBox' | 'TextBox';
  hasOther?: boolean;
  answers?: Record<string, Text>;
}

/** `question('travel', ['Have you…?', 'Apakah…?'], { answers: { 'travel-yes': ['Yes', 'Ya'] } })` */
function question(
  ID: string,
  [questionEN, questionID]: Text,
  { type = 'RadioButton', hasOther = false, answers = {} }: Given,
): Question {
  // The order of the keys in `answers` decides `seqNo`, counted from 0: 'symptoms-none' gets 0 and
  // 'symptoms-cold' gets 3. Ids made only of digits would upset this, since JavaScript lists such
  // keys first, in ascending order.
  return {
    ID,
    questionEN,
    questionID,
    answerType: type,
    hasOther,
    answers: Object.entries(answers).map(([answer, [answerEN, answerID]], seqNo) => ({
      ID: answer,
      answerEN,
      answerID,
      seqNo,
    })),
  };
}

/** Each answer lists its follow-up questions. `branches` holds them by the id of the answer. */
function questionnaire(root: Question[], branches: Record<string, Question[]>) {
  // Copies the questions and gives each answer the ids of its follow-ups, not the questions
  // themselves. 'contact-yes' gets `hasBranch` true and ['contact-when', 'contact-test'], while
  // 'contact-no' gets false and an empty list.
  const told = (questions: Question[]) =>
    questions.map((each) => ({
      ...each,
      answers: each.answers?.map((answer) => ({
        ...answer,
        hasBranch: answer.ID in branches,
        branchQuestions: branches[answer.ID]?.map(({ ID }) => ID) ?? [],
      })),
    }));
  // Branches pass through `told` as well, or deeper levels would stay hidden:
  // `branch('contact-yes')` includes 'contact-test', whose answer 'test-yes' points on to
  // 'test-result'. An answer without follow-ups gives an empty list.
  return { root: told(root), branch: (answerID: string) => told(branches[answerID] ?? []) };
}

/** Asked before an employee may come to the office. */
export const selfAssessment = questionnaire(
  [
    question(
      'contact',
      [
        'Have you been in close contact with somebody who has COVID in the last 14 days?',
        'Apakah Anda melakukan kontak erat dengan penderita COVID dalam 14 hari terakhir?',
      ],
      { answers: { 'contact-no': ['No', 'Tidak'], 'contact-yes': ['Yes', 'Ya'] } },
    ),
    question(
      'symptoms',
      [
        'Which of these have you felt in the last three days?',
        'Manakah yang Anda rasakan dalam tiga hari terakhir?',
      ],
      {
        type: 'CheckBox',
        hasOther: true,
        answers: {
          'symptoms-none': ['None of these', 'Tidak ada'],
          'symptoms-fever': ['Fever', 'Demam'],
          'symptoms-cough': ['Cough', 'Batuk'],
          'symptoms-cold': ['Runny nose', 'Pilek'],
        },
      },
    ),
    question(
      'travel',
      [
        'Have you come back from another city or country this week?',
        'Apakah Anda baru kembali dari luar kota atau luar negeri minggu ini?',
      ],
      {
        answers: {
          'travel-no': ['No', 'Tidak'],
          'travel-city': ['Yes, from another city', 'Ya, dari luar kota'],
          'travel-abroad': ['Yes, from another country', 'Ya, dari luar negeri'],
        },
      },
    ),
    question(
      'remark',
      ['Is there anything else that we should know?', 'Adakah hal lain yang perlu kami ketahui?'],
      { type: 'TextBox' },
    ),
  ],
  {
    'contact-yes': [
      question('contact-when', ['When was that?', 'Kapan itu terjadi?'], {
        answers: {
          'when-recent': ['Less than five days ago', 'Kurang dari lima hari lalu'],
          'when-earlier': ['Earlier', 'Sebelumnya'],
        },
      }),
      question('contact-test', ['Have you been tested since?', 'Apakah Anda sudah dites?'], {
        answers: { 'test-yes': ['Yes', 'Ya'], 'test-no': ['Not yet', 'Belum'] },
      }),
    ],
    'test-yes': [
      question('test-result', ['What was the result?', 'Apa hasilnya?'], {
        answers: {
          'result-negative': ['Negative', 'Negatif'],
          'result-positive': ['Positive', 'Positif'],
        },
      }),
    ],
  },
);

/**
 * Here an answer of a check box question has a branch too: 'feeling-fever' leads to 'temperature',
 * while the other feelings lead to nothing.
 */
export const unwellQuestionnaire = questionnaire(
  [
    question('feeling', ['How do you feel?', 'Bagaimana kondisi Anda?'], {
      type: 'CheckBox',
      hasOther: true,
      answers: {
        'feeling-fever': ['Fever', 'Demam'],
        'feeling-cough': ['Cough', 'Batuk'],
        'feeling-headache': ['Headache', 'Sakit kepala'],
        'feeling-stomach': ['Stomach ache', 'Sakit perut'],
      },
    }),
    question('doctor', ['Have you seen a doctor?', 'Apakah Anda sudah ke dokter?'], {
      answers: { 'doctor-yes': ['Yes', 'Ya'], 'doctor-no': ['Not yet', 'Belum'] },
    }),
    question(
      'help',
      ['Is there anything that we can do for you?', 'Adakah yang dapat kami bantu?'],
      {
        type: 'TextBox',
      },
    ),
  ],
  {
    'feeling-fever': [
      question('temperature', ['How high is it?', 'Berapa suhu tubuh Anda?'], {
        answers: {
          'temperature-low': ['Below 38 °C', 'Di bawah 38 °C'],
          'temperature-high': ['38 °C or more', '38 °C atau lebih'],
        },
      }),
    ],
    'doctor-yes': [
      question('advice', ['What did the doctor say?', 'Apa saran dokter?'], {
        hasOther: true,
        answers: {
          'advice-rest': ['To rest at home for some days', 'Istirahat di rumah beberapa hari'],
          'advice-hospital': ['To go to a hospital', 'Pergi ke rumah sakit'],
        },
      }),
    ],
  },
);
