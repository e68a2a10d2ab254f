import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNavigator } from '../../core/screen/contexts';
import { BarFrame } from '../bars/BarFrame';
import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { color, room } from '../kit/theme';
import { SearchBox } from './SearchBox';

type Props = Omit<ComponentProps<typeof SearchBox>, 'style'> & {
  /** At the right end. */
  end?: ReactNode;
  /** The page is left there, by a cross or by these words, and has no back arrow. */
  close?: true | string;
};

/** The top of a page that one searches in. */
export function SearchBar({ close, end = close ? <Close words={close} /> : null, ...box }: Props) {
  return (
    <BarFrame
      isWide
      stripColor={color.card}
      style={styles.bar}
      leftElment={close ? <View style={styles.edge} /> : undefined}
      rightElment={end ? <View style={styles.end}>{end}</View> : <View style={styles.edge} />}
    >
      <SearchBox {...box} style={styles.box} />
    </BarFrame>
  );
}

function Close({ words }: { words: true | string }) {
  const navigator = useNavigator();
  return (
    <Touch accessibilityLabel={words === true ? '关闭' : words} hitSlop={12} onPress={() => navigator.pop()}>
      {words === true ? <Icon name="x" size={24} /> : <AppText size="body">{words}</AppText>}
    </Touch>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: color.card },
  edge: { width: room.m },
  end: { paddingHorizontal: room.m },
  box: { flex: 1 },
});
