/*
 * Draws the title row of a sheet with one of two sets of buttons. With confirm, 取消 at the left
 * closes and the word at the right acts; without it a single button at the right closes, shown as
 * a word or a cross. Once confirm is given, way has no effect.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { room } from '../kit/theme';

type Props = {
  title?: string;
  onClose: () => void;
  /** A word in place of the cross. */
  way?: string;
  /** A confirming word at the right; closing then stands at the left, as a word too. */
  confirm?: { title: string; onPress: () => void };
};

/** The head of a sheet. */
export function CloseHeader({ title, onClose, way, confirm }: Props) {
  return (
    <View style={styles.row}>
      {confirm ? (
        <Touch hitSlop={8} style={styles.left} onPress={onClose}>
          <AppText size="body" tone="soft">
            取消
          </AppText>
        </Touch>
      ) : null}
      <AppText size="title" accessibilityRole="header" numberOfLines={1}>
        {title}
      </AppText>
      {confirm ? (
        <Touch hitSlop={8} style={styles.right} onPress={confirm.onPress}>
          <AppText size="body" tone="accentText" bold>
            {confirm.title}
          </AppText>
        </Touch>
      ) : (
        <Touch accessibilityLabel={way ?? '关闭'} hitSlop={8} style={styles.right} onPress={onClose}>
          {way ? (
            <AppText size="body" tone="soft">
              {way}
            </AppText>
          ) : (
            <Icon name="x" tone="soft" />
          )}
        </Touch>
      )}
    </View>
  );
}

/**
 * Absolute placing takes the buttons out of the row's flow, so the title stays centred with one
 * button or two. As const keeps 'absolute' and 'center' literal types, which the style types ask
 * for.
 */
const side = { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', paddingHorizontal: room.l } as const;

/**
 * The 64 points at each side keep a long title clear of the edges where the buttons lie.
 */
const styles = StyleSheet.create({
  row: { height: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 64 },
  left: { ...side, left: 0 },
  right: { ...side, right: 0 },
});
