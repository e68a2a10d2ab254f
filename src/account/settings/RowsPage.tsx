import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { room } from '../../components/kit/theme';

/** A page of cards with rows that lead on. */
export function RowsPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Page title={title}>
      <ScrollView contentContainerStyle={styles.cards}>{children}</ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  cards: { paddingTop: room.m },
});
