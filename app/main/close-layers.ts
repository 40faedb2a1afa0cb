import {
  hideBottomSheet,
  hideCustomAlert,
  setDatePickerVisible,
  showFilterView,
} from '@/core/overlay-actions';
import type { AppStore } from '@/core/store/store';

/** Closes what the store keeps open, when the screens below it are gone. */
export function closeLayers({ dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>) {
  dispatch(hideCustomAlert());
  Object.keys(getState().appReducer.bottomSheets).forEach((id) => dispatch(hideBottomSheet(id)));
  dispatch(setDatePickerVisible({ visible: false }));
  dispatch(showFilterView({ visible: false }));
}
