/*
 * Shows an outlet in two disabled fields, one for its name and one for its owner, phone and
 * address. The button comes from the parent, so the same fields serve a form that can look for an
 * outlet and one that can't.
 */
import type { ReactNode } from 'react';

import { ClickableInputField } from '@/components/fields/ClickableInputField';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { Field } from '@/components/fields/Field';
import { useTexts } from '@/i18n';

import type { Outlet } from '../types';

interface Props {
  outlet?: Outlet;
  /** Finds an outlet. */
  button: ReactNode;
}

/** The outlet of a visit: its name, owner and address. */
export function OutletFields({ outlet, button }: Props) {
  const t = useTexts();
  // The defaults keep the word "undefined" out of the text below. Without an outlet the three
  // labels stand there with nothing after them.
  const { ownerName = '', ownerNumber = '', address = '' } = outlet ?? {};
  return (
    <>
      <Field label={t('rovia.retail_outlet_name')}>
        <ClickableInputField disabled value={outlet?.roName} placeholder="Select RO here" />
        {button}
      </Field>
      <Field label={t('rovia.detail_of_retail_outlet')}>
        <CustomTextArea
          disabled
          componentHeight={112}
          value={`Owner: ${ownerName}\nPhone: ${ownerNumber}\nAddress: ${address}`}
        />
      </Field>
    </>
  );
}
