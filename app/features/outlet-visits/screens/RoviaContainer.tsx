/*
 * Shows the user's visits with a search field above and buttons for a new visit and the guidelines
 * below. The search text lives in the reducer and is part of the query for the list, so typing
 * changes which list is shown. Cancelling starts at a card, passes through a question and the
 * saga, and comes back through a callback that corrects the rows. The buttons make room while the
 * keyboard is open.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { AboveList } from '@/components/lists/AboveList';
import { List } from '@/components/lists/List';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { dayOf } from '@/components/text/dates';
import { useScreenTag } from '@/core/analytics';
import { useClearing } from '@/core/clearing';
import { useList } from '@/core/loading/loaded';
import { navigateToWebView } from '@/core/navigation/portal-handoff';
import { showCustomAlert } from '@/core/overlay-actions';
import { EnvConfig } from '@/core/settings';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useKeyboard } from '@/core/use-keyboard';
import { useTexts } from '@/i18n';

import { cancelRoviaSchedule, getScheduleRO, resetScheduleList, searchSchedules } from '../actions';
import { ScheduleCard } from '../components/ScheduleCard';
import { navigateToRoviaProgramCreateSchedule } from '../routes';
import type { ListedSchedule } from '../types';

export default function RoviaContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const search = useSelector(({ roviaReducer }) => roviaReducer.search);
  // Rows belong to their search text: requestGetScheduleRO looks up old rows by the same `{ search
  // }`, so the two queries must keep the same shape.
  const schedules = useList(getScheduleRO, { search });
  const isTyping = useKeyboard();
  useClearing(resetScheduleList);
  useScreenTag('Rovia Schedule List');

  const { editRows, onReload } = schedules;
  const askToCancel = useCallback(
    ({ id, roID, scheduleDate = '' }: ListedSchedule) => {
      // The backend gets the day without the time: "2026-03-05 23:30:00" is sent as "2026-03-05".
      const data = { roid: roID, scheduleDate: dayOf(scheduleDate) };
      // `search` here is the text from when the question was asked, not the current one in the
      // store. That is why it can still tell whether the user was looking at search results,
      // although the saga has emptied the store's text in the meantime.
      const callback = () => {
        // Cancelling has cleared the search, so another list is shown, which loads by itself.
        if (search) return;
        // Changed at once: until the list has reloaded, the user could cancel the visit again.
        editRows((rows) =>
          rows.map((row) => (row.id === id ? { ...row, status: 'canceled' } : row)),
        );
        onReload();
      };
      dispatch(
        showCustomAlert({
          type: 'CANCEL_ROVIA_SCHEDULE',
          icon: Images.illustration.meeting_rooms.warning,
          title: t('rovia.cancel_schedule_title'),
          primaryButtonTitle: t('general.yes'),
          secondaryButtonTitle: t('general.no'),
          invertButtonOrder: true,
          deleteButton: true,
          // Nothing is sent until this button is pressed. The callback travels with the action, so
          // the rows are not touched if the user declines.
          onPressPrimaryButton: () => dispatch(cancelRoviaSchedule({ id, data, callback })),
        }),
      );
    },
    [search, editRows, onReload, dispatch, t],
  );
  // Remains the same function until askToCancel changes, for example with another search text, so
  // the list does not get a new renderRow with every render.
  const renderSchedule = useCallback(
    (schedule: ListedSchedule) => <ScheduleCard schedule={schedule} onCancel={askToCancel} />,
    [askToCancel],
  );
  const showGuidelines = () => {
    const uri = `${EnvConfig.WEB_BASE_URL}/en/feedback/user-guidelines`;
    navigateToWebView({ uri, type: 'FORM', detailUrl: uri, title: t('rovia.title_user_guide') });
  };

  return (
    <Screen title={t('rovia.title').toUpperCase()}>
      <AboveList>
        <SearchTextInput
          value={search}
          onChangeText={(text) => dispatch(searchSchedules(text))}
          placeholderText={t('rovia.search')}
        />
      </AboveList>
      <List
        // The results of a new search start at the top.
        key={search}
        {...schedules}
        renderRow={renderSchedule}
        placeholder={<RowsPlaceholder plain />}
        emptyTitle={t('rovia.schedule_empty')}
        emptyText={search ? '' : t('rovia.desc_schedule_empty')}
      />
      {!isTyping && (
        <BottomBar>
          <Button filled onPress={() => navigateToRoviaProgramCreateSchedule({ id: null })}>
            {t('rovia.btn_make_schedule')}
          </Button>
          <Button plain onPress={showGuidelines}>
            {t('rovia.btn_user_guidelines')}
          </Button>
        </BottomBar>
      )}
    </Screen>
  );
}
