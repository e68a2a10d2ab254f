import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { gScreen } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { color } from '../kit/theme';
import { BarFrame, type BarSlots } from './BarFrame';
import { fadeAt, fadeStart, thisPhone } from './fade';

export type FadeNavBarHandle = { updateScrollY: (y: number) => void };

type Props = BarSlots & {
  title?: string;
  /** The page's scroll offset; or call `updateScrollY` from its scroll handler, which redraws only the bar. */
  scrollY?: number;
  /** Keeps the title visible, whatever the bar does. */
  titleOpcity?: number;
  ref?: Ref<FadeNavBarHandle>;
};

/** Floats over the top of a page and turns white as the page scrolls under it. */
export function FadeNavBar({ title, scrollY, titleOpcity = 0, ref, ...slots }: Props) {
  const [start] = useState(() => fadeStart(thisPhone));
  const [faded, setFaded] = useState(0);
  useImperativeHandle(ref, () => ({ updateScrollY: (y: number) => setFaded(fadeAt(y, start)) }), [start]);

  const opacity = scrollY === undefined ? faded : fadeAt(scrollY, start);
  return (
    <BarFrame {...slots} style={[styles.bar, { backgroundColor: `rgba(255,255,255,${opacity})` }]}>
      <AppText
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, { opacity: titleOpcity > 0 ? titleOpcity : opacity }]}
      >
        {title}
      </AppText>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  title: { maxWidth: gScreen.width / 2, fontSize: 18, fontWeight: '500', color: color.text },
});
