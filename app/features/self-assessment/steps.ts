/** Where an assessment is; the numbers travel as the parameter of its screen. */
export const SELF_ASSESSMENT_STEPS = {
  SELF_ASSESSMENT_QUESTIONNAIRE: 0,
  TRANSPORTATION_MODE_SELECTION: 1,
  TRANSPORTATION_MODE_CONFIRMATION: 2,
  SHUTTLE_CAR_SELECTION: 3,
  SELF_ASSESSMENT_RESULT: 4,
  SHUTTLE_CAR_CONFIRMATION: 5,
  SHUTTLE_CAR_SUCCESS: 6,
  SHUTTLE_CAR_FAILURE: 7,
} as const;

/** The transport mode of the company's own car. */
export const SHUTTLE_CAR_ANSWER = 'CARPOOL';
