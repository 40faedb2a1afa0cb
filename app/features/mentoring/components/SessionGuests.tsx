/*
 * Draws the attendee part of the session form: a limited or unlimited number of places and, for
 * coaching, an open session or one closed to a single invitee. The component holds no state of its
 * own: the values come from `draft`, and each edit leaves through `onChange` as a partial draft
 * for the owner to merge. When a `session` is given, the attendee field also asks to be scrolled
 * into view and shows an error once the draft falls below the enrolment.
 */
import { useContext, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field, Reveal } from '@/components/fields/Field';
import { RadioList } from '@/components/fields/RadioList';
import { EnvConfig } from '@/core/settings';
import { Images } from '@/core/theme';
import { regexEmailWithoutDomain } from '@/core/validations';
import { useTexts } from '@/i18n';

import { isBelowEnrolment, type SessionDraft } from '../session-draft';
import type { SessionDetails } from '../types';

interface Props {
  draft: SessionDraft;
  /**
   * Gets only the fields that change together. Choosing open or closed, for example, sends
   * `classType` and resets `invitee` in the same call, so a name typed for a closed session does
   * not outlive that choice.
   */
  onChange: (part: Partial<SessionDraft>) => void;
  /** The session to change. Undefined for a new one. */
  session?: SessionDetails;
}

/**
 * The radio list reports a position, not an id, so this order must match the rows below: 0 is
 * 'LIMITED' and 1 is 'UNLIMITED'.
 */
const limits = ['LIMITED', 'UNLIMITED'] as const;
/**
 * Paired by position with the coaching rows in the same way. Only 'CLOSE' shows the invitee input,
 * which takes the part before the @: the domain is drawn beside it and is not added to the draft.
 */
const classTypes = ['OPEN', 'CLOSE'] as const;

/** How many people may come, and for coaching also who. */
export function SessionGuests({ draft, onChange, session }: Props) {
  // Choosing a limit also puts `noAttendees` back to the saved count. A session saved with 10
  // places gets 10 again, while a new session, or a saved count of 0, gets undefined.
  const { attendees, noAttendees, classType, invitee } = draft;
  const t = useTexts();
  // Coaching disables both the limit and the count, so this part leaves them as the draft has
  // them. It also adds the second field.
  const isCoaching = draft.sessionType === 'COACHING';
  const reveal = useContext(Reveal);
  const field = useRef<View>(null);
  const isOnlyChoice = !!session;
  // The fields above are disabled in an existing session. Scrolls down to the only one that can be changed.
  useEffect(() => {
    // Effects run after mounting, so the ref is filled by then. `draft` is not a dependency, so
    // typing a number does not by itself scroll the form again.
    if (isOnlyChoice && field.current) reveal(field.current);
  }, [isOnlyChoice, reveal]);
  return (
    <>
      <View ref={field}>
        <Field
          stacked
          required
          label={t('coaching_and_mentoring.create_session.details.attendees.title')}
          error={
            session &&
            isBelowEnrolment(draft, session) &&
            t('coaching_and_mentoring.update_session.attendees_error')
          }
        >
          <RadioList
            columns={2}
            disabled={isCoaching}
            data={[
              {
                id: 'limited',
                name: t('coaching_and_mentoring.create_session.details.attendees.limited'),
              },
              {
                id: 'unlimited',
                name: t('coaching_and_mentoring.create_session.details.attendees.unlimited'),
              },
            ]}
            initialSelection={limits.indexOf(attendees)}
            onChangeSelection={(index) =>
              onChange({ attendees: limits[index], noAttendees: session?.noAttendees || undefined })
            }
          />
          {attendees === 'LIMITED' && (
            <CustomTextInput
              value={noAttendees?.toString()}
              onChangeText={(text) => onChange({ noAttendees: wholeNumber(text) })}
              placeholder={t('coaching_and_mentoring.create_session.details.attendees.placeholder')}
              inputMode="numeric"
              maxLength={5}
              icon={Images.icons.general.ic_user}
              isRightIcon
              disabled={isCoaching}
            />
          )}
        </Field>
      </View>
      {isCoaching && (
        <Field
          stacked
          required
          label={t('coaching_and_mentoring.create_session.details.coaching_type.title')}
          hint={t(
            `coaching_and_mentoring.create_session.details.coaching_type.${classType === 'OPEN' ? 'open_hint' : 'close_hint'}`,
          )}
        >
          <RadioList
            columns={2}
            data={[
              {
                id: 'open',
                name: t('coaching_and_mentoring.create_session.details.coaching_type.open'),
              },
              {
                id: 'close',
                name: t('coaching_and_mentoring.create_session.details.coaching_type.close'),
              },
            ]}
            initialSelection={classTypes.indexOf(classType)}
            onChangeSelection={(index) => onChange({ classType: classTypes[index], invitee: '' })}
          />
          {classType === 'CLOSE' && (
            <CustomTextInput
              value={invitee}
              onChangeText={(text) => onChange({ invitee: text })}
              placeholder={t(
                'coaching_and_mentoring.create_session.details.email_attendee.placeholder',
              )}
              regexExpression={regexEmailWithoutDomain}
              errorMessage={t('coaching_and_mentoring.create_session.details.email_attendee.error')}
              rightText={`@${EnvConfig.COMPANY_EMAIL_DOMAIN}`}
              autoCapitalize="none"
              autoCorrect={false}
            />
          )}
        </Field>
      )}
    </>
  );
}

/** The whole number at the start of a text, if there is one. */
const wholeNumber = (text: string) => {
  // Reads the leading digits and drops the rest: '12a' gives 12 and '007' gives 7. Text such as
  // 'abc' gives NaN, which becomes undefined so that the input never shows "NaN".
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? undefined : number;
};
