/*
 * Lists a mentor's certificates and opens one of them, or a new one, in a sheet. The list belongs
 * to the parent, and changes go up through `onChange` as functions. The state `opened` decides
 * both whether the sheet is shown and which entry a save or deletion applies to.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Field } from '@/components/fields/Field';
import { setToaster } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { deleteMentorCertificate } from '../actions';
import type { MentorCertificate } from '../types';
import { CertificateEditModal, type CertificateDrafts } from './CertificateEditModal';
import { CertificateRow } from './CertificateRow';

interface Props {
  certificates: MentorCertificate[];
  /**
   * Takes a function, so that a change applies to the list as it is by then, even if the profile
   * was reloaded in the meantime.
   */
  onChange: (change: (certificates: MentorCertificate[]) => MentorCertificate[]) => void;
}

/** Deleting a stored certificate happens at once. All other changes are saved with the form. */
export function CertificatesField({ certificates, onChange }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  /** The certificate that is open in the sheet. 'new' for one that is not in the list yet. */
  const [opened, setOpened] = useState<MentorCertificate | 'new'>();
  // Created once and kept here, outside the sheet, which unmounts on closing.
  const [drafts] = useState<CertificateDrafts>(() => new Map());
  const close = () => setOpened(undefined);
  // A reload replaces the stored certificates. New ones have no id yet.
  const isOpened = (each: MentorCertificate) =>
    opened !== 'new' && !!opened?.idCertificate
      ? each.idCertificate === opened.idCertificate
      : each === opened;

  // A new certificate goes to the end; an edited one keeps its position.
  const save = (saved: MentorCertificate) => {
    onChange((all) =>
      opened === 'new' ? [...all, saved] : all.map((each) => (isOpened(each) ? saved : each)),
    );
    close();
  };
  // May run long after the sheet has closed. It still finds its certificate, because `isOpened`
  // holds the value of `opened` from the render in which Delete was pressed.
  const remove = () => {
    onChange((all) => all.filter((each) => !isOpened(each)));
    const title = t(
      'coaching_and_mentoring.create_update_mentor_profile.delete_certificate_success',
    );
    dispatch(setToaster({ title, type: 'SUCCESS' }));
  };
  // With id '7' the entry leaves the list only when the request calls back. Without an id the
  // server does not know it, so it is removed right away.
  const deleteOpened = () => {
    close();
    const id = opened === 'new' ? undefined : opened?.idCertificate;
    if (id) dispatch(deleteMentorCertificate({ id, callback: remove }));
    else remove();
  };

  return (
    <Field
      stacked
      label={t('coaching_and_mentoring.create_update_mentor_profile.license_certifications')}
    >
      {certificates.map((certificate, at) => (
        <CertificateRow
          key={at}
          name={certificate.name}
          organization={certificate.organization}
          onEditPress={() => setOpened(certificate)}
        />
      ))}
      <Button buttonImage={Images.icons.general.ic_plus} onPress={() => setOpened('new')}>
        {t('coaching_and_mentoring.create_update_mentor_profile.add_certificate')}
      </Button>
      {opened && (
        <CertificateEditModal
          certificate={opened === 'new' ? undefined : opened}
          drafts={drafts}
          onSave={save}
          onDelete={deleteOpened}
          onClose={close}
        />
      )}
    </Field>
  );
}
