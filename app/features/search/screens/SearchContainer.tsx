import { useState } from 'react';
import { Keyboard } from 'react-native';

import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { Screen } from '@/components/layout/Screen';
import { AboveList } from '@/components/lists/AboveList';
import { useScreenTag } from '@/core/analytics';
import { selectedLanguage } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { SearchResults } from '../components/SearchResults';
import { SearchSuggestions } from '../components/SearchSuggestions';

const LEAST = 3;

export default function SearchContainer() {
  const t = useTexts();
  const lang = useSelector(selectedLanguage);
  const [searchText, setSearchText] = useState('');
  /** What suggestions are wanted for: the text, but for its last steps when it gets too short. */
  const [begun, setBegun] = useState('');
  const [picked, setPicked] = useState('');
  useScreenTag('Global Search');

  const type = (text: string) => {
    setSearchText(text);
    if (text.length < LEAST) return;
    setBegun(text);
    setPicked('');
  };
  const pick = (text: string) => {
    if (!text.trim()) return;
    Keyboard.dismiss();
    setBegun('');
    setPicked(text);
  };
  const search = (text: string) => {
    // The field may still be about to tell of its last letters, which would begin anew.
    setSearchText(text);
    pick(text);
  };
  const clear = () => {
    setSearchText('');
    setBegun('');
    setPicked('');
  };

  return (
    <Screen title={t('search.title')}>
      <AboveList>
        <SearchTextInput
          autoFocus
          placeholderText={t('home.search_placeholder')}
          value={searchText}
          pause={0}
          onChangeText={type}
          onSearch={search}
          onClear={searchText || picked ? clear : undefined}
          testID="SEARCH_TEXT_FIELD"
        />
      </AboveList>
      {!!begun && <SearchSuggestions query={{ lang, filter: begun }} onPick={pick} />}
      {!!picked && <SearchResults query={{ lang, filter: picked }} text={searchText} />}
    </Screen>
  );
}
