/*
 * Lists the user's document requests of one status. The status decides how a card looks: pending
 * ones can be cancelled, approved ones are only shown, and rejected ones lead to the reason.
 * Cancelling goes from the button to a question, then to the delete action, whose callback updates
 * the list and reports the outcome.
 */
import { useCallback } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Tappable } from '@/components/buttons/Tappable';
import { List } from '@/components/lists/List';
import { Chevron } from '@/components/pictures/Chevron';
import { Text } from '@/components/text/Typography';
import { wordsOf } from '@/core/format';
import { useList } from '@/core/loading/loaded';
import { showCustomAlert } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { deletePendingRequestAction, getMyRequestList } from '../actions';
import { cancelledAlert, cancellingQuestion } from '../request-alerts';
import { navigateToDocumentRejectedReason } from '../routes';
import type { MyDocumentRequest, RequestStatus } from '../types';
import { DocumentRequestCard } from './DocumentRequestCard';

/**
 * `as const` keeps the keys as exact strings, so that `t` can check them against the known texts.
 */
const emptyTexts = {
  PENDING: 'document_request.document_list_empty.pending',
  APPROVED: 'document_request.document_list_empty.approved',
  REJECTED: 'document_request.document_list_empty.rejected',
} as const;

export function DocumentRequestList({ status }: { status: RequestStatus }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const requests = useList(getMyRequestList, { status }, { reload: 'always' });
  // The empty default serves the header's count. The list itself gets `requests`, where rows that
  // haven't loaded stay undefined.
  const { rows = [], editRows, onReload } = requests;

  const renderRequest = useCallback(
    (request: MyDocumentRequest) => {
      const { id } = request;
      // Runs when the backend has answered. With a refusal the row stays and the alert is built
      // from its text; without one the row goes. Both ways end in an alert.
      const callback = (refusal?: string) => {
        if (!refusal) {
          // Removed at once: before the list has reloaded, the user could cancel it twice.
          editRows((before) => before.filter((each) => each.id !== id));
          onReload();
        }
        dispatch(showCustomAlert(cancelledAlert(refusal)));
      };
      // Given to the question and not called here, so a press on the button alone deletes nothing.
      const cancel = () => dispatch(deletePendingRequestAction({ id, callback }));
      if (status === 'PENDING')
        return (
          <DocumentRequestCard request={request}>
            <CancelButton
              requestId={request.requestId}
              onPress={() => dispatch(showCustomAlert(cancellingQuestion(request, cancel)))}
            />
          </DocumentRequestCard>
        );
      if (status === 'APPROVED') return <DocumentRequestCard request={request} />;
      // Only 'REJECTED' is left at this point.
      return (
        <DocumentRequestCard
          request={request}
          onPress={() => navigateToDocumentRejectedReason({ id })}
        >
          <Chevron to="right" />
        </DocumentRequestCard>
      );
    },
    [status, dispatch, editRows, onReload],
  );
  // The description is left out while there are no rows, so it doesn't stand above the text for an
  // empty list.
  return (
    <List
      {...requests}
      renderRow={renderRequest}
      header={
        rows.length > 0 ? (
          <Text color={Colors.TEXT_ASH}>{t(`document_request.description_title.${status}`)}</Text>
        ) : undefined
      }
      emptyText={t(emptyTexts[status])}
      emptyPicture={Images.illustration.news_articles.empty_list}
    />
  );
}

/**
 * The label includes the request's id, so that a screen reader can tell the buttons of several
 * cards apart.
 */
const CancelButton = ({ requestId, onPress }: { requestId?: string; onPress: () => void }) => (
  <Tappable aria-label={wordsOf('Cancel', requestId)} onPress={onPress} style={styles.cancel}>
    <Image source={Images.icons.general.ic_remove} style={styles.cross} />
    <Text weight="medium" color={Colors.ERROR_RED_COLOR}>
      Cancel
    </Text>
  </Tappable>
);

/**
 * The minimum of 44 by 44 keeps the button easy to hit, although its cross measures just 14.
 */
const styles = StyleSheet.create({
  cancel: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 6 },
  cross: { width: 14, height: 14, resizeMode: 'contain', tintColor: Colors.ERROR_RED_COLOR },
});
