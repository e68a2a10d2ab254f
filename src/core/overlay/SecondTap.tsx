import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Over what comes or goes at once: catches the second of two taps, which was meant for what was there before. */
export function SecondTap() {
  const [isDue, setIsDue] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(false), 300);
    return () => clearTimeout(timer);
  }, []);
  // Else phones leave it out, as it draws nothing.
  return isDue ? <View collapsable={false} style={StyleSheet.absoluteFill} /> : null;
}
