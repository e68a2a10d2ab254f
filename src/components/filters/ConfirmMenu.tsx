/*
 * Lays out a filter menu as a scrolling body of titled parts above a row of buttons. What is
 * chosen lives with the caller, who gets no more than the taps on reset and confirm.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../base/Scroll';
import { AppText } from '../base/AppText';
import { PrimaryButton } from '../base/PrimaryButton';
import { room } from '../kit/theme';

type Props = {
  children: ReactNode;
  onReset?: () => void;
  resetTitle?: string;
  /** Absent where a tap on a chip counts at once. */
  onConfirm?: () => void;
};

/** Groups of chips, which count together once they are confirmed. */
export function ConfirmMenu({ children, onReset, resetTitle = '重置', onConfirm }: Props) {
  // Each button appears with its callback, so `resetTitle` has no effect without `onReset`. One
  // button alone takes the whole width, two share it.
  return (
    <>
      <Scroll flush style={styles.parts} showsVerticalScrollIndicator={false}>
        {children}
      </Scroll>
      <View style={styles.foot}>
        {onReset ? <PrimaryButton kind="quiet" title={resetTitle} style={styles.button} onPress={onReset} /> : null}
        {onConfirm ? <PrimaryButton title="确定" style={styles.button} onPress={onConfirm} /> : null}
      </View>
    </>
  );
}

/** What a menu asks, above its chips. */
export function MenuPart({ title, note, children }: { title: string; note?: string; children: ReactNode }) {
  // The note is nested in the bold title to run on in the same line, and so has to set its own
  // weight back to normal.
  return (
    <View style={styles.part}>
      <AppText size="body" bold>
        {title}
        {note ? (
          <AppText size="note" tone="hint" style={styles.note}>
            {` ${note}`}
          </AppText>
        ) : null}
      </AppText>
      {children}
    </View>
  );
}

/**
 * `parts` does not grow, which keeps the buttons right below a short menu; it shrinks when the
 * menu is long, so that the chips scroll and the buttons stay in view.
 */
const styles = StyleSheet.create({
  parts: { flexGrow: 0, flexShrink: 1 },
  part: { paddingHorizontal: room.l, paddingTop: room.l, paddingBottom: room.xs, gap: 10 },
  note: { fontWeight: '400' },
  foot: { flexDirection: 'row', gap: room.m, padding: room.l, paddingTop: room.m },
  button: { flex: 1 },
});
