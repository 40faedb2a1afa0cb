/*
 * Plays one long session with the tag field and its list, joined by useTags as in a form. Each
 * step builds on the tags left by the one before, so their order matters: blanks, a trimmed tag, a
 * repeated one, the fourth, and one too many. After each, the test looks at the list, the field or
 * the alert.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '@/main/testing';

import { TagsView } from '../text/TagsView';
import { TagsCreator } from './TagsCreator';
import { useTags } from './use-tags';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('takes trimmed tags by button, by return key and when it is left, until there are enough', async () => {
  let all: string[] = [];
  function Owner() {
    const tags = useTags({ most: 4, first: ['Leadership'] });
    // Taken out at each render, so the checks see what a form would send at that moment.
    all = tags.all;
    return (
      <>
        <TagsCreator placeholder="new" hint="At most 4" {...tags.creator} />
        <TagsView tags={tags.added} onRemoveTag={tags.remove} />
      </>
    );
  }
  startApp([]).show(<Owner />);
  const field = screen.getByPlaceholderText('new');
  const type = (text: string) => fireEvent.changeText(field, text);
  // Phones may hand over the last change and what ends the typing at once, before the change is drawn.
  const end = async (event: 'blur' | 'submitEditing', last: string) => {
    act(() => {
      type(last);
      fireEvent(field, event);
    });
    // Lets timers without a delay run and their changes be drawn before the next step.
    await act(() => new Promise((resolve) => setTimeout(resolve)));
  };

  type('   ');
  press('Add');
  await end('submitEditing', '   ');
  type('  Data Analysis ');
  press('Add');
  expect(field.props.value).toBe('');
  type('Coachin');
  await end('submitEditing', 'Coaching');
  // Trimmed, this is a tag that is there already, so the count stays at three.
  type('Coaching ');
  expect(all).toEqual(['Leadership', 'Data Analysis', 'Coaching']);
  type('Patiense');
  // It counts before it is added.
  expect(all).toEqual(['Leadership', 'Data Analysis', 'Coaching', 'Patiense']);
  await end('blur', 'Patience');
  expect(screen.queryByRole('alert')).toBeNull();

  // This would be the fifth of at most four: none of the three ways adds it, and the text stays in
  // the field.
  await end('submitEditing', 'Too many');
  press('Add');
  await end('blur', 'Too many');
  expect(field.props.value).toBe('Too many');
  expect(screen.getByRole('alert')).toHaveTextContent('At most 4');
  expect(screen.getAllByRole('button', { name: /^Remove/ })).toHaveLength(4);

  // With three tags left, the waiting text fits as the fourth: the alert goes, and the text counts
  // without another press.
  press('Remove Data Analysis');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(all).toEqual(['Leadership', 'Coaching', 'Patience', 'Too many']);
});
