import { createContext } from 'react';

/** Whether the layer around a view has been closed, and only stays until it has faded or slid away. */
export const Leaving = createContext(false);

export const TIME_IN = 300;
export const TIME_OUT = 200;
