/*
 * Shows why a request was rejected, with a card of the request above the reason. The route brings
 * only an id; the record loaded with it supplies the title as well as the content.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';

import { getRejectedReason } from '../actions';
import { DocumentRequestCard } from '../components/DocumentRequestCard';
import { useTypeName } from '../request-types';

export default function DocumentRejectedReason({
  route: { params },
}: ScreenProps<'DocumentRejectedReason'>) {
  const rejection = useRecord(getRejectedReason, { id: params.id });
  // Until the answer arrives the type is undefined and the title has no name to show. The hook is
  // called all the same, because hooks must run in the same order at every render.
  const title = useTypeName(rejection.value?.request?.requestType);
  // The answer may lack `request`; its card is then left out and the reason stands alone.
  return (
    <Screen title={title}>
      <Loaded shape="facts" {...rejection}>
        {({ request, reason }) => (
          <ScrollPage>
            {request && <DocumentRequestCard request={request} />}
            <Card style={styles.card}>
              <CardTitle>Reason for rejection</CardTitle>
              <Divider />
              <Caption>{reason}</Caption>
            </Card>
          </ScrollPage>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
});
