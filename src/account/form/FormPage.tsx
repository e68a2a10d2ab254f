import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { color, room } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';

type Props = {
  bar: ReactNode;
  busy?: boolean;
  /** While busy, the way back is covered too. */
  coversBar?: boolean;
  children: ReactNode;
};

/** A white page with a form that makes room for the keyboard. */
export function FormPage({ bar, busy = false, coversBar = false, children }: Props) {
  return (
    <View style={styles.page}>
      {bar}
      <View style={styles.body}>
        <KeyboardScroll contentContainerStyle={styles.form}>{children}</KeyboardScroll>
        <LoadingView isShow={busy && !coversBar} />
      </View>
      <LoadingView isShow={busy && coversBar} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  body: { flex: 1 },
  form: { flexGrow: 1, paddingHorizontal: room.xl, paddingVertical: room.xl },
});
