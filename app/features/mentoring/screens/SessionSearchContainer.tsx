import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { Screen } from '@/components/layout/Screen';
import { TIME_TO_COVER } from '@/core/navigation/time-to-cover';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { navigateToSearchMentorContainer, navigateToSearchSessionContainer } from '../routes';

const { ic_search } = Images.icons.general;

export default function SessionSearchContainer() {
  const t = useTexts();
  const field = useRef<ComponentRef<typeof SearchTextInput>>(null);
  const [keyword, setKeyword] = useState('');
  // When the user comes back, phones need a moment: they take a covered screen out of the window, and open no keyboard
  // for what is not there.
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => field.current?.focus(), TIME_TO_COVER);
      return () => clearTimeout(timer);
    }, []),
  );
  const searchMentors = (searchKey: string) => navigateToSearchMentorContainer({ searchKey });
  return (
    <Screen title={t('coaching_and_mentoring.session_search.title')}>
      <View style={styles.content}>
        <SearchTextInput
          ref={field}
          autoFocus
          isIcon={false}
          value={keyword}
          onChangeText={setKeyword}
          // The search key does the same as the filled button. On a slow phone, `keyword` may still lack the last letter.
          onSearch={(text) => text && searchMentors(text)}
          placeholderText={t('coaching_and_mentoring.session_search.placeholder')}
        />
        <ButtonRow>
          <Button
            buttonImage={ic_search}
            disabled={!keyword}
            onPress={() => navigateToSearchSessionContainer({ searchKey: keyword })}
          >
            {t('coaching_and_mentoring.search_sessions.button')}
          </Button>
          <Button
            filled
            buttonImage={ic_search}
            disabled={!keyword}
            onPress={() => searchMentors(keyword)}
          >
            {t('coaching_and_mentoring.search_mentor.button')}
          </Button>
        </ButtonRow>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
});
