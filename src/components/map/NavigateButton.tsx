import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { color, corner, room } from '../kit/theme';
import { MapAppSheet, type Destination } from './MapAppSheet';

/** The way to a place, by one of the phone's map apps. */
export function NavigateButton({ place, distance }: { place: Destination; distance?: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touch accessibilityLabel={`导航去${place.name}`} hitSlop={6} style={styles.button} onPress={() => setOpen(true)}>
        <Icon name="navigation" size={14} tone="accentText" />
        <AppText size="note" tone="accentText">
          {distance || '导航'}
        </AppText>
      </Touch>
      <MapAppSheet place={place} visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 32,
    paddingHorizontal: room.m,
    borderRadius: corner.round,
    backgroundColor: color.tint,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.xs,
  },
});
