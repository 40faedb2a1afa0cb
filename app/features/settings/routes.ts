/*
 * Types the parameters of the settings screens and makes the functions that open them.
 */
import { navigateTo } from '@/core/navigation/navigation';
import type { BiometricMethod } from '@/platform/biometrics/types';

interface MethodParams {
  /** What the phone can recognise its owner by. */
  method?: BiometricMethod;
}

export interface SettingsRoutes {
  Settings: MethodParams | undefined;
  BiometricChangeContainer: MethodParams;
  ChangeLanguage: undefined;
}

/**
 * Declaration merging adds these routes to the app's own list, so their names and parameters are
 * type-checked wherever `Routes` is used.
 */
declare module '@/core/navigation/navigation' {
  interface Routes extends SettingsRoutes {}
}

export const navigateToBiometricChange = navigateTo('BiometricChangeContainer');
export const navigateToChangeLanguage = navigateTo('ChangeLanguage');
export const navigateToHomeAfterChangeLanguage = navigateTo('HomeStack');
