import type { ScrollView } from 'react-native';

/** Fingers push a row by themselves. */
export const dragSideways = (_row: ScrollView | null): (() => void) | undefined => undefined;
