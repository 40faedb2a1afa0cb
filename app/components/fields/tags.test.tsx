import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { startApp } from '@/main/testing';

import { TagsView } from '../text/TagsView';
import { TagsCreator } from './TagsCreator';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('adds trimmed tags by button and by return key until the list is full, and removes them', () => {
  const removed = jest.fn();
  function Owner() {
    const [tags, setTags] = useState(['Leadership']);
    return (
      <>
        <TagsCreator
          placeholder="new"
          isAddButtonDisabled={tags.length === 3}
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
  type('Too many');
  fireEvent(field, 'submitEditing');
  press('Add');
  expect(field.props.value).toBe('Too many');

  expect(screen.getAllByRole('button', { name: /^Remove/ })).toHaveLength(3);
  press('Remove Data Analysis');
  expect(removed.mock.calls).toEqual([[{ item: 'Data Analysis', index: 1 }]]);
});
