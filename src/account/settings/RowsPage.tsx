import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { room } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';

/** A page of cards with rows that lead on. */
export function RowsPage({ title, busy, children }: { title: string; busy?: boolean; children: ReactNode }) {
  return (
    <Page title={title}>
      <Scroll contentContainerStyle={styles.cards}>{children}</Scroll>
      <LoadingView isShow={busy} />
    </Page>
  );
}

const styles = StyleSheet.create({
  cards: { paddingTop: room.m },
});
