/*
 * Shows the user's document requests in tabs by status, with a button that leads to the choice of
 * a new document. The selected tab is local state that starts from the route's parameters.
 * Selecting a tab switches the state and asks for a fresh list in the background, while
 * `DocumentRequestList` shows the requests for the status it is given.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { Tabs } from '@/components/layout/Tabs';
import { CardTitle } from '@/components/text/CardTitle';
import { Text } from '@/components/text/Typography';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getMyRequestList } from '../actions';
import { DocumentRequestList } from '../components/DocumentRequestList';
import { navigateToDocumentCategories } from '../routes';
import type { RequestStatus } from '../types';

export default function DocumentRequest({ route: { params } }: ScreenProps<'DocumentRequest'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  // The route's `type` is an index into this array, so reordering the tabs would change where a
  // notification leads.
  const tabs: { key: RequestStatus; title: string }[] = [
    { key: 'PENDING', title: t('document_request.document_first_tabs') },
    { key: 'APPROVED', title: t('document_request.document_second_tabs') },
    { key: 'REJECTED', title: t('document_request.document_third_tabs') },
  ];
  // The parameters count only at the first render, so a later notification does not move the user
  // to another tab. Type 2 gives REJECTED, no parameters give index 0, and an index without a tab,
  // such as 5, falls back to PENDING.
  const [status, setStatus] = useState<RequestStatus>(tabs[params?.type ?? 0]?.key ?? 'PENDING');
  // Runs when a tab is selected, not for the tab the screen begins with. The action takes `next`,
  // since `status` keeps the old tab until the next render.
  const choose = (next: RequestStatus) => {
    setStatus(next);
    // HR may have decided since the list was loaded.
    dispatch(getMyRequestList({ status: next, inBackground: true }));
  };
  return (
    <Screen title={t('document_request.document_request_title')}>
      <View style={styles.top}>
        <Card style={styles.banner}>
          <View style={styles.texts}>
            <CardTitle>{t('document_request.card_title')}</CardTitle>
            <Text color={Colors.TEXT_ASH}>{t('document_request.card_description')}</Text>
          </View>
          <Image
            source={Images.illustration.document_request.document_request_banner}
            style={styles.picture}
          />
        </Card>
      </View>
      <Tabs tabs={tabs} selected={status} onSelect={choose}>
        {(key) => <DocumentRequestList status={key} />}
      </Tabs>
      <BottomBar>
        <Button filled onPress={() => navigateToDocumentCategories()}>
          {t('document_request.button_request')}
        </Button>
      </BottomBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  top: { paddingTop: 20, paddingHorizontal: 20 },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  picture: { width: 110, height: 84, resizeMode: 'contain' },
});
