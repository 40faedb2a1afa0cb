/*
 * Collects the fields of a session in one draft, which the inputs update through `change`. On
 * every render the draft is turned into something to send: a whole new session, or for an existing
 * one a changed limit. If there is no result the button is disabled, and otherwise it passes that
 * result to `useSavingSession`. The keywords are the exception, as they live in `useTags` and join
 * the draft only for sending.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { DateField } from '@/components/fields/DateField';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { RadioList } from '@/components/fields/RadioList';
import { TagsCreator } from '@/components/fields/TagsCreator';
import { TimeWindow } from '@/components/fields/TimeWindow';
import { useTags } from '@/components/fields/use-tags';
import { Divider } from '@/components/layout/Divider';
import { CardTitle } from '@/components/text/CardTitle';
import { TagsView } from '@/components/text/TagsView';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';
import { today } from '@/today/days';

import { requestClassCategories } from '../actions';
import {
  changedLimit,
  draftOf,
  emptyDraft,
  LONGEST_DESCRIPTION,
  newSessionOf,
  type SessionDraft,
} from '../session-draft';
import type { NewSession, SessionDetails } from '../types';
import { useSavingSession } from '../use-saving-session';
import { SessionGuests } from './SessionGuests';
import { SessionImagePicker } from './SessionImagePicker';
import { SessionPlace } from './SessionPlace';

const MOST_KEYWORDS = 5;
/**
 * The order must match the rows of the radio list, which works with indexes: `MENTORING` selects
 * row 1, and choosing row 0 means coaching.
 */
const kinds = ['COACHING', 'MENTORING'] as const;
/**
 * Choosing coaching also limits the session to one place, whatever was entered before.
 */
const coaching = { sessionType: 'COACHING', attendees: 'LIMITED', noAttendees: 1 } as const;
/**
 * Clears the number, so that the single place of coaching does not stay behind. `attendees` is not
 * listed here and keeps its value.
 */
const mentoring = { sessionType: 'MENTORING', noAttendees: undefined } as const;

/** Makes a new session. Of an existing one, only the number of places can be changed. */
export function SessionForm({ session }: { session?: SessionDetails }) {
  const t = useTexts();
  const saving = useSavingSession();
  // The session fills the draft only on the first render. A later change of the prop leaves the
  // draft alone, but does count in the comparison for `limit`.
  const [draft, setDraft] = useState(session ? draftOf(session) : emptyDraft);
  const categories = useList(requestClassCategories, session ? false : {});
  // Merges into the latest draft and not into the one of this render, so several changes in a row
  // are all kept. A key that is present with the value undefined clears its field, which
  // `mentoring` relies on.
  const change = (part: Partial<SessionDraft>) => setDraft((before) => ({ ...before, ...part }));

  const { description, date, times } = draft;
  // `draft.keywords` is just the starting value and is not updated afterwards. Use `keywords` for
  // the current ones.
  const keywords = useTags({ most: MOST_KEYWORDS, first: draft.keywords });
  // Locks the inputs of an existing session. `SessionGuests` gets the session itself instead of
  // this flag, since the number of places can still change.
  const isFixed = !!session;
  // A text of exactly the longest length is still accepted. The field has no `maxLength`, so a
  // longer text is kept and marked as an error instead of being cut.
  const isTooLong = description.length > LONGEST_DESCRIPTION;
  // A word that the user has typed but not confirmed counts, if there is room.
  const chosen = keywords.isTooMany ? keywords.added : keywords.all;
  // Serves as both the check and the body to send, so the button cannot be enabled without a body.
  // `chosen` has to come after the spread, or the starting keywords would replace it.
  const created = session ? undefined : newSessionOf({ ...draft, keywords: chosen });
  // Undefined for a new session. For an existing one, any falsy result keeps the save button
  // disabled.
  const limit = session && changedLimit(draft, session);

  // `add()` only brings the tag field up to date. The body was built in the same render and
  // already contains the typed word through `chosen`, so it does not wait for the new state.
  const create = (body: NewSession) => {
    if (!keywords.isTooMany) keywords.add();
    saving.create(body);
  };

  // The footer follows the kind of form: saving a limit for an existing session, sending a whole
  // one otherwise. The tags of an existing session get no `onRemoveTag`, and the earliest day to
  // choose is today. Guests and place receive `change` itself, so they can set several fields of
  // the draft in one step.
  return (
    <Form
      footer={
        session ? (
          <Button filled disabled={!limit} onPress={() => limit && saving.update(session, limit)}>
            {t('coaching_and_mentoring.create_session.save')}
          </Button>
        ) : (
          <Button filled disabled={!created} onPress={() => created && create(created)}>
            {t('coaching_and_mentoring.create_session.submit')}
          </Button>
        )
      }
    >
      <Field label={t('coaching_and_mentoring.create_session.category.title')} required>
        <LoadedDropdown
          list={categories}
          nameOf={({ name }) => name}
          value={draft.category}
          onChange={(category) => change({ category })}
          placeholderText={t('coaching_and_mentoring.create_session.category.placeholder')}
        />
      </Field>
      <CardTitle>{t('coaching_and_mentoring.create_session.details.title')}</CardTitle>
      <Field
        label={t('coaching_and_mentoring.create_session.details.type.view_title_2')}
        required
        hint={t(
          `coaching_and_mentoring.create_session.details.type.${draft.sessionType === 'COACHING' ? 'coaching_type' : 'mentoring_type'}`,
        )}
      >
        <RadioList
          columns={2}
          disabled={isFixed}
          data={[
            {
              id: 'coaching',
              name: t('coaching_and_mentoring.create_session.details.type.coaching'),
            },
            {
              id: 'mentoring',
              name: t('coaching_and_mentoring.create_session.details.type.mentoring'),
            },
          ]}
          initialSelection={kinds.indexOf(draft.sessionType)}
          onChangeSelection={(index) => change(index === 0 ? coaching : mentoring)}
        />
      </Field>
      <Field label={t('coaching_and_mentoring.create_session.details.image.title')} required>
        <SessionImagePicker
          image={draft.image}
          onChange={(image) => change({ image })}
          disabled={isFixed}
        />
      </Field>
      <Field label={t('coaching_and_mentoring.create_session.details.name.title')} required>
        <CustomTextInput
          value={draft.name}
          onChangeText={(name) => change({ name })}
          placeholder={t('coaching_and_mentoring.create_session.details.name.placeholder')}
          maxLength={100}
          disabled={isFixed}
        />
      </Field>
      <Field label={t('coaching_and_mentoring.create_session.details.description.title')} required>
        <CustomTextArea
          value={description}
          onChangeText={(text) => change({ description: text })}
          placeholder={t('coaching_and_mentoring.create_session.details.description.placeholder')}
          hint={t('coaching_and_mentoring.create_session.details.description.hint')}
          isError={isTooLong}
          errorText={t('coaching_and_mentoring.create_session.details.description.error')}
          disabled={isFixed}
        />
      </Field>
      <Field
        stacked
        label={t('coaching_and_mentoring.create_session.details.keyword.title')}
        required
      >
        <TagsCreator
          {...keywords.creator}
          placeholder={t('coaching_and_mentoring.create_session.details.keyword.placeholder')}
          hint={t('coaching_and_mentoring.create_session.details.keyword.hint')}
          disabled={isFixed}
        />
        {keywords.added.length > 0 && (
          <TagsView tags={keywords.added} onRemoveTag={isFixed ? undefined : keywords.remove} />
        )}
      </Field>
      <Divider />
      <Field label={t('coaching_and_mentoring.create_session.details.schedule.title')} required>
        <DateField
          label={t('coaching_and_mentoring.create_session.details.schedule.date_label')}
          value={date}
          onChange={(day) => change({ date: day })}
          minDate={today()}
          disabled={isFixed}
        />
      </Field>
      <TimeWindow
        startLabel={t('coaching_and_mentoring.create_session.details.schedule.start_time_label')}
        endLabel={t('coaching_and_mentoring.create_session.details.schedule.end_time_label')}
        times={times}
        onChange={(chosen) => change({ times: chosen })}
        errorText={t('coaching_and_mentoring.create_session.details.error')}
        disabled={isFixed}
      />
      <Divider />
      <SessionGuests draft={draft} onChange={change} session={session} />
      <Divider />
      <SessionPlace draft={draft} onChange={change} disabled={isFixed} />
    </Form>
  );
}
