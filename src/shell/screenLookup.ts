import { createContext } from 'react';

import type { screenFor } from './routes';

/** Finds a screen by its route id, for the views that frame screens: the stack and the tab shell. */
export const ScreenLookup = createContext<typeof screenFor>(() => undefined);
