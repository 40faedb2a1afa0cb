/*
 * Shows the user's profile card and checklist, lets items be ticked, and saves the ticks or
 * submits them to HR. The ticks live in the loaded record itself: toggle edits it, the section
 * cards and the buttons read it, and save and sendToHr turn it into a submission. Two flags
 * remember what the record cannot tell: whether anything was changed at all, and whether a change
 * is still unsaved. The alerts after saving, sending and going back come from useAnswers.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { Notice } from '@/components/loading/Notice';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { useRecord } from '@/core/loading/loaded';
import { useFormInScreen } from '@/core/navigation/forms';
import { useThisScreen } from '@/core/navigation/this-screen';
import { BLANK, useShownUser } from '@/core/session/use-shown-user';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestChecklistData, requestSaveProgress, requestSendToHr } from '../actions';
import { isAllTicked, isSent, submissionOf, toggleItem } from '../checklist';
import { ChecklistSectionCard } from '../components/ChecklistSectionCard';
import { NewJoinerProfileCard } from '../components/NewJoinerProfileCard';
import { useAnswers } from '../use-answers';

export default function NewJoinerContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const answers = useAnswers();
  const { close } = useThisScreen();
  useFormInScreen();
  const person = useShownUser();
  // Users in this layer get neither the request, the list nor the buttons; only the profile card
  // remains.
  const hasChecklist = person.layer !== 'Layer 0';
  // Never reloaded: that would remove ticks that are not saved yet.
  const loaded = useRecord(requestChecklistData, hasChecklist && {}, { reload: 'never' });
  const checklist = loaded.value;
  /** Stays true after saving: a complete checklist can still be sent then. */
  const [hasChanged, setHasChanged] = useState(false);
  // Set by each toggle, even one that takes a tick back, and cleared by a successful save or
  // submission. It decides whether going back asks first.
  const [isUnsaved, setIsUnsaved] = useState(false);

  // Edits the loaded record instead of a separate draft, so the rows, the check for sending and
  // the submission all see the same ticks.
  const toggle = (sectionId: string, itemId: string) => {
    loaded.edit((before) => toggleItem(before, sectionId, itemId));
    setHasChanged(true);
    setIsUnsaved(true);
  };
  const save = () => {
    if (!checklist) return;
    // Clearing the flag belongs in the callback and not beside the dispatch: after a failed save
    // the ticks are still unsaved, and going back must still ask.
    const callback = () => {
      setIsUnsaved(false);
      answers.tellSaved();
    };
    dispatch(requestSaveProgress({ data: submissionOf(checklist), callback }));
  };
  const sendToHr = () => {
    if (!checklist) return;
    // The record is not loaded again, so the status is set here by hand. That makes isSent true,
    // which locks the rows and both buttons at once.
    const callback = () => {
      setIsUnsaved(false);
      loaded.edit((before) => ({ ...before, status: 'COMPLETE' }));
      answers.tellSent();
    };
    dispatch(requestSendToHr({ data: submissionOf(checklist), callback }));
  };

  // Tells a checklist on its way from one that will not appear, because the request failed or the
  // user has none.
  const isComing = hasChecklist && loaded.progress !== 'failed';
  // Three outcomes: a loaded checklist gives "50% Progress", or "0% Progress" if the number is
  // missing; a coming one gives BLANK, which reserves the place of the badge; otherwise undefined
  // leaves the badge out.
  const shownProgress = checklist
    ? `${checklist.progress ?? 0}% Progress`
    : isComing
      ? BLANK
      : undefined;
  // Without a loaded checklist isNewJoiner is undefined, so the buttons start out locked. A
  // missing isNewJoiner in the reply locks as well.
  const isLocked = !checklist?.isNewJoiner || isSent(checklist);
  // Sending needs an unlocked checklist, a change on this screen and a tick on every item. A
  // checklist that arrives fully ticked therefore cannot be sent before something is toggled.
  // Saving needs no change, only an unlocked checklist.
  return (
    <Screen
      title={t('new_joiner.checklist.title')}
      onBack={() => (isUnsaved ? answers.askBeforeLeaving() : close())}
    >
      <ScrollPage>
        <NewJoinerProfileCard person={person} progress={shownProgress} />
        {hasChecklist && (
          <Loaded small {...loaded} placeholder={<RowsPlaceholder />}>
            {({ sections = [] }) =>
              sections.length === 0 ? (
                <Notice picture={Images.icons.empty_folder} text={t('general.no_data')} />
              ) : (
                sections.map((section) => (
                  <ChecklistSectionCard
                    key={section.id}
                    section={section}
                    isLocked={isLocked}
                    onToggle={(itemId) => toggle(section.id, itemId)}
                  />
                ))
              )
            }
          </Loaded>
        )}
      </ScrollPage>
      {hasChecklist && (
        <BottomBar>
          <ButtonRow>
            <Button disabled={isLocked} onPress={save}>
              {t('new_joiner.checklist.save_progress')}
            </Button>
            <Button
              filled
              disabled={isLocked || !hasChanged || !isAllTicked(checklist)}
              onPress={sendToHr}
            >
              {t('new_joiner.checklist.send_to_hr')}
            </Button>
          </ButtonRow>
        </BottomBar>
      )}
    </Screen>
  );
}
