/*
 * Shows whether a day is reserved and lets the user keep, move or make a reservation before the
 * assessment. The outer component loads the reservations of the day and hands the first to the
 * form once they are settled. The form works out which place to show, and its button runs the
 * limit check before anything else. After that an unchanged place leads straight to the
 * assessment, while a new one is reserved first and moves on when that succeeds.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { shapes } from '@/components/loading/shapes';
import { Caption, SubHeading, Subtitle } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useList, useRecord } from '@/core/loading/loaded';
import {
  navigateToHealthDashboard,
  navigateToSelfAssessment,
  popCurrentAndNavigateToSelfAssessment,
} from '@/core/navigation/destinations';
import { type ScreenProps } from '@/core/navigation/navigation';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import { useDayEnd } from '@/today/use-day-end';

import * as actions from '../actions';
import { PlaceField } from '../components/PlaceField';
import type { Floor, Office, Reservation } from '../types';
import { useReservationLimit } from '../use-reservation-limit';

/**
 * The floor is missing after another office is chosen, since floors belong to a building. Choosing
 * the same office again changes nothing and keeps the floor.
 */
interface Place {
  office: Office;
  floor?: Floor;
}

/** The office and floor that a record names, if it names both. */
function placeIn(record: Partial<Reservation> = {}): Place | undefined {
  // All four fields are needed, because the ids are sent and the names are shown. A record such as
  // { floorId: 'f5' } gives undefined, which lets the form try its next source; so does a missing
  // record, thanks to the default.
  const { buildingId, buildingName, floorId, floorName } = record;
  if (!buildingId || !buildingName || !floorId || !floorName) return undefined;
  return { office: { id: buildingId, name: buildingName }, floor: { id: floorId, floorName } };
}

/** Asks users who need no reservation where they will sit, before the assessment of that day. */
export default function SelfAssessmentWFOReservationContainer({
  route,
}: ScreenProps<'SelfAssessmentWFOReservationContainer'>) {
  const { type, selectedWFOType: date } = route.params;
  const t = useTexts();
  const wanted = { date, inBackground: true };
  // The rows hold valid reservations only, so an empty list means that the day is free.
  const reservations = useList(actions.getWFOReservationStatus, wanted);
  // If it fails to load, the day counts as not reserved.
  const found = reservations.rows ?? (reservations.progress === 'failed' ? [] : undefined);
  useDayEnd(date);
  useScreenTag('WFO Reservation Screen Before the Assessment');
  return (
    <Screen title={t('general.call_tree')} onBack={() => navigateToHealthDashboard()}>
      <ScrollPage>
        <SubHeading weight="bold" role="heading" style={styles.heading}>
          {t('self_assessment.wfo_reservation.reservation_status')}
        </SubHeading>
        <Loaded {...reservations} value={found} placeholder={shapes.formInCard}>
          {([reserved]) => <PlaceForm key={date} date={date} type={type} reserved={reserved} />}
        </Loaded>
      </ScrollPage>
    </Screen>
  );
}

interface Props {
  date: string;
  /** The step that the assessment begins with. */
  type: number;
  /**
   * Undefined if the day has no reservation. This decides the texts and whether a change is
   * reported as an update.
   */
  reserved?: Reservation;
}

/**
 * The choice made here belongs to one day: the parent uses the date as key, so another date starts
 * a fresh form.
 */
function PlaceForm({ date, type, reserved }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const checkReservationLimit = useReservationLimit();
  // Undefined until it has loaded. The usual place then appears by itself, unless a choice or a
  // reservation goes before it.
  const usual = useRecord(actions.requestUserDefaultData).value;
  // Holds the user's own choice and nothing else. Loaded places are not copied into it, so one
  // that arrives late cannot overwrite what was chosen.
  const [chosen, setChosen] = useState<Place>();
  // The user's choice goes before the reservation, and the reservation before the usual place. One
  // source supplies both parts: after a change of office the floor stays empty rather than falling
  // back to the reserved floor of another building.
  const { office, floor } = chosen ?? placeIn(reserved) ?? placeIn(usual) ?? {};
  const offices = useList(actions.requestOffices);
  // Without an office there is no building to ask for, and false holds the request back. A new
  // office changes the query and so brings its own floors.
  const floors = useList(
    actions.requestFloors,
    office ? { buildingId: office.id, selectedDate: date } : false,
  );

  // Compares the floor shown, not whether the user touched the fields. With "f6" reserved, going
  // to "f5" and back to "f6" counts as kept again.
  const isKept = reserved !== undefined && floor?.id === reserved.floorId;
  const reserve = (floorId: string) => {
    // Runs after the backend has accepted the place; a failure is dealt with in the saga and never
    // gets here.
    const callback = () => popCurrentAndNavigateToSelfAssessment({ type, date });
    const hasChanged = reserved !== undefined;
    dispatch(actions.requestToAddAndConfirmReservation({ floorId, date, hasChanged, callback }));
  };
  const submit = () => {
    // The button is disabled without a floor; this check also assures the compiler that `floor.id`
    // exists below.
    if (!floor) return;
    // The limit is checked for a kept place as well. The navigation or reservation sits in the
    // callback, so nothing is sent to reserve a place before the check lets it through.
    checkReservationLimit(() =>
      isKept ? navigateToSelfAssessment({ type, date }) : reserve(floor.id),
    );
  };
  const state = reserved ? 'existing_reservation' : 'no_reservation';
  // This label is for a place that differs from the reserved one; a kept place shows "Confirm"
  // instead.
  const change = t(`self_assessment.wfo_reservation.${reserved ? 'update' : 'make'}_reservation`);
  return (
    <Card style={styles.card}>
      <Subtitle weight="bold">{t(`self_assessment.wfo_reservation.card_title.${state}`)}</Subtitle>
      <Caption color={Colors.TEXT_ASH}>
        {t(`self_assessment.wfo_reservation.card_description.${state}`)}
      </Caption>
      <PlaceField
        label={t('reservation.calendar.select_office')}
        places={offices}
        nameOf={({ name }) => name}
        chosen={office}
        onChoose={(next) => next.id !== office?.id && setChosen({ office: next })}
      />
      <PlaceField
        label={t('reservation.calendar.select_floor')}
        places={floors}
        nameOf={({ floorName }) => `${t('general.floor')} ${floorName}`}
        chosen={floor}
        onChoose={(next) => office && setChosen({ office, floor: next })}
      />
      <Button filled testID="SELF_ASSESSMENT_WFO_BUTTON" disabled={!floor} onPress={submit}>
        {isKept ? t('general.confirm') : change}
      </Button>
    </Card>
  );
}

const styles = StyleSheet.create({
  heading: { color: Colors.PRIMARY_COLOR },
  card: { gap: 16 },
});
