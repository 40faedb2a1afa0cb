import { useDispatch } from 'react-redux';

import { showCustomAlert, type Alert } from '@/core/overlay-actions';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestToCheckLimit } from './actions';
import { reservationAlert } from './reservation-alerts';
import type { ReservationLimits } from './types';

/**
 * Returns a function to call before a day is reserved. If the weekly limit is reached, it first asks the user
 * whether to continue. Then it calls `onOk`. Without a day it checks the current week.
 */
export function useReservationLimit() {
  const t = useTexts();
  const dispatch = useDispatch();
  const isCompanyUser = useSelector(isCompanyUserSelector);

  const question = (count: number, onOk: () => void): Partial<Alert> => {
    const limit = t('reservation.weekly_limitation.days_count', { count });
    const lines = [
      `${t('reservation.weekly_limitation.weekly_limitation')}: ${limit}`,
      isCompanyUser && t('reservation.weekly_limitation.weekly_limitation_message'),
      t('reservation.weekly_limitation.proceed_message'),
    ];
    return reservationAlert(t('reservation.weekly_limitation.exceeded_weekly_limit'), {
      icon: Images.illustration.reservation.warning,
      body: lines.filter(Boolean).join('\n\n'),
      primaryButtonTitle: t('general.confirm'),
      secondaryButtonTitle: t('general.cancel'),
      onPressPrimaryButton: onOk,
    });
  };

  return (onOk: () => void, selectedDate?: string) => {
    const callback = ({ data }: { data?: ReservationLimits }) => {
      if (data?.weeklyLimitExceed)
        dispatch(showCustomAlert(question(data.weeklyReservationLimit, onOk)));
      else onOk();
    };
    dispatch(requestToCheckLimit({ selectedDate, callback }));
  };
}
