/*
 * Shows the fields for typing, each in several conditions such as empty, filled, disabled and
 * wrong. Samples that need to remember something are components with their own state, while the
 * rest get constant props. A field reports a change, the state takes it, and the next render hands
 * it back as the value. The check of the text fields runs the other way: a button calls into the
 * fields through refs.
 */
import { useRef, useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { ClickableInputField } from '@/components/fields/ClickableInputField';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { CustomTextInput, type Checked } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { PinField } from '@/components/fields/PinField';
import { SearchOpener, SearchTextInput } from '@/components/fields/SearchTextInput';
import { SuggestionTextInput } from '@/components/fields/SuggestionTextInput';
import { TagsCreator } from '@/components/fields/TagsCreator';
import { TimeField } from '@/components/fields/TimeField';
import { useTags } from '@/components/fields/use-tags';
import { TagsView } from '@/components/text/TagsView';
import { Text } from '@/components/text/Typography';
import { Images } from '@/core/theme';

import { Specimen, Specimens, State } from './Specimen';

const { icons } = Images;
/**
 * Three of the four names contain "ayu" but just the first begins with it, so typing that shows
 * whether a list matches beginnings or any place.
 */
const colleagues = ['Ayu Lestari', 'Bayu Pratama', 'Dimas Arya Nugroho', 'Rahayu Widodo'];

/**
 * The text areas get a defaultValue and keep their own text, so no state is needed for them here.
 * In the pair of dates the error text belongs to the Field around both, while hasError marks the
 * second one alone.
 */
export default function Inputs() {
  return (
    <Specimens>
      <TextFields />
      <Specimen title="Text area">
        <Field label="Meeting Details">
          <CustomTextArea placeholder="Enter the purpose" hint="Maximum 300 characters" />
        </Field>
        <Field label="Reason">
          <CustomTextArea defaultValue="Too long" isError errorText="Maximum 300 characters" />
        </Field>
        <Field label="Remarks">
          <CustomTextArea disabled defaultValue="Two new colleagues join from Makassar" />
        </Field>
      </Specimen>
      <Suggestions />
      <Search />
      <Specimen title="Fields that open a picker">
        <Field label="Periode Perjalanan Dinas" required error="Start must be before the end">
          <ClickableInputField
            label="From"
            placeholder="DD/MM/YYYY"
            icon={icons.general.ic_calendar}
            isActive
          />
          <ClickableInputField
            label="To"
            value="05/03/2026"
            icon={icons.general.ic_calendar}
            hasError
          />
        </Field>
        <ClickableInputField
          disabled
          value="Gedung Kantor Pusat Kivo Belora, Lantai 21, Sayap Timur"
          icon={icons.general.ic_calendar}
          hint="Ask your leader to change it"
        />
        <Time />
      </Specimen>
      <Tags />
      <Pin />
    </Specimens>
  );
}

function TextFields() {
  // Starts empty and so does not match the pattern /./ below, which wants at least one character;
  // a single letter is enough to match.
  const [name, setName] = useState('');
  const [email, setEmail] = useState('ayunda@belora');
  // These refs are null until the fields are mounted, which is why check uses optional calls.
  const nameField = useRef<Checked>(null);
  const emailField = useRef<Checked>(null);
  // Asks both fields in turn and ignores what they return, so a failure in the name does not keep
  // the e-mail from being checked.
  const check = () => {
    nameField.current?.checkValidation(true);
    emailField.current?.checkValidation(true);
  };
  // Password, distance and building pass a constant value without onChangeText, so this component
  // keeps nothing that is typed into them.
  return (
    <Specimen title="Text field">
      <CustomTextInput
        ref={nameField}
        label="Name"
        value={name}
        onChangeText={setName}
        placeholder="Type meeting name"
        regexExpression={/./}
      />
      <CustomTextInput
        ref={emailField}
        label="E-mail"
        value={email}
        onChangeText={setEmail}
        textContentType="emailAddress"
        keyboardType="email-address"
        icon={icons.login.ic_email}
      />
      <CustomTextInput label="Password" value="secret" secureTextEntry textContentType="password" />
      <CustomTextInput label="Distance" value="12" rightText="Km" keyboardType="numeric" />
      <CustomTextInput label="Building" value="Menara Belora" disabled />
      <Button onPress={check}>Check</Button>
    </Specimen>
  );
}

function Suggestions() {
  // Holds the text as typed, not a chosen entry of the list, so it may be a name that colleagues
  // does not contain.
  const [person, setPerson] = useState('');
  return (
    <Specimen title="Suggestions">
      <Field label="Colleague" hint="Begin with the first name">
        <SuggestionTextInput
          value={person}
          onChangeText={setPerson}
          fullList={colleagues}
          placeholder="Type a name"
        />
      </Field>
    </Specimen>
  );
}

function Search() {
  // Has two sources: the text that the search field reports, and the fixed word that the opener
  // sets in place of leading to another screen. The line "Searched: there" therefore proves that
  // the opener was pressed. An empty report hides the line again.
  const [found, setFound] = useState('');
  return (
    <Specimen title="Search">
      <State title="reports after a pause">
        <SearchTextInput onChangeText={setFound} />
      </State>
      {!!found && <Text>Searched: {found}</Text>}
      <State title="leads to a screen that searches">
        <SearchOpener placeholder="Search Product / Seller" onPress={() => setFound('there')} />
      </State>
    </Specimen>
  );
}

function Time() {
  // Undefined until a time is chosen, so the field first appears without a value.
  const [time, setTime] = useState<string>();
  return <TimeField label="Start time" value={time} onChange={setTime} step={15} />;
}

function Tags() {
  // The hook owns the list, and its one result feeds both the creator and the view. A second call
  // of useTags would keep a separate list, and removing a tag would not reach the creator. Two of
  // the five places are taken at the start, so three more tags fit. The spread of tags.creator
  // comes last, so its props win over any of the same name before it.
  const tags = useTags({ most: 5, first: ['Leadership', 'Data Analysis'] });
  return (
    <Specimen title="Tags">
      <Field label="Area of expertise" required>
        <TagsCreator
          placeholder="Add Expertise"
          hint="Choose at least 1 tags and maximum 5 tags"
          {...tags.creator}
        />
      </Field>
      <TagsView tags={tags.added} onRemoveTag={tags.remove} />
      <State title="plain">
        <TagsView tags={['Proyektor', 'Papan tulis', 'Konferensi video untuk rapat lintas kota']} />
      </State>
    </Specimen>
  );
}

function Pin() {
  // Starts with two digits, so that the field can be seen partly filled.
  const [pin, setPin] = useState('12');
  return (
    <Specimen title="PIN">
      <PinField label="PIN" value={pin} onChange={setPin} />
    </Specimen>
  );
}
