/*
 * Leads the user through an assessment on one screen, where `step` selects the view. The health
 * questions lead to the choice of transport or straight to the result. A transport that is not
 * allowed asks for confirmation first, and the shuttle car adds its own steps through
 * `useShuttleCar`. The answers are kept here and not in the views, so they survive a change of
 * step.
 */
import { useState, type ReactNode } from 'react';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { noAnswers, type QuestionnaireQuestion } from '@/components/questionnaire';
import { useList } from '@/core/loading/loaded';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import type { ScreenProps } from '@/core/navigation/navigation';
import { settle } from '@/core/navigation/settling';
import { useThisScreen } from '@/core/navigation/this-screen';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';
import { useDayEnd } from '@/today/use-day-end';

import * as actions from '../actions';
import { LoadedQuestionnaire } from '../components/LoadedQuestionnaire';
import { SelfAssessmentQuestionnaireView } from '../components/SelfAssessmentQuestionnaireView';
import { SelfAssessmentResultView } from '../components/SelfAssessmentResultView';
import { ShuttleCarConfirmationView } from '../components/ShuttleCarConfirmationView';
import { ShuttleCarFailureView } from '../components/ShuttleCarFailureView';
import { ShuttleCarSuccessView } from '../components/ShuttleCarSuccessView';
import { TransportationModeConfirmationView } from '../components/TransportationModeConfirmationView';
import { chosenIn, shuttleQuestions, transportationQuestion } from '../questions';
import { SELF_ASSESSMENT_STEPS as STEPS, SHUTTLE_CAR_ANSWER } from '../steps';
import type { TransportationMode } from '../types';
import { useShuttleCar } from '../use-shuttle-car';

/** While it lies below other screens, it may be asked for another day, or another step. */
export default function SelfAssessmentContainer({
  route: { params },
}: ScreenProps<'SelfAssessment'>) {
  // A new day or starting step changes the key, so React mounts a fresh `Assessment`. Without it,
  // the old step and answers would stay, since `useState` reads `type` on the first render alone.
  return <Assessment key={`${params.date} ${params.type}`} {...params} />;
}

/** The steps of an assessment: health questions, transport, result. */
function Assessment({ date, type }: ScreenProps<'SelfAssessment'>['route']['params']) {
  const t = useTexts();
  const dispatch = useDispatch();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const { close } = useThisScreen();
  const [step, setStep] = useState(type);
  const goTo = (next: number) => {
    settle();
    setStep(next);
  };
  // Held above the views so that going back shows the earlier choice still selected.
  const [transport, setTransport] = useState(noAnswers);
  // Remembers the chosen mode while the confirmation step asks about it, because it has not been
  // saved by then.
  const [mode, setMode] = useState<TransportationMode>();
  const [trip, setTrip] = useState(noAnswers);
  const car = useShuttleCar(date, goTo);
  useDayEnd(date);

  // An assessment opened at its result has no use for the two lists, so the argument is `false`
  // there. Otherwise both are requested from the start, before their steps are reached.
  const asksForTransport = type !== STEPS.SELF_ASSESSMENT_RESULT && {};
  const modes = useList(actions.getTransportationModes, asksForTransport, { reload: 'never' });
  const routes = useList(actions.getAvailableRoutes, asksForTransport, { reload: 'never' });

  const changeMode = () => goTo(STEPS.TRANSPORTATION_MODE_SELECTION);
  const showResult = () => goTo(STEPS.SELF_ASSESSMENT_RESULT);
  // The callback runs once the store holds the verdict for the new transport, so the next step
  // does not show an outdated one.
  const saveMode = ({ ID }: TransportationMode, callback: () => void) =>
    dispatch(actions.updateSelfAssessmentTransportation({ date, transportationID: ID, callback }));
  const submitMode = ([question]: QuestionnaireQuestion[]) => {
    const chosen = modes.rows?.find(({ ID }) => ID === chosenIn(question));
    // Without a selection, or with an ID that is not in the list, nothing is sent and the step
    // stays.
    if (!chosen) return;
    setMode(chosen);
    // A mode that is not allowed is not saved yet. For an allowed one, the shuttle car goes on to
    // its booking and others go to the result.
    if (!chosen.allowed) goTo(STEPS.TRANSPORTATION_MODE_CONFIRMATION);
    else saveMode(chosen, chosen.ID === SHUTTLE_CAR_ANSWER ? car.begin : showResult);
  };
  // Leaving depends on the step: the result goes to the dashboard, and the seat confirmation gives
  // up the reserved seat first. In the other steps the screen closes.
  const pressBack = () => {
    if (step === STEPS.SELF_ASSESSMENT_RESULT) navigateToHealthDashboard();
    else if (step === STEPS.SHUTTLE_CAR_CONFIRMATION) car.cancel();
    else close();
  };

  // Functions and not elements, so the view of the current step alone is built. A number without
  // an entry shows an empty screen.
  const views: Record<number, () => ReactNode> = {
    [STEPS.SELF_ASSESSMENT_QUESTIONNAIRE]: () => (
      <SelfAssessmentQuestionnaireView
        date={date}
        onVerdict={(isAllowed) => (isAllowed ? changeMode() : goTo(STEPS.SELF_ASSESSMENT_RESULT))}
      />
    ),
    // This step and the shuttle selection render the same component in the same place. Their
    // different keys keep React from carrying inner state from one to the other.
    [STEPS.TRANSPORTATION_MODE_SELECTION]: () => (
      <LoadedQuestionnaire
        key="transport"
        name="Transport Mode Selection"
        list={modes}
        toQuestions={(rows) => [transportationQuestion(rows, isCompanyUser, t)]}
        answers={transport}
        onChange={setTransport}
        onSubmitQuestionnaire={submitMode}
      />
    ),
    // Keeping the mode saves it and shows the result, which may now be a refusal. `mode` was set
    // by `submitMode` on the way here.
    [STEPS.TRANSPORTATION_MODE_CONFIRMATION]: () => (
      <TransportationModeConfirmationView
        onChangeMode={changeMode}
        onKeepMode={() => mode && saveMode(mode, showResult)}
      />
    ),
    [STEPS.SHUTTLE_CAR_SELECTION]: () => (
      <LoadedQuestionnaire
        key="trip"
        name="Shuttle Car Selection"
        list={routes}
        toQuestions={(rows) => shuttleQuestions(rows, t)}
        answers={trip}
        onChange={setTrip}
        onSubmitQuestionnaire={car.book}
      />
    ),
    [STEPS.SHUTTLE_CAR_CONFIRMATION]: () => (
      <ShuttleCarConfirmationView {...car.booking} onCancel={car.cancel} onConfirm={car.confirm} />
    ),
    // The seat is already confirmed here, so the button merely moves on to the result.
    [STEPS.SHUTTLE_CAR_SUCCESS]: () => (
      <ShuttleCarSuccessView {...car.booking} onSubmit={showResult} />
    ),
    // Offers two ways out: another transport, or other trip answers with the earlier ones still
    // selected.
    [STEPS.SHUTTLE_CAR_FAILURE]: () => (
      <ShuttleCarFailureView
        {...car.refusal}
        onChangeMode={changeMode}
        onChangeService={() => goTo(STEPS.SHUTTLE_CAR_SELECTION)}
      />
    ),
    [STEPS.SELF_ASSESSMENT_RESULT]: () => <SelfAssessmentResultView date={date} />,
  };
  return (
    <Screen title={t('general.call_tree')} onBack={pressBack}>
      {views[step]?.()}
    </Screen>
  );
}
