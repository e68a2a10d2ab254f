import type { ViewProps } from 'react-native';

/** For what is drawn beside or below what is shown: neither screen readers nor a browser's keyboard get there. */
export const outOfSight = (isOut: boolean): ViewProps & { inert: boolean } => ({ 'aria-hidden': isOut, inert: isOut });
