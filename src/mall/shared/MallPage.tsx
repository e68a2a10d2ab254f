import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import type { PageShare } from '../../components/share/PageShare';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';

type Props = { title: string; share?: PageShare; ground?: string; children: ReactNode };

/** A page of the mall under its title, which can be shared when it says so. */
export const MallPage = observer(function MallPage({ title, share, ground, children }: Props) {
  return (
    <View style={[styles.page, ground ? { backgroundColor: ground } : null]}>
      <NavBar title={title} rightElment={share ? <ShareButton share={share} style={styles.share} /> : undefined} />
      {children}
      {share ? <ShareSheets share={share} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.page }, share: { marginRight: 6 } });
