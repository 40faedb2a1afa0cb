/*
 * Collects what a new visit needs: four places from wide to narrow, an outlet in the last of them,
 * and a day. A choice higher up drops what depended on it, so the state can't hold an outlet from
 * a place that is no longer chosen. Once there is an outlet, its detail is loaded for the first
 * free day, which limits the day field. The submit button is enabled when an outlet with an owner
 * name and a day are both present.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Form } from '@/components/fields/Form';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getROLocationDetail, postScheduleRO } from '../actions';
import type { Outlet, Place } from '../types';
import { useSubmission } from '../use-submission';
import { FindOutlet } from './FindOutlet';
import { levels, LocationField } from './LocationField';
import { OutletFields } from './OutletFields';
import { VisitDayField } from './VisitDayField';

export function NewScheduleForm() {
  const t = useTexts();
  const submit = useSubmission();
  /** One place for each level that has been picked. */
  const [places, setPlaces] = useState<Place[]>([]);
  const [outlet, setOutlet] = useState<Outlet>();
  const [date, setDate] = useState<string>();
  /** The day that the calendar opens with. Kept when another place clears `date`. */
  const [pickedDate, setPickedDate] = useState<string>();
  const detail = useRecord(getROLocationDetail, !!outlet && { id: outlet.id });

  // Gets the list already cut at the changed level. With region, district and city chosen, a new
  // city is level 1: `slice(0, 1)` keeps the region, the new city is added, and the old district
  // is gone. The outlet and the day go with it.
  const changePlaces = (picked: Place[]) => {
    setPlaces(picked);
    setOutlet(undefined);
    setDate(undefined);
  };
  const pickDate = (picked?: string) => {
    setDate(picked);
    setPickedDate(picked);
  };
  // Shared by the three day fields below, so that they show the same day while the outlet's detail
  // is missing, loading or loaded.
  const day = { value: date, picked: pickedDate, onChange: pickDate };
  // Undefined while something is missing. It disables the button and also narrows the type for the
  // press handler.
  const body = outlet?.ownerName && date ? { scheduleDate: date, roid: outlet.id } : undefined;
  const question = {
    title: 'Are you sure you want to sent the request?',
    body: 'Make sure you already fill information correctly',
  };
  return (
    <Form
      footer={
        <>
          <Button
            filled
            disabled={!body}
            onPress={() =>
              body && submit(question, (callback) => postScheduleRO({ body, callback }))
            }
          >
            {t('rovia.submit')}
          </Button>
          <Button
            plain
            onPress={() => {
              changePlaces([]);
              // Needed besides `changePlaces`, which leaves `pickedDate` as it was; this clears
              // both, so the calendar forgets the earlier day as well.
              pickDate();
            }}
          >
            {t('rovia.reset')}
          </Button>
        </>
      }
    >
      {levels.map((level, at) => (
        <LocationField
          key={level.loctype}
          level={level}
          parentID={places[at - 1]?.ID}
          value={places[at]?.name}
          onChange={(place) => changePlaces([...places.slice(0, at), place])}
        />
      ))}
      <OutletFields
        outlet={outlet}
        button={<FindOutlet places={places} outlet={outlet} onChange={setOutlet} />}
      />
      {outlet ? (
        <Loaded small {...detail} placeholder={<VisitDayField {...day} disabled />}>
          {({ nextAvailableDate }) => <VisitDayField {...day} firstDay={nextAvailableDate} />}
        </Loaded>
      ) : (
        <VisitDayField {...day} />
      )}
    </Form>
  );
}
