/*
 * Gives the pages of the card application a common frame: the header, a scroll area that minds the
 * keyboard, and an optional button at the end of the content.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { LargeHeader } from '../../components/bars/LargeHeader';
import { Page } from '../../components/bars/Page';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';

/**
 * Exported for the status page, which draws the same header while it loads.
 */
export const wizardTitle = '联名卡申请';

type Props = {
  children: ReactNode;
  /**
   * Leave `title` out to get 下一步. The props are spread after that default, so an explicit
   * undefined would wipe it out.
   */
  next?: { title?: string; onPress: () => void; busy?: boolean };
  onClose?: () => void;
};

/** Every page of the application: what is asked or told, and the way on. */
export function WizardPage({ children, next, onClose }: Props) {
  return (
    <Page bar={<LargeHeader title={wizardTitle} onClose={onClose} />}>
      <KeyboardScroll>
        {children}
        {next ? <PrimaryButton title="下一步" {...next} style={styles.next} /> : null}
      </KeyboardScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  next: { marginHorizontal: room.m, marginTop: room.m, marginBottom: room.xl },
});
