/*
 * Tries out the components that pick a day, a time, a file or a filter. Fields report straight
 * into the state of the page, while the sheet, the filter and the date dialog are opened by
 * actions that carry callbacks. Those callbacks write into the same state, so whatever way a value
 * is chosen, it shows in the same place. The upload boxes keep their file apart, in a component of
 * their own.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { DateField } from '@/components/fields/DateField';
import { Field } from '@/components/fields/Field';
import type { Times } from '@/components/fields/time-window';
import { TimeField } from '@/components/fields/TimeField';
import { TimeWindow } from '@/components/fields/TimeWindow';
import { UploadBox } from '@/components/fields/UploadBox';
import { useFilePicker, type ChosenFile } from '@/components/fields/use-file-picker';
import { ChipList } from '@/components/lists/ChipList';
import { Caption } from '@/components/text/Typography';
import { now } from '@/core/clock';
import {
  setDatePickerVisible,
  showBottomSheet,
  showFilterView,
  type AppliedFilter,
} from '@/core/overlay-actions';
import { Images } from '@/core/theme';

import { Specimen, Specimens, State } from './Specimen';

/**
 * Uses the name as the id too, so ids can be shown to the reader as they are, and the preset 'Town
 * Hall' in the filter below has to match its chip to the letter.
 */
const chips = (...names: string[]) => names.map((name) => ({ id: name, name }));
/**
 * Holds no selection. The chip list gets copies with selected worked out by comparing each id with
 * shown, so exactly one chip is selected at a time.
 */
const quizzes = [
  { id: 'ongoing', title: 'Ongoing', count: 4 },
  { id: 'completed', title: 'Completed', count: 120 },
  { id: 'upcoming', title: 'Upcoming', count: -1 },
];

export default function Pickers() {
  const dispatch = useDispatch();
  const pickFile = useFilePicker();
  // An empty string means no date, which is what the reset sets. The field and the date dialog
  // share this state, so a day chosen in the dialog also appears in the field.
  const [date, setDate] = useState('');
  // The limits run from today to today plus 13 days, which is 14 days with today counted: from 5
  // March to 18 March. They are worked out at each render.
  const [visit, setVisit] = useState('');
  const [time, setTime] = useState<string>();
  // Starts at five hours, one more than the maxHours of 4 below, so the window begins beyond its
  // limit.
  const [times, setTimes] = useState<Times>({ start: '09:00', end: '14:00' });
  const [shown, setShown] = useState('ongoing');
  // Shared by the file, order and filter buttons, so it shows the latest answer of the three.
  const [answer, setAnswer] = useState('nothing yet');

  const chooseFile = async () => {
    const file = await pickFile();
    setAnswer(file ? `${file.name} from the ${file.source}` : 'no file');
  };
  const chooseOrder = () =>
    dispatch(
      showBottomSheet(
        'order',
        { type: 'FILTER_PICKER' },
        {
          highlightedButton: '1',
          order: 'NAMEASC',
          // Just the number 1 means by name; any other value, including a string '1', reads as by
          // date.
          callback: (kind) => setAnswer(kind === 1 ? 'by name' : 'by date'),
        },
      ),
    );
  // The latest day is worked out when the button is pressed, so it is still today if the page has
  // been open overnight. What is chosen is keyed by the id of the section. Price and Date have the
  // same id, 'order', so they share one entry there.
  const openFilter = () =>
    dispatch(
      showFilterView({
        visible: true,
        showOrderFilter: true,
        showDateFilter: true,
        maxDate: now().format('YYYY-MM-DD'),
        sections: [
          {
            id: 'tags',
            name: 'Tags',
            chips: chips('Town Hall', 'Health & Safety', 'Leadership'),
          },
          { id: 'place', name: 'Workplace', chips: chips('Office', 'Home'), isRadio: true },
          {
            id: 'order',
            name: 'Price',
            chips: chips('Lowest first', 'Highest first'),
            isRadio: true,
          },
          {
            id: 'order',
            name: 'Date',
            chips: chips('Newest first', 'Oldest first'),
            isRadio: true,
          },
        ],
        chosen: { tags: ['Town Hall'] },
        onApplyFilter: (filter) => setAnswer(describe(filter)),
        onResetFilter: () => setAnswer('filter reset'),
      }),
    );

  return (
    <Specimens>
      <Specimen title="Day and time">
        <DateField label="Birth date" value={date} onChange={setDate} onReset={() => setDate('')} />
        <DateField
          label="Visit, within two weeks"
          value={visit}
          onChange={setVisit}
          minDate={now().format('YYYY-MM-DD')}
          maxDate={now().add(13, 'day').format('YYYY-MM-DD')}
        />
        <TimeField label="Start" value={time} step={15} onChange={setTime} />
        <TimeWindow
          label="Meeting"
          startLabel="Begin"
          endLabel="End"
          times={times}
          onChange={setTimes}
          errorText="The end must come after the start"
          maxHours={4}
          limitText="At most 4 hours"
        />
        <Button
          onPress={() =>
            dispatch(
              setDatePickerVisible({ visible: true, initialDate: date, onDateChange: setDate }),
            )
          }
        >
          Date dialog
        </Button>
      </Specimen>
      <Specimen title="Choosers">
        <Caption>{`Last answer: ${answer}`}</Caption>
        <Button onPress={chooseFile}>File</Button>
        <Button onPress={chooseOrder}>Order</Button>
        <Button onPress={openFilter}>Filter</Button>
      </Specimen>
      <Uploads />
      <Specimen title="Chips">
        <State title="with count">
          <ChipList
            data={quizzes.map((quiz) => ({ ...quiz, selected: quiz.id === shown }))}
            onSelectChip={({ id }) => setShown(id)}
          />
        </State>
      </Specimen>
    </Specimens>
  );
}

/**
 * All the boxes that call choose write to one file, but the receipt alone shows it, so a file
 * picked from a photo box appears in the receipt. The picture is set for an image only: image/png
 * passes the path on, while application/pdf leaves it undefined and the box has the name and pdf
 * to go by.
 */
function Uploads() {
  const pickFile = useFilePicker();
  const [file, setFile] = useState<ChosenFile>();
  // Stores whatever the picker resolves to, so an undefined result also clears a file chosen
  // earlier.
  const choose = async () => setFile(await pickFile());
  return (
    <Specimen title="Upload">
      <Field label="Receipt" required>
        <UploadBox
          text="JPG, PNG or PDF, at most 10MB"
          picture={file?.mime.startsWith('image') ? file.path : undefined}
          fileName={file?.name}
          pdf={file?.path}
          onPress={choose}
          onRemove={() => setFile(undefined)}
        />
      </Field>
      <Field label="Photos">
        <UploadBox
          shape={1}
          text="Add"
          label="Photo 1"
          band="Cover"
          picture={Images.place_holders.general.image}
          onPress={choose}
          onRemove={() => undefined}
        />
        <UploadBox shape={1} text="Add" label="Photo 2" onPress={choose} />
      </Field>
      <UploadBox
        text=""
        fileName="surat-keterangan-dokter-anak-dan-keluarga.pdf"
        onPress={choose}
        onRemove={() => undefined}
      />
    </Specimen>
  );
}

/**
 * Joins the parts of a filter into one line. The filter(Boolean) drops parts that are undefined or
 * empty, which would otherwise leave stray commas. Without order and dates, a tag Town Hall and a
 * place Home give "Town Hall, Home"; with nothing chosen the result is an empty string.
 */
const describe = ({ order, startDate, endDate, chosen }: AppliedFilter) =>
  [order, startDate, endDate, ...Object.values(chosen).flat()].filter(Boolean).join(', ');
