import { StatusBar } from 'expo-status-bar';

/** The phone's own signs above the app. The one mounted last counts. */
export function StatusBarSigns({ light = false }: { light?: boolean }) {
  return <StatusBar style={light ? 'light' : 'dark'} />;
}
