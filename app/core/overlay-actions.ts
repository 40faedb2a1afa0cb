import { createAction } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';

import type { TextKey } from '@/i18n';

import type { AlertType } from './alert-types';

export interface Alert {
  show: boolean;
  /** Decides whether a tap beside it closes it, and what its buttons do by themselves. */
  type?: AlertType;
  icon?: ImageSourcePropType;
  title?: string;
  body?: string;
  /** Replaces title and body, for content that is more than text. */
  customBody?: ReactNode;
  /** "OK" when left out. */
  primaryButtonTitle?: string;
  primaryButtonDisabled?: boolean;
  /** The button that acts deletes something, and is red. */
  deleteButton?: boolean;
  secondaryButtonTitle?: string;
  /** Tells what has just happened, also over another screen. Otherwise, an alert with two buttons is a question. */
  isNews?: boolean;
  /** The secondary button is the one that acts, and looks so. */
  secondaryActs?: boolean;
  /** The secondary button refuses what the primary one grants, and is red. */
  secondaryRefuses?: boolean;
  /** Puts the primary button above the other. */
  invertButtonOrder?: boolean;
  closeButton?: boolean;
  divider?: boolean;
  /** Shows a box for remarks. */
  inputField?: boolean;
  onEditTextField?: (text: string) => void;
  /** Replaces title and body by a choice. `onPressPrimaryButton` gets the index of the chosen entry. */
  radioList?: { id: string | number; name: string }[];
  onPressPrimaryButton?: (selectedIndex: number) => void;
  onPressSecondaryButton?: () => void;
}

export interface Toast {
  show: boolean;
  title?: string;
  type?: 'SUCCESS' | 'FAIL' | 'WARNING';
  icon?: ReactNode;
}

export interface DatePicker {
  visible: boolean;
  /** All days are "YYYY-MM-DD". */
  initialDate?: string;
  minDate?: string;
  maxDate?: string;
  onDateChange?: (date: string) => void;
  cancelButtonTestID?: string;
  continueButtonTestID?: string;
}

/** Its name is one of the app's texts, or comes from the server. */
export type FilterChip = { id: string } & ({ text: TextKey } | { name: string });

interface FilterSection {
  /** The choice is stored under it. Two sections with the same id share one choice. */
  id: string;
  name: string;
  chips: FilterChip[];
  /** Only one chip can be selected. */
  isRadio?: boolean;
}

export interface AppliedFilter {
  order: 'ASC' | 'DESC';
  /** "DD/MM/YYYY", or empty. */
  startDate: string;
  endDate: string;
  /** The chips chosen in each section, by the section's id. */
  chosen: Record<string, string[] | undefined>;
}

export interface FilterView extends AppliedFilter {
  visible: boolean;
  showOrderFilter: boolean;
  showDateFilter: boolean;
  maxDate: string;
  sections: FilterSection[];
  onApplyFilter?: (filter: AppliedFilter) => void;
  onResetFilter?: () => void;
}

/** The data for each type of bottom sheet. The file that draws a type declares it here. */
export interface SheetData {}

export interface SheetConfig<Type extends keyof SheetData = keyof SheetData> {
  type: Type;
  /** Whether pulling the sheet down closes it. True if left out. */
  draggable?: boolean;
  /** Whether a tap beside the sheet closes it. True if left out. */
  closable?: boolean;
  /** Called whenever the sheet has closed, before the callback with the user's choice. */
  onClosed?: () => void;
}

export interface OpenSheet {
  id: string;
  config: SheetConfig;
  data: SheetData[keyof SheetData];
}

export const setLoading = createAction<boolean>('SET_LOADING_STATUS');
export const showCustomAlert = createAction<Partial<Alert>>('SHOW_CUSTOM_ALERT');
export const hideCustomAlert = createAction('HIDE_CUSTOM_ALERT');
export const setToaster = createAction<Partial<Toast>>('SET_TOASTER');
export const setDatePickerVisible = createAction<Partial<DatePicker>>('SET_DATE_PICKER_VISIBLE');
export const showFilterView = createAction<Partial<FilterView>>('SHOW_FILTER_VIEW');
export const openBottomSheet = createAction<OpenSheet>('SHOW_BOTTOM_SHEET');
export const showBottomSheet = <Type extends keyof SheetData>(
  id: string,
  config: SheetConfig<Type>,
  data: SheetData[Type],
) => openBottomSheet({ id, config, data });
export const hideBottomSheet = createAction<string>('HIDE_BOTTOM_SHEET');
