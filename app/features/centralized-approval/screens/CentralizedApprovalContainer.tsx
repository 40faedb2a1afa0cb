/*
 * Shows the open requests below the user's own profile card, and lets the user open, approve or
 * reject each. `useList` supplies the rows, `useDecisions` asks and sends, and its callback brings
 * the list up to date after a success. The sheet with the details lies over the list while an item
 * is chosen.
 */
import { useCallback, useState } from 'react';

import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { shapes } from '@/components/loading/shapes';
import { useList } from '@/core/loading/loaded';
import { useShownUser } from '@/core/session/use-shown-user';
import { UserProfileCard } from '@/features/mentoring/public';
import { useTexts } from '@/i18n';

import { getRequestCentralizedApproval } from '../actions';
import { ApprovalDetailsModal } from '../components/ApprovalDetailsModal';
import { ApprovalItemCard } from '../components/ApprovalItemCard';
import type { ApprovalItem } from '../types';
import { useDecisions } from '../use-decisions';

export default function CentralizedApprovalContainer() {
  const t = useTexts();
  const user = useShownUser();
  const items = useList(getRequestCentralizedApproval);
  const { editRows, onReload } = items;
  // The callback is memoized because `approve` and `reject` are rebuilt whenever it changes, and
  // `renderItem` with them.
  const { approve, reject } = useDecisions(
    useCallback(
      (id) => {
        // Removed at once: before the list has reloaded, the user could decide twice.
        editRows((rows) => rows.filter(({ subjectId }) => subjectId !== id));
        // Fetches the backend's own state after the local removal, which also brings in requests
        // that have arrived since.
        onReload();
      },
      [editRows, onReload],
    ),
  );
  // The item whose details are open; undefined keeps the sheet closed.
  const [detail, setDetail] = useState<ApprovalItem>();

  const renderItem = useCallback(
    (item: ApprovalItem) => (
      <ApprovalItemCard
        item={item}
        onShowDetail={setDetail}
        onApprove={approve}
        onReject={reject}
      />
    ),
    [approve, reject],
  );
  return (
    <Screen title="Centralized Approval">
      <List
        {...items}
        header={<UserProfileCard mentor={user} />}
        renderRow={renderItem}
        placeholder={shapes.facts}
        emptyText={t('centralized_approval.nothing_waits')}
      />
      {detail && <ApprovalDetailsModal data={detail} onPressClose={() => setDetail(undefined)} />}
    </Screen>
  );
}
