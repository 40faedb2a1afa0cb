import { Keyboard } from 'react-native';

import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { AboveList } from '@/components/lists/AboveList';
import { useTexts } from '@/i18n';

interface Props {
  keyword: string;
  onSearch: (keyword: string) => void;
}

/** The search box above the results. */
export function SearchHeader({ keyword, onSearch }: Props) {
  const t = useTexts();
  const search = (text: string) => {
    onSearch(text);
    // An on-screen keyboard would cover the results. With a real keyboard, the field keeps the focus.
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
