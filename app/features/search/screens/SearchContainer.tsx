import { useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet } from 'react-native';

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
  /** The text to load suggestions for. It does not follow a text that gets too short. */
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
    // Sets the text first: a late change of the field would otherwise show suggestions again.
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
      {/* There from the start: it only learns of a keyboard that opens later. */}
      <KeyboardAvoidingView behavior="padding" style={styles.found}>
        {!!begun && <SearchSuggestions query={{ lang, filter: begun }} onPick={pick} />}
        {!!picked && <SearchResults query={{ lang, filter: picked }} text={searchText} />}
      </KeyboardAvoidingView>
    </Screen>
  );
}

const styles = StyleSheet.create({ found: { flex: 1 } });
