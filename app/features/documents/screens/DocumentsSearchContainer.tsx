/*
 * Searches the library by keyword and shows the groups found, page by page. The results live in
 * the store, not in this component: a search dispatches searchFiles for page 1, the reducer puts
 * the answer into found, and the list asks for the page after the last one held. The typed text is
 * separate from the keyword of the results shown, so typing alone changes nothing in the list.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { Screen } from '@/components/layout/Screen';
import { AboveList } from '@/components/lists/AboveList';
import { List } from '@/components/lists/List';
import { Caption } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useProgress } from '@/core/loading/progress';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { searchFiles } from '../actions';
import { SearchResultGroup } from '../components/SearchResultGroup';
import type { SearchGroup } from '../types';

/**
 * Kept outside the component so that the list gets the same function on each render.
 */
const renderGroup = (group: SearchGroup) => <SearchResultGroup group={group} />;

/** Opens with the last search results. */
export default function DocumentsSearchContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  const found = useSelector(({ documentsReducer }) => documentsReducer.found);
  const progress = useProgress(searchFiles);
  useScreenTag('Documents Search');

  const loadPage = (keyword: string, pageNo: number) => dispatch(searchFiles({ keyword, pageNo }));
  // The button passes the text of the field, but a reload passes the keyword of the results shown.
  const search = (keyword: string) => {
    Keyboard.dismiss();
    loadPage(keyword, 1);
  };
  // No list is drawn before the first results. The keyword as key mounts a new list for another
  // keyword, so the scroll position is not carried over. After page 2 with more to come, onMore
  // asks for page 3. The header that names the keyword is left out when the keyword is empty.
  return (
    <Screen title={t('search_documents.title')}>
      <AboveList>
        <View style={styles.bar}>
          <View style={styles.field}>
            <SearchTextInput
              autoFocus
              isIcon={false}
              placeholderText={t('search_documents.search_file')}
              value={text}
              onChangeText={setText}
              onSearch={search}
            />
          </View>
          <Button
            filledRound
            buttonImage={Images.icons.general.ic_search}
            onPress={() => search(text)}
          >
            {t('search_documents.title')}
          </Button>
        </View>
      </AboveList>
      {found && (
        <List
          key={found.keyword}
          rows={found.rows}
          progress={progress}
          onReload={() => search(found.keyword)}
          onMore={found.hasMore ? () => loadPage(found.keyword, found.pages + 1) : undefined}
          renderRow={renderGroup}
          header={
            found.keyword && found.rows.length === 0 ? (
              <Caption align="center">
                {t('search.search_result', { count: 0, text: found.keyword })}
              </Caption>
            ) : undefined
          }
          emptyPicture={Images.illustration.document_management.empty_list}
          emptyText={t('search.no_results')}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  field: { flex: 1 },
});
