/*
 * Opens a sheet for the report text, sends what was typed and tells the user when it has arrived.
 */
import { useRef } from 'react';
import { useDispatch } from 'react-redux';

import { useProgress } from '@/core/loading/progress';
import { setToaster, showBottomSheet } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { submitReportRO } from './actions';

/** Sends a report on the outlet of a visit. The typed text is kept until it has been sent. */
export function useReport(scheduleId = '') {
  const t = useTexts();
  const dispatch = useDispatch();
  const isSending = useProgress(submitReportRO) === 'running';
  // A ref, so that typing does not render the screen again and a reopened sheet still finds the
  // latest text.
  const typed = useRef('');

  const send = (reportText: string) => {
    const callback = () => {
      // Runs only after success. A failed report leaves the text here, and `write` puts it into
      // the sheet the next time.
      typed.current = '';
      dispatch(setToaster({ type: 'SUCCESS', title: t('rovia.success_report_ro') }));
    };
    dispatch(submitReportRO({ id: scheduleId, data: { reportText }, callback }));
  };
  const write = () => {
    const onChangeText = (text: string) => {
      typed.current = text;
    };
    const data = { text: typed.current, onChangeText, callback: send };
    dispatch(showBottomSheet('hanldeReportRo', { type: 'MULTILINE_TEXT_PICKER' }, data));
  };
  return { write, isSending };
}
