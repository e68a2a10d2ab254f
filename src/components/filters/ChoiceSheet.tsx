/*
 * Puts a `ChoiceMenu` under a header with a title and a way to close, inside a bottom sheet.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { CloseHeader } from '../bars/CloseHeader';
import { BottomSheet } from '../overlay/Sheet';
import { ChoiceMenu } from './ChoiceMenu';

type Props<Option> = {
  visible: boolean;
  title: string;
  options: readonly Option[];
  nameOf: (option: Option) => string;
  isChosen: (option: Option) => boolean;
  onPick: (option: Option) => void;
  onClose: () => void;
  /** A confirming word in the head, for sheets that have one. */
  confirm?: ComponentProps<typeof CloseHeader>['confirm'];
};

/** One of many, from a sheet. */
export function ChoiceSheet<Option>({ visible, title, onClose, confirm, ...choice }: Props<Option>) {
  // Options and callbacks go on to the menu untouched. A pick does not call `onClose`, so the
  // owner has to hide the sheet in `onPick` if it should go.
  return (
    <BottomSheet visible={visible} style={styles.sheet} onClose={onClose}>
      <CloseHeader title={title} onClose={onClose} confirm={confirm} />
      <ChoiceMenu {...choice} />
    </BottomSheet>
  );
}

/**
 * A longer menu shrinks to this limit and scrolls.
 */
const styles = StyleSheet.create({ sheet: { maxHeight: '60%' } });
