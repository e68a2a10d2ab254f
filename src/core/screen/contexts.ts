import { createContext, useContext } from 'react';

import type { Navigator } from '../navigation/navigator';
import type { Services } from '../services';

const missing = () => {
  throw new Error('drawn outside the app');
};

export const ServicesContext = createContext<Services | null>(null);

export function useServices(): Services {
  return useContext(ServicesContext) ?? missing();
}

/** The place a view is drawn in: a screen of the stack, or one tab of the shell. */
export type Place = { readonly navigator: Navigator };

export const PlaceContext = createContext<Place | null>(null);

export function usePlace(): Place {
  return useContext(PlaceContext) ?? missing();
}

export function useNavigator(): Navigator {
  return usePlace().navigator;
}
