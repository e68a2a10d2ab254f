import type { ReactNode } from 'react';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { LoadingView } from '../../components/states/LoadingView';

/** A page of cards with rows that lead on. */
export function RowsPage({ title, busy, children }: { title: string; busy?: boolean; children: ReactNode }) {
  return (
    <Page title={title}>
      <Scroll>{children}</Scroll>
      <LoadingView isShow={busy} />
    </Page>
  );
}
