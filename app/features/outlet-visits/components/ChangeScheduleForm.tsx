/*
 * Shows an existing visit in the layout of the form for a new one, with its places and outlet
 * locked and its day open to change. A newly picked day lives in local state and lies over the
 * planned one until it is submitted. Submitting goes through `useSubmission`, which gets the
 * question to ask and a function that builds the update action around a callback.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Form } from '@/components/fields/Form';
import { dayOf } from '@/components/text/dates';
import { useTexts } from '@/i18n';

import { updateScheduleRO } from '../actions';
import type { Schedule } from '../types';
import { useSubmission } from '../use-submission';
import { levels, LocationField } from './LocationField';
import { OutletFields } from './OutletFields';
import { VisitDayField } from './VisitDayField';

/** Only the day of a visit can be changed. */
export function ChangeScheduleForm({ schedule }: { schedule: Schedule }) {
  const { id, scheduleDate, roDetail: outlet } = schedule;
  const t = useTexts();
  const submit = useSubmission();
  const planned = scheduleDate && dayOf(scheduleDate);
  const [date, setDate] = useState<string>();

  const { roRegionName, roCityName, roDistrictName, roSubDistrictName } = outlet ?? {};
  // Must keep the order of `levels`, because the fields below look up their name by index: 0 is
  // the region, 3 the sub-district.
  const names = [roRegionName, roCityName, roDistrictName, roSubDistrictName];
  const isMoved = date && date !== planned;
  // Stays undefined until there is something to send, which disables the button. If the 10th is
  // planned, picking the 12th gives a body, and picking the 10th again takes it away.
  const body = isMoved && outlet?.ownerName ? { scheduleDate: date } : undefined;
  const question = { title: 'Are you sure want to change schedule?' };
  return (
    <Form
      footer={
        <Button
          filled
          disabled={!body}
          onPress={() =>
            body && submit(question, (callback) => updateScheduleRO({ id, body, callback }))
          }
        >
          {t('rovia.submit')}
        </Button>
      }
    >
      {levels.map((level, at) => (
        <LocationField key={level.loctype} level={level} value={names[at]} />
      ))}
      <OutletFields outlet={outlet} button={<Button disabled>{t('rovia.find_ro')}</Button>} />
      <VisitDayField
        value={date ?? planned}
        picked={date}
        onChange={setDate}
        firstDay={outlet?.nextAvailableDate}
      />
    </Form>
  );
}
