/*
 * Lists the user's forms and opens a pressed one in the portal. `useList` supplies the rows and
 * their loading state to `List`, which draws each row through `renderForm`. A press marks the
 * loaded data as stale and then hands the tokens, the address and the title to the portal.
 */
import { useCallback } from 'react';

import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { markStale } from '@/core/loading/data-version';
import { useList } from '@/core/loading/loaded';
import { navigateToForms } from '@/core/navigation/portal-handoff';
import { tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestFormsList } from '../actions';
import { FormListItem } from '../components/FormListItem';
import type { FormRecord } from '../types';

export default function FormsListContainer() {
  const t = useTexts();
  const tokens = useSelector(tokenObject);
  // Memoised so that the list gets a new renderer only when the tokens change. Without `tokens` as
  // a dependency, a press could open the portal with outdated ones.
  const renderForm = useCallback(
    (form: FormRecord) => {
      const fillIn = () => {
        // The app does not notice when a form is sent from a page of the portal.
        markStale();
        navigateToForms(tokens, form.url, form.title);
      };
      return <FormListItem form={form} onPress={fillIn} />;
    },
    [tokens],
  );
  return (
    <Screen title={t('form.title')}>
      <List
        {...useList(requestFormsList)}
        ahead={2}
        renderRow={renderForm}
        placeholder={<RowsPlaceholder plain />}
        emptyPicture={Images.illustration.news_articles.empty_list}
        emptyText={t('form.empty_list')}
      />
    </Screen>
  );
}
