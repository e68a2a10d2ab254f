import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { fill } from '../components/kit/fill';
import type { Routes, StackRoute } from '../core/navigation/stackRoutes';
import { useServices } from '../core/screen/contexts';
import { RouteScreen } from './RouteScreen';

const duration = 260;

type Move = { entering?: StackRoute; leaving?: StackRoute };

/** A screen on top that is new comes in; one that was taken from above the present top goes out. */
function moveBetween(before: Routes, after: Routes): Move {
  const oldTop = before[before.length - 1];
  const newTop = after[after.length - 1];
  if (!oldTop || !newTop || oldTop.key === newTop.key) return {};
  const known = before.some((route) => route.key === newTop.key);
  if (known) return { leaving: oldTop };
  // Requests wait for the end of a move, and the home should not.
  return newTop.id === 'mainPage' ? {} : { entering: newTop };
}

/** The browser has no screens of its own, so the stack is layers that slide. */
export const StackView = observer(function StackView() {
  const { stack, interactions, overlays, alerts } = useServices();
  const { routes } = stack;
  const drawn = useRef<Routes>(routes);
  const [move, setMove] = useState<Move>({});
  /** The button that led away from a screen, or to what lies over it, for as long as the screen is on the stack. */
  const left = useRef(new WeakMap<StackRoute, Element | null>());

  if (drawn.current !== routes) {
    const next = moveBetween(drawn.current, routes);
    if (next.entering) left.current.set(drawn.current[drawn.current.length - 1]!, document.activeElement);
    drawn.current = routes;
    setMove(next);
  }
  useEffect(() => {
    if (!move.entering && !move.leaving) return;
    const end = interactions.begin();
    let timer: ReturnType<typeof setTimeout>;
    // A screen that takes long to draw begins to move only then.
    const frame = requestAnimationFrame(() => (timer = setTimeout(() => setMove({}), duration)));
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
      end();
    };
  }, [move, interactions]);

  const layer = useRef<HTMLElement>(null);
  const front = routes[routes.length - 1]!;
  const isCovered = overlays.isOpen || alerts.queue.length > 0;
  const wasCovered = useRef(false);
  if (isCovered && !wasCovered.current) left.current.set(front, document.activeElement);
  wasCovered.current = isCovered;
  const isAtRest = !move.entering && !move.leaving;
  useEffect(() => {
    // Who uses the keyboard goes on where the new screen begins, or where they had left this one.
    if (!isAtRest || isCovered || layer.current?.contains(document.activeElement)) return;
    const button = left.current.get(front);
    const isThere = button instanceof HTMLElement && !button.matches('input, textarea') && layer.current?.contains(button);
    (isThere ? button : layer.current)?.focus({ preventScroll: true });
  }, [front, isAtRest, isCovered]);

  const { entering, leaving } = move;
  const isMoving = Boolean(entering ?? leaving);
  // The Tab key stays within what lies over the screens. React Native's types do not know these properties.
  const forBrowsers = { inert: isCovered, dataSet: { moving: isMoving, layer: true } };
  const top = routes.length - 1;
  const motionAt = (index: number) => {
    if (leaving && index > top) return motionOf(leaving, 'out');
    if (index === top) return entering ? motionOf(entering, 'in') : leaving && givingWay(leaving, 'in');
    return entering && index === top - 1 ? givingWay(entering, 'out') : styles.covered;
  };
  return (leaving ? [...routes, leaving] : routes).map((route, index) => (
    <View
      key={route.key}
      ref={index === top ? (layer as never) : null}
      aria-hidden={index !== top}
      tabIndex={-1}
      {...forBrowsers}
      style={[fill, motionAt(index)]}
    >
      <RouteScreen route={route} />
    </View>
  ));
});

type Way = 'in' | 'out';

/** React Native's own style type does not know keyframes, and react-native-web knows them only in a style sheet. */
function slide(transform: string, way: Way): ViewStyle {
  const gone = { transform };
  const here = { transform: 'translate(0, 0)' };
  return {
    animationKeyframes: way === 'in' ? { from: gone, to: here } : { from: here, to: gone },
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'cubic-bezier(0.25, 0.8, 0.3, 1)',
    animationFillMode: 'forwards',
  } as ViewStyle;
}

const sideways = StyleSheet.create({ in: slide('translateX(100%)', 'in'), out: slide('translateX(100%)', 'out') });
const upwards = StyleSheet.create({ in: slide('translateY(100%)', 'in'), out: slide('translateY(100%)', 'out') });
/** The screen that another one slides over gives way a little. */
const aside = StyleSheet.create({ in: slide('translateX(-25%)', 'in'), out: slide('translateX(-25%)', 'out') });

const motionOf = ({ scene }: StackRoute, way: Way) => (scene === 'bottom' ? upwards : sideways)[way];
/** Of the screen below one that comes or goes. */
const givingWay = ({ scene }: StackRoute, way: Way) => (scene === 'bottom' ? undefined : aside[way]);

const styles = StyleSheet.create({ covered: { display: 'none' } });
