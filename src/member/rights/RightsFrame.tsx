import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { LargeHeader } from '../../components/bars/LargeHeader';
import { Picture } from '../../components/base/Picture';
import { room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import type { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';

type Props<T> = {
  loader: Pick<Loader<T>, 'state' | 'value' | 'refusal' | 'load'>;
  caption?: string;
  tabs?: { labels: readonly string[]; active: number; onPress: (index: number) => void };
  children: (value: T) => ReactNode;
  /** Stays while the page scrolls. */
  foot?: ReactNode;
};

/** What a card or level gives, with a present at the end. */
export function RightsFrame<T>({ loader, caption, tabs, children, foot }: Props<T>) {
  const header = <LargeHeader title="Quilo会员" caption={caption} tabs={tabs} />;
  return (
    <LoadFrame loader={loader} bar={header}>
      {(value) => (
        <>
          {/* Each tab begins at its top. */}
          <Scroll key={tabs?.active}>{children(value)}</Scroll>
          {foot}
        </>
      )}
    </LoadFrame>
  );
}

export function Present({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.present}>
      <Picture source={require('../../resource/imgs/giftEmpty.png') as number} style={styles.picture} contentFit="contain" />
      {children}
    </View>
  );
}

/** The rights tell of a credit card, which only members can apply for. */
export function applyForCard({ navigator, requireLogin }: Pick<ScreenContext, 'navigator' | 'requireLogin'>): void {
  if (requireLogin({ toast: false, scene: 'right' })) navigator.push('DUVAFirst');
}

const styles = StyleSheet.create({
  present: { alignItems: 'center', gap: room.m, paddingBottom: room.xl },
  picture: { width: 140, height: 120 },
});
