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
  /** Stands in place of title and body, for all that is more than text. */
  customBody?: ReactNode;
  /** "OK" when left out. */
  primaryButtonTitle?: string;
  primaryButtonDisabled?: boolean;
  /** The button that acts deletes something, and is red. */
  deleteButton?: boolean;
  secondaryButtonTitle?: string;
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
  /** Stands in place of title and body: the primary button is told which one was chosen. */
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

/** The app's texts name it, or the server does. */
export type FilterChip = { id: string } & ({ text: TextKey } | { name: string });

interface FilterSection {
  /** Its answer is known by this. Two sections with the same one share a choice. */
  id: string;
  name: string;
  chips: FilterChip[];
  /** A tap selects that chip alone. */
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

/** What each kind of bottom sheet is given by its opener. The file that draws a kind adds it here. */
export interface SheetData {}

export interface SheetConfig<Type extends keyof SheetData = keyof SheetData> {
  type: Type;
  /** Whether a pull at the sheet closes it. So it is when left out. */
  draggable?: boolean;
  /** Whether a tap beside the sheet closes it. So it is when left out. */
  closable?: boolean;
  /** Called after every closing, before what an answer calls. */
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
