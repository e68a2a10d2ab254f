import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LargeHeader } from '../../components/bars/LargeHeader';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color, room } from '../../components/kit/theme';

export const wizardTitle = '联名卡申请';

type Props = {
  children: ReactNode;
  next?: { title?: string; onPress: () => void; busy?: boolean };
  onClose?: () => void;
};

/** Every page of the application: what is asked or told, and the way on. */
export function WizardPage({ children, next, onClose }: Props) {
  return (
    <View style={styles.page}>
      <LargeHeader title={wizardTitle} onClose={onClose} />
      <KeyboardScroll contentContainerStyle={styles.content}>
        {children}
        {next ? <PrimaryButton title="下一步" {...next} style={styles.next} /> : null}
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  content: { paddingVertical: room.m },
  next: { marginHorizontal: room.m, marginTop: room.m, marginBottom: room.xl },
});
