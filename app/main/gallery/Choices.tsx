/*
 * Lets a developer try the components that choose something: an option, several options, a day or
 * a position. Each sample that changes is a small component with its own state, so a choice in one
 * does not render the others again. The state always travels in a circle, down as a prop and back
 * through a callback. Radio and checkbox lists speak in positions within their data, not in ids,
 * while the calendars speak in days written as YYYY-MM-DD.
 */
import dayjs from 'dayjs';
import { useRef, useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { InlineCalendar } from '@/components/calendar/InlineCalendar';
import { MonthGrid, type DayMark } from '@/components/calendar/MonthGrid';
import { CheckboxList } from '@/components/fields/CheckboxList';
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import type { Checked } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { RadioList } from '@/components/fields/RadioList';
import { SettingsListItem } from '@/components/fields/SettingsListItem';
import { CustomModal } from '@/components/overlays/CustomModal';
import { Caption, Text } from '@/components/text/Typography';
import { Images } from '@/core/theme';

import { Specimen, Specimens, State } from './Specimen';

const { icons } = Images;

/**
 * The disabled list in the page below starts at position 1, which is Sick Leave, the second entry.
 */
const leaves = [
  { id: 'annual', name: 'Annual Leave' },
  { id: 'sick', name: 'Sick Leave' },
];
/**
 * The ids start at 1 but the selections count positions from 0, so the two must not be mixed up: a
 * ticked 0 means Headache, whose id is 1.
 */
const symptoms = [
  { id: 1, name: 'Headache' },
  { id: 2, name: 'Fever' },
  { id: 3, name: 'Sesak napas atau sulit bernapas' },
  { id: 4, name: 'Cough' },
];
const moods = [
  { id: 'excited', name: 'Excited', icon: icons.moods.excited },
  { id: 'sad', name: 'Sad', icon: icons.moods.sad },
];
const floors = ['12', '21', '25', 'Lantai 30, Sayap Timur, Gedung Utama'].map((name) => ({ name }));

export default function Choices() {
  return (
    <Specimens>
      <Leave />
      <Specimen title="Radio list, as cards">
        <Mood />
        <RadioList
          disabled
          data={leaves}
          initialSelection={1}
          onChangeSelection={() => undefined}
        />
      </Specimen>
      <Symptoms />
      <Settings />
      <Floor />
      <Calendar />
      <MarkedDays />
      <Modal />
    </Specimens>
  );
}

function Leave() {
  // Position 0, so Annual Leave is chosen from the start.
  const [chosen, setChosen] = useState(0);
  // Filled by onPressOtherSubmit, not while typing. The !! before it below matters: an empty
  // string on its own would be rendered as bare text outside a Text, which React Native does not
  // accept, whereas false renders nothing.
  const [reason, setReason] = useState('');
  return (
    <Specimen title="Radio list">
      <Field label="Kind of leave">
        <RadioList
          columns={2}
          data={leaves}
          initialSelection={chosen}
          onChangeSelection={setChosen}
          hasOther
          otherAnswer={reason}
          onPressOtherSubmit={setReason}
          maxLength={300}
        />
      </Field>
      {!!reason && <Text>Reason: {reason}</Text>}
    </Specimen>
  );
}

function Mood() {
  // Undefined stands for no choice yet. A start at 0 would already choose Excited.
  const [chosen, setChosen] = useState<number>();
  return (
    <RadioList
      isCards
      inverted
      data={moods}
      initialSelection={chosen}
      onChangeSelection={setChosen}
    />
  );
}

function Symptoms() {
  const [ticked, setTicked] = useState([0]);
  // Builds a new array each time, because React skips a render when it gets the same array back.
  // From [0], toggling 2 gives [0, 2], and toggling 0 then gives [2]. The positions stand in the
  // order of ticking, not sorted. Both lists below share the result, so they tick together.
  const toggle = (index: number) =>
    setTicked(
      ticked.includes(index) ? ticked.filter((each) => each !== index) : [...ticked, index],
    );
  return (
    <Specimen title="Checkbox list">
      <Field label="Symptoms">
        <CheckboxList
          columns={2}
          data={symptoms}
          initialSelections={ticked}
          onChangeSelection={toggle}
          hasOther
        />
      </Field>
      <State title="as cards">
        <CheckboxList
          isCards
          columns={2}
          data={symptoms}
          initialSelections={ticked}
          onChangeSelection={toggle}
        />
      </State>
    </Specimen>
  );
}

function Settings() {
  // Belongs to the Face ID row alone. The row below it passes no toggle and ignores what its
  // switch reports, so no change of that switch is kept here.
  const [isOn, setIsOn] = useState(false);
  return (
    <Specimen title="Settings rows">
      <SettingsListItem
        title="Change PIN"
        icon={icons.settings.ic_lock}
        onPress={() => undefined}
      />
      <SettingsListItem title="Face ID" toggle={isOn} toggleStatus={setIsOn} />
      <SettingsListItem
        title="Pemberitahuan yang selalu dimatikan lagi"
        toggleStatus={() => undefined}
      />
    </Specimen>
  );
}

function Floor() {
  const [floor, setFloor] = useState<string>();
  // Reaches into the first dropdown, so that the button can ask for its check from outside. The
  // ref is null until the dropdown is mounted, hence the optional call.
  const field = useRef<Checked>(null);
  return (
    <Specimen title="Dropdown">
      <Field label="Floor">
        <CustomDropdown
          ref={field}
          data={floors}
          value={floor}
          placeholderText="Select floor"
          onValueChange={({ value }) => setFloor(value)}
        />
      </Field>
      <CustomDropdown placeholderText="Nothing to choose" onValueChange={() => undefined} />
      <CustomDropdown disabled value="Menara Belora" onValueChange={() => undefined} />
      <Button onPress={() => field.current?.checkValidation()}>Check</Button>
    </Specimen>
  );
}

function Calendar() {
  const [day, setDay] = useState('2026-03-12');
  return (
    <Specimen title="Calendar">
      <InlineCalendar selected={day} minimumDate="2026-03-05" onDateChange={setDay} />
    </Specimen>
  );
}

/**
 * The keys must be written exactly as the days that onPick reports, because a picked day replaces
 * a mark by having the same key.
 */
const marks: { [day: string]: DayMark } = {
  '2026-03-10': { look: 'settled', label: 'Approved' },
  '2026-03-11': { look: 'waiting', label: 'Waiting for approval' },
  '2026-03-12': { look: 'settledDraft', label: 'Free place' },
  '2026-03-13': { look: 'waitingDraft', label: 'Needs approval' },
  '2026-03-16': { look: 'full', label: 'Full' },
};

/**
 * The picked day is spread in last, so it wins over a mark on the same day: picking the 10th shows
 * it as Chosen instead of Approved. The constant marks stay untouched, so Approved returns once
 * another day is picked. Turning the month does nothing, which keeps March in view.
 */
function MarkedDays() {
  const [picked, setPicked] = useState('2026-03-17');
  return (
    <Specimen title="Marked days">
      <MonthGrid
        month={dayjs('2026-03-01')}
        first="2026-03-05"
        marks={{ ...marks, [picked]: { look: 'picked', label: 'Chosen' } }}
        onPick={setPicked}
        onTurn={() => undefined}
      />
    </Specimen>
  );
}

function Modal() {
  // One state answers both whether the modal is open and where it stands, so the two cannot
  // disagree. Undefined means closed, and either position counts as true. Closing therefore clears
  // the position in the same step.
  const [position, setPosition] = useState<'flex-end' | 'center'>();
  return (
    <Specimen title="Modal">
      <Button onPress={() => setPosition('flex-end')}>At the bottom</Button>
      <Button onPress={() => setPosition('center')}>In the middle</Button>
      <CustomModal visible={!!position} position={position} onClosed={() => setPosition(undefined)}>
        <Caption>A tap beside it closes it.</Caption>
      </CustomModal>
    </Specimen>
  );
}
