import { envelope, Refusal, type Backend, type Call } from '../backend';
import type { Employee } from '../employees';
import { question, withBranches, type Branches } from '../questions';

const root = [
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
  question('help', ['Is there anything that we can do for you?', 'Adakah yang dapat kami bantu?'], {
    type: 'TextBox',
  }),
];

const branches: Branches = {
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
};

export default (): Backend => {
  const responses = new Map<Employee, unknown>();
  return {
    'GET /ert/unwell/root': () => envelope(withBranches(root, branches)),

    'GET /ert/unwell/branch': ({ query }) =>
      envelope(withBranches(branches[query.answerID], branches)),

    'POST /ert/unwell/response': ({ employee, body }: Call) => {
      responses.set(employee, body);
      return envelope();
    },

    'GET /ert/unwell/myresponse': ({ employee }) => {
      if (!responses.has(employee)) throw new Refusal(400, undefined, 'There is none yet.');
      return envelope(responses.get(employee));
    },
  };
};
