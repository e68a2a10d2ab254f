import { createContext } from 'react';

import type { ScreenComponent } from '../screen/defineScreen';

/** Finds a screen by its route id, for the views that frame screens: the stack and the tab shell. */
export const ScreenLookup = createContext<(id: string) => ScreenComponent | undefined>(() => undefined);
