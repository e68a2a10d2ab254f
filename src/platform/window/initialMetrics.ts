/** The window's frame and insets as the phone knows them from the start. */
export { initialWindowMetrics as initialMetrics } from 'react-native-safe-area-context';
