/*
 * Lists the document types that the backend offers and opens the matching form on a press. The
 * backend decides which types appear, while the app's own table supplies the icon and the form by
 * the type's code. A type without a form is still listed but leads nowhere.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import { Colors } from '@/core/theme';
import { useServerText, useTexts } from '@/i18n';

import { requestTypeList } from '../actions';
import { formOf, iconOf } from '../request-types';
import type { DocumentRequestType } from '../types';

/**
 * Defined outside the component, so the list receives the same function at every render.
 */
const renderType = (type: DocumentRequestType) => <TypeCard type={type} />;

export default function DocumentCategories() {
  const t = useTexts();
  const types = useList(requestTypeList);
  return (
    <Screen title={t('document_request.document_request_title')}>
      <List {...types} renderRow={renderType} emptyText={t('general.no_options')} />
    </Screen>
  );
}

/**
 * The name is the backend's description, or the code if there is none; the app's own names are not
 * used here.
 */
function TypeCard({ type }: { type: DocumentRequestType }) {
  const serverText = useServerText();
  // For a code the app does not know, such as TAX_LETTER, this is undefined: the card gets no
  // press handler and no chevron, and its icon is the clock.
  const open = formOf(type.code);
  return (
    <Card style={styles.card} onPress={open}>
      <View style={styles.box}>
        <Image source={iconOf(type.code)} style={styles.icon} />
      </View>
      <Caption weight="bold" style={styles.name}>
        {serverText(type, 'description') || type.code}
      </Caption>
      {open && <Chevron to="right" />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { padding: 8, borderRadius: 10, backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  name: { flex: 1 },
});
