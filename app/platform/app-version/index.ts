/*
 * Gives the installed app's version, with undefined in place of null.
 */
import { nativeApplicationVersion } from 'expo-application';

export const appVersion = () => nativeApplicationVersion ?? undefined;
