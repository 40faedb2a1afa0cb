/*
 * Asks for the kind of place and then shows the fields that belong to it: a link, a room or an
 * address. The kind is kept in `draft.location`, and nothing more is drawn until it is set.
 * Changing the kind resets the fields of all kinds in one call, so a draft does not carry a room
 * or a link over from an earlier choice.
 */
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Revealed } from '@/components/fields/Revealed';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { SessionDraft } from '../session-draft';
import type { SessionLocation } from '../types';
import { SessionRoom } from './SessionRoom';

interface Props {
  draft: SessionDraft;
  /**
   * Merged into the draft by the owner. A field must be named to be cleared, which is why the
   * resets below list theirs explicitly.
   */
  onChange: (part: Partial<SessionDraft>) => void;
  disabled: boolean;
}

/**
 * Spread before the choice from `SessionRoom`, so whatever that choice leaves out is cleared. If
 * it sends only a building, the old floor and room become undefined; if it sends a building and a
 * floor, only the room does.
 */
const noRoom = { building: undefined, floor: undefined, room: undefined };
/**
 * Covers each kind of place. A new kind with its own fields needs them added here, or their values
 * would survive a change of place.
 */
const nowhere = { ...noRoom, msTeamsLink: '', locationAddress: '' };

/** Where a session takes place. Each kind of place has its own fields. */
export function SessionPlace({ draft, onChange, disabled }: Props) {
  // `location` is also the key of `Revealed`, so going from 'ONLINE' to 'OFFLINE_NON_KIVO' mounts
  // a new block instead of updating the one already shown.
  const { location, msTeamsLink, locationAddress } = draft;
  const t = useTexts();
  // The dropdown takes a name as its value but reports the whole row, so the draft stores the id
  // and the name is looked up again on each render.
  const places: { id: SessionLocation; name: string }[] = [
    { id: 'ONLINE', name: t('coaching_and_mentoring.create_session.details.location.online') },
    {
      id: 'OFFLINE_KIVO',
      name: t('coaching_and_mentoring.create_session.details.location.offline_kivo'),
    },
    {
      id: 'OFFLINE_NON_KIVO',
      name: t('coaching_and_mentoring.create_session.details.location.offline_non_kivo'),
    },
  ];
  return (
    <>
      <Field label={t('coaching_and_mentoring.create_session.details.location.title')} required>
        <CustomDropdown
          data={places}
          value={places.find(({ id }) => id === location)?.name}
          placeholderText={t('coaching_and_mentoring.create_session.details.location.placeholder')}
          disabled={disabled}
          onValueChange={({ id }) => onChange({ ...nowhere, location: id })}
        />
      </Field>
      {location && (
        <Revealed key={location}>
          {location === 'ONLINE' && (
            <Field label={t('coaching_and_mentoring.create_session.details.link.label')} required>
              <CustomTextInput
                value={msTeamsLink}
                onChangeText={(text) => onChange({ msTeamsLink: text })}
                placeholder={t('coaching_and_mentoring.create_session.details.link.placeholder')}
                icon={Images.icons.general.ic_hyperlink}
                isRightIcon
                inputMode="url"
                autoCapitalize="none"
                autoCorrect={false}
                disabled={disabled}
              />
            </Field>
          )}
          {location === 'OFFLINE_KIVO' && (
            <SessionRoom
              draft={draft}
              onChange={(choice) => onChange({ ...noRoom, ...choice })}
              disabled={disabled}
            />
          )}
          {location === 'OFFLINE_NON_KIVO' && (
            <Field
              label={t('coaching_and_mentoring.create_session.details.address.label')}
              required
            >
              <CustomTextInput
                value={locationAddress}
                onChangeText={(text) => onChange({ locationAddress: text })}
                placeholder={t('coaching_and_mentoring.create_session.details.address.placeholder')}
                maxLength={300}
                disabled={disabled}
              />
            </Field>
          )}
        </Revealed>
      )}
    </>
  );
}
