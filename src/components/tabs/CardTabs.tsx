import { StyleSheet } from 'react-native';

import { color, room } from '../kit/theme';
import { TabBar, tabLook, type TabLook } from './TabBar';

type Props = { labels: readonly string[]; active: number; onPress: (index: number) => void };

/** Tabs at the top of a card, as wide as it is. */
export function CardTabs({ labels, active, onPress }: Props) {
  return <TabBar labels={labels} activeTab={active} goToPage={onPress} look={look} />;
}

const look: TabLook = {
  ...tabLook,
  margin: 2 * room.m,
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: color.line },
};
