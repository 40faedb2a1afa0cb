import { Keyboard } from 'react-native';

import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { AboveList } from '@/components/lists/AboveList';
import { useTexts } from '@/i18n';

interface Props {
  keyword: string;
  onSearch: (keyword: string) => void;
}

/** Stays above what was found, to search again. */
export function SearchHeader({ keyword, onSearch }: Props) {
  const t = useTexts();
  const search = (text: string) => {
    onSearch(text);
    // The keyboard on the screen would cover what is found. With any other, users type on.
    if (Keyboard.isVisible()) Keyboard.dismiss();
  };
  return (
    <AboveList>
      <SearchTextInput
        value={keyword}
        onChangeText={search}
        placeholderText={t('coaching_and_mentoring.session_search.placeholder')}
      />
    </AboveList>
  );
}
