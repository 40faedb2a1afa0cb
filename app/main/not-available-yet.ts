import type { Routes } from '@/core/navigation';

/** Screens that others already lead to and that are still to come. Whoever builds one takes its line out: the app does not start with a screen named twice. */
export const notAvailableYet: (keyof Routes)[] = [];
