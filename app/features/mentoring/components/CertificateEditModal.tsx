/*
 * Edits the name and organization of one certificate in a sheet. The form starts from the given
 * certificate, or from empty fields for a new one, and keeps the typed text as a draft in a map
 * that the caller owns. Saving merges the draft into the certificate and hands it to `onSave`;
 * nothing is sent to the server from here.
 */
import { StyleSheet } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { Field } from '@/components/fields/Field';
import { Sheet } from '@/components/overlays/Sheet';
import { useDraft } from '@/components/overlays/use-draft';
import { useTexts } from '@/i18n';

import type { MentorCertificate } from '../types';

/** What was typed, by the id of the certificate, or by the certificate itself while it has none. */
export type CertificateDrafts = Map<unknown, Pick<MentorCertificate, 'name' | 'organization'>>;

interface Props {
  /** Left out for a new certificate. */
  certificate?: MentorCertificate;
  /**
   * Has to be the same map on every render, since the typed text is kept in it.
   */
  drafts: CertificateDrafts;
  onSave: (certificate: MentorCertificate) => void;
  /**
   * Reachable only for an existing certificate. A new one has Cancel in the same place.
   */
  onDelete: () => void;
  onClose: () => void;
}

/** Room for two lines, because names of certificates are long. */
const HEIGHT = 64;

export function CertificateEditModal(props: Props) {
  const t = useTexts();
  return (
    <Sheet
      blurBackground
      onClose={props.onClose}
      label={t('coaching_and_mentoring.create_update_mentor_profile.license_certifications')}
      childrenStyle={styles.content}
    >
      <CertificateForm {...props} />
    </Sheet>
  );
}

/** Keeps the text inside the sheet: text from outside comes a moment late, and Android then doubles letters. */
function CertificateForm({ certificate, drafts, onSave, onDelete, onClose }: Props) {
  const t = useTexts();
  // The id is preferred as the key because a reload brings a new object for the same certificate:
  // with id '7' the draft is found again. A certificate without an id is known only by its object,
  // and a new one has the key `undefined`.
  const [draft, setDraft] = useDraft(drafts, certificate?.idCertificate ?? certificate, {
    name: certificate?.name ?? '',
    organization: certificate?.organization ?? '',
  });
  const { name, organization } = draft;
  // The order matters: later spreads win. Id '7' with 'Coach' and the draft 'Master coach' gives
  // id '7' with 'Master coach', while a new certificate keeps the null id.
  const save = () => onSave({ idCertificate: null, ...certificate, ...draft });
  return (
    <>
      <Field label={t('general.name')} required>
        <CustomTextArea
          value={name}
          onChangeText={(typed) => setDraft((before) => ({ ...before, name: typed }))}
          maxLength={100}
          componentHeight={HEIGHT}
          placeholder={t('coaching_and_mentoring.create_update_mentor_profile.name_certification')}
        />
      </Field>
      <Field label={t('general.organization')} required>
        <CustomTextArea
          value={organization}
          onChangeText={(typed) => setDraft((before) => ({ ...before, organization: typed }))}
          maxLength={100}
          componentHeight={HEIGHT}
          placeholder={t(
            'coaching_and_mentoring.create_update_mentor_profile.issued_organization_company',
          )}
        />
      </Field>
      <ButtonRow style={styles.buttons}>
        {certificate ? (
          <Button danger onPress={onDelete}>
            {t('general.delete')}
          </Button>
        ) : (
          <Button onPress={onClose}>{t('general.cancel')}</Button>
        )}
        <Button filled disabled={!name.trim() || !organization.trim()} onPress={save}>
          {t('general.save')}
        </Button>
      </ButtonRow>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  buttons: { marginTop: 8 },
});
