/*
 * Draws the office field, the floor field and the button that adds the picked days. The picks
 * belong to the parent: another office hands back picks without a floor, because a floor belongs
 * to one building, while the same office changes nothing. The loaded floor and the flags go
 * through placesOf, which decides whether the button works and which problem the floor field
 * tells. A refused request is written back into the loaded floors, so the same path then shows the
 * floor as full.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Caption } from '@/components/text/Typography';
import { useAnnouncement } from '@/components/text/use-announcement';
import { useList, useRecord } from '@/core/loading/loaded';
import { showCustomAlert } from '@/core/overlay-actions';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import type { Picks } from '../picks';
import { placesOf } from '../places';
import { fullAlert } from '../reservation-alerts';
import type { Floor } from '../types';
import { useIsPrivileged } from '../use-is-privileged';
import { useReservationLimit } from '../use-reservation-limit';
import { PlaceField } from './PlaceField';

interface Props {
  month: string;
  picks: Picks;
  onChange: (picks: Picks) => void;
  isMultiple: boolean;
  /** The days of the month on which the chosen building has no place left. */
  fullDays: string[];
  onAdded: () => void;
}

/** Chooses the office and floor for the selected days, and reserves them. */
export function OfficeFloorSelection(props: Props) {
  const { month, picks, onChange, isMultiple, fullDays, onAdded } = props;
  const t = useTexts();
  const dispatch = useDispatch();
  const checkReservationLimit = useReservationLimit();
  const isPrivileged = useIsPrivileged();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const { days, office } = picks;
  // For a single day the floors are asked for with that day. Several days have no common date, so
  // only the building is sent.
  const selectedDate = isMultiple ? undefined : days[0];
  const offices = useList(actions.requestOffices);
  const floors = useList(
    actions.requestFloors,
    office ? { buildingId: office.id, selectedDate } : false,
  );

  // One day needs no such check, since its floors are already loaded for that date.
  const isAsked = isMultiple && office && days.length > 0;
  const answer = useRecord(
    actions.checkOfficeAvailability,
    isAsked ? { buildingId: office.id, reservationDates: days.join(',') } : false,
  ).value;
  // Set during the render below, not in an effect, so React renders again before it draws the
  // children. The comparison there is needed: without it each render would set the state again and
  // never end.
  const [hasFullDay, setHasFullDay] = useState(false);
  // Keeps the last answer while the next one loads, so that the fields below do not move.
  const newest = isAsked ? answer : false;
  if (newest !== undefined && newest !== hasFullDay) setHasFullDay(newest);

  // Numbers of places are drawn only for one day and a user without privileges. This also decides
  // how a full floor is told.
  const showsPlaces = !isMultiple && !isPrivileged;
  const nameOf = ({ floorName }: Floor) => `${t('general.floor')} ${floorName}`;
  // A floor without a number counts as having 0 places.
  const slotsOf = ({ remainSlot = 0 }: Floor) => `${remainSlot} ${t('reservation.slots')}`;
  // Looked up anew in each render, so it includes rows edited by tellFull. It is undefined until
  // the rows have loaded or while no floor is picked.
  const floor = floors.rows?.find(({ id }) => id === picks.floorId);
  // The length is checked because every() is true for an empty list. With the 10th and 17th picked
  // and only the 10th full, the building is not full; once both are full, it is.
  const isBuildingFull =
    isMultiple && days.length > 0 && days.every((day) => fullDays.includes(day));
  // The warning is for a selection that is full on some days. When all of them are full, the
  // problem of placesOf covers it.
  const isTight = hasFullDay && !isBuildingFull;
  useAnnouncement(isTight ? t('reservation.overcapacity_warning') : undefined);
  const chosen = { floor, isMultiple, isBuildingFull, isPrivileged, isCompanyUser };
  const { canAdd, problem } = placesOf(chosen);

  // Sets the places of the refused floor to 0 in the loaded rows, without a new request. Where the
  // numbers are drawn, the 0 is seen in the field; elsewhere it would go unnoticed, so an alert
  // tells it.
  const tellFull = (floorId: string) => {
    floors.editRows((rows) =>
      rows.map((row) => (row.id === floorId ? { ...row, remainSlot: 0, remainBuffer: 0 } : row)),
    );
    if (!showsPlaces) dispatch(showCustomAlert(fullAlert()));
  };
  const add = () => {
    if (!floor) return;
    // Keeps the floor that was asked for, so a late answer marks that one even if another has been
    // picked since.
    const callback = (outcome: 'added' | 'full') =>
      outcome === 'added' ? onAdded() : tellFull(floor.id);
    const wanted = { floorId: floor.id, dates: days, isMultiple, month, callback };
    dispatch(actions.requestAddToReservation(wanted));
  };

  return (
    <Card style={styles.card}>
      {isTight && (
        <Caption role="alert" style={styles.warning}>
          {t('reservation.overcapacity_warning')}
        </Caption>
      )}
      <PlaceField
        label={t('reservation.calendar.select_office')}
        places={offices}
        nameOf={({ name }) => name}
        chosen={office}
        disabled={days.length === 0}
        onChoose={(next) => next.id !== office?.id && onChange({ days, office: next })}
      />
      <PlaceField
        label={t('reservation.calendar.select_floor')}
        places={floors}
        nameOf={(each) => (showsPlaces ? `${nameOf(each)}: ${slotsOf(each)}` : nameOf(each))}
        chosen={floor}
        drawnName={
          showsPlaces &&
          floor && (
            <>
              {`${nameOf(floor)}: `}
              <Caption
                weight="bold"
                color={floor.remainSlot ? Colors.TEXT_GREEN_COLOR : Colors.TEXT_AMBER_COLOR}
              >
                {slotsOf(floor)}
              </Caption>
            </>
          )
        }
        disabled={isBuildingFull}
        error={problem && t(problem)}
        onChoose={({ id }) => onChange({ ...picks, floorId: id })}
      />
      <Button
        disabled={!canAdd}
        onPress={() => (isMultiple ? add() : checkReservationLimit(add, selectedDate))}
      >
        {t('reservation.calendar.add_reservation')}
      </Button>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  warning: {
    padding: 12,
    borderRadius: 16,
    color: Colors.TEXT_AMBER_COLOR,
    backgroundColor: Colors.BACKGROUND_HIGHLIGHT_COLOR,
  },
});
