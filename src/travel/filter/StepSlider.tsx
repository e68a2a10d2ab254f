import { useRef, useState } from 'react';
import { Platform, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { usePageHold } from '../../components/base/PageHold';
import { color, corner } from '../../components/kit/theme';

type Props = { name: string; labels: readonly string[]; value: number; onChange: (step: number) => void };

const knob = 24;

const keys: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Browsers know no accessibility actions, but arrow keys. */
const byKeys = (turn: (by: number) => void) =>
  Platform.OS === 'web'
    ? { tabIndex: 0 as const, onKeyDown: ({ key }: { key: string }) => key in keys && turn(keys[key]!) }
    : null;

/** A few steps on a line. The value counts when the finger lifts. */
export function StepSlider({ name, labels, value, onChange }: Props) {
  const [held, setHeld] = useState<number>();
  const line = useRef({ left: 0, width: 1 });
  const scale = useRef<View>(null);
  const hold = usePageHold();
  const last = labels.length - 1;
  const shown = held ?? value;
  const place = `${(shown / last) * 100}%` as const;

  const turn = (by: number) => onChange(Math.min(last, Math.max(0, value + by)));
  const stepAt = ({ nativeEvent }: GestureResponderEvent) => {
    const part = (nativeEvent.pageX - line.current.left) / line.current.width;
    return Math.round(Math.min(1, Math.max(0, part)) * last);
  };
  const move = (event: GestureResponderEvent) => setHeld(stepAt(event));
  const letGo = () => {
    setHeld(undefined);
    hold(false);
  };
  const measure = () =>
    scale.current?.measure((_x, _y, width, _height, pageX) => {
      line.current = { left: pageX, width: Math.max(1, width) };
    });

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={name}
      aria-valuetext={labels[shown]}
      aria-valuenow={shown}
      aria-valuemin={0}
      aria-valuemax={last}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => turn(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...byKeys(turn)}
      style={styles.area}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        hold(true);
        measure();
        move(event);
        // Else Android's scrolling takes over as soon as the thumb strays up or down.
        return true;
      }}
      onResponderMove={move}
      onResponderRelease={(event) => {
        letGo();
        onChange(stepAt(event));
      }}
      onResponderTerminate={letGo}
    >
      <View ref={scale} pointerEvents="none" style={styles.scale} onLayout={measure}>
        <View style={styles.line} />
        <View style={[styles.line, styles.done, { width: place }]} />
        <View style={[styles.knob, { left: place }]} />
        {labels.map((label, index) => (
          <View key={label} style={[styles.label, { left: `${(index / last) * 100}%` }]}>
            <AppText size="mini" tone={index === shown ? 'accentText' : 'hint'} bold={index === shown} numberOfLines={1}>
              {label}
            </AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { userSelect: 'none', height: 50 },
  // The outermost labels reach beyond it.
  scale: { flex: 1, marginHorizontal: 14 },
  line: {
    position: 'absolute',
    top: 10,
    left: 0,
    right: 0,
    height: 4,
    borderRadius: corner.round,
    backgroundColor: color.off,
  },
  done: { right: undefined, backgroundColor: color.accent },
  knob: {
    position: 'absolute',
    width: knob,
    height: knob,
    marginLeft: -knob / 2,
    borderRadius: corner.round,
    backgroundColor: color.card,
    boxShadow: '0 0 0 1px rgba(0,0,0,0.04), 0 2px 8px rgba(51,36,28,0.24)',
  },
  label: { position: 'absolute', top: 32, width: 48, marginLeft: -24, alignItems: 'center' },
});
