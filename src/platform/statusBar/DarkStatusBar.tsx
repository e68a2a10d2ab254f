import { StatusBar } from 'expo-status-bar';

/** Dark signs on the phone's own bar, for light screens. */
export function DarkStatusBar() {
  return <StatusBar style="dark" />;
}
