import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { color, room } from '../../components/kit/theme';

/** A page of cards with rows that lead on. */
export function RowsPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.page}>
      <NavBar title={title} />
      <ScrollView contentContainerStyle={styles.cards}>{children}</ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  cards: { paddingTop: room.m },
});
