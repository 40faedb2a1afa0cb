import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { startApp } from '@/main/testing';

import { TagsView } from '../text/TagsView';
import { TagsCreator, withTyped } from './TagsCreator';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('adds trimmed tags by button, by return key and when it is left, until the list is full', () => {
  const removed = jest.fn();
  function Owner() {
    const [tags, setTags] = useState(['Leadership']);
    const [typed, setTyped] = useState('');
    return (
      <>
        <TagsCreator
          placeholder="new"
          hint="At most 4"
          value={typed}
          onChangeText={setTyped}
          isAddButtonDisabled={tags.length === 4}
          onTagCreate={(tag) => setTags([...tags, tag])}
        />
        <TagsView tags={tags} onRemoveTag={removed} />
      </>
    );
  }
  startApp([]).show(<Owner />);
  const field = screen.getByPlaceholderText('new');
  const type = (text: string) => fireEvent.changeText(field, text);

  type('   ');
  press('Add');
  fireEvent(field, 'submitEditing');
  type('  Data Analysis ');
  press('Add');
  expect(field.props.value).toBe('');
  type('Coaching');
  fireEvent(field, 'submitEditing');
  type('Patience');
  fireEvent(field, 'blur');
  expect(screen.queryByRole('alert')).toBeNull();
  type('Too many');
  fireEvent(field, 'submitEditing');
  press('Add');
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('Too many');
  expect(screen.getByRole('alert')).toHaveTextContent('At most 4');

  expect(screen.getAllByRole('button', { name: /^Remove/ })).toHaveLength(4);
  press('Remove Data Analysis');
  expect(removed.mock.calls).toEqual([[{ item: 'Data Analysis', index: 1 }]]);
});

test('what is typed counts as one more tag, unless it is there already', () => {
  expect(withTyped(['data'], ' patience ')).toEqual(['data', 'patience']);
  expect(withTyped(['data'], 'data ')).toEqual(['data']);
  expect(withTyped(['data'], ' ')).toEqual(['data']);
});
