/*
 * Lays out a spec sheet around a SpecChoice: head with picture, one chip row per spec, quantity,
 * action buttons, and a loading view and picture viewer on top. It reads the selection from the
 * choice but changes none of it: taps go to onPress and onClose, and the parent decides what
 * follows. Its own state is just whether the album is open. As an observer it renders again when
 * observable state it has read changes.
 */
import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { Chips } from '../../components/forms/Chips';
import { height } from '../../components/kit/sizes';
import { color, type } from '../../components/kit/theme';
import { PictureViewer } from '../../components/pictures/PictureViewer';
import { LoadingView } from '../../components/states/LoadingView';
import type { SpecButton } from '../shared/goodsRecord';
import { QuantityRow } from './QuantityRow';
import type { SpecChoice } from './SpecChoice';

type Props = {
  choice: SpecChoice;
  /** Shown in the head; the album behind it has them all. */
  picture?: string;
  /**
   * Handed whole to the viewer, which opens on a tap on the head picture.
   */
  album: readonly string[];
  /** Price lines and what else is said of the sku. */
  head: ReactNode;
  /**
   * Printed as the goods number. It is passed apart from choice, so the parent decides which sku
   * the head names.
   */
  skuId: string;
  /** The head still shows the sku before. */
  isStale?: boolean;
  busy: boolean;
  /**
   * The row is the index in choice.rows, the same index that choice.selection uses.
   */
  onPress: (row: number, button: SpecButton) => void;
  onClose: () => void;
  /** The buttons. */
  children: ReactNode;
};

/** What both spec sheets show, from the chosen sku down to the buttons. */
export const SpecSheetFrame = observer(function SpecSheetFrame(props: Props) {
  const { choice, picture, album, head, skuId, isStale = false, busy, onPress, onClose, children } = props;
  // Lives here because neither the choice nor the parent needs to know that the viewer is open.
  const [isShow, setShow] = useState(false);
  return (
    <View>
      <View style={styles.head}>
        <Touch accessibilityLabel="查看图片" onPress={() => setShow(true)}>
          <Picture source={picture} style={[styles.picture, isStale && styles.stale]} />
        </Touch>
        <View style={[styles.texts, isStale && styles.stale]}>
          {head}
          <AppText style={styles.number}>{`商品编号：${skuId}`}</AppText>
        </View>
        <Touch accessibilityLabel="关闭规格" hitSlop={12} onPress={onClose}>
          <Icon name="x" tone="hint" />
        </Touch>
      </View>
      <Scroll style={styles.rows} contentContainerStyle={styles.rowsContent}>
        {choice.rows.map(({ title, buttons }, row) => {
          // Chips work with positions, so the chosen button is turned into its index: with buttons
          // 1 and 2 and button 2 selected, chosen is 1. An empty row gives -1, which matches no
          // chip. The chosen chip is exempt from the availability check below, so that it can
          // still be tapped to clear its row.
          const chosen = buttons.findIndex(({ no }) => no === choice.selection[row]?.no);
          return (
            <View key={row} style={styles.row}>
              <AppText size="body" bold>
                {title}
              </AppText>
              <Chips
                options={buttons.map((button, value) => ({
                  name: button.text,
                  value,
                  off: value !== chosen && !choice.isAvailable(row, button),
                }))}
                isChosen={(value) => value === chosen}
                onPress={(value) => onPress(row, buttons[value]!)}
              />
            </View>
          );
        })}
      </Scroll>
      <QuantityRow choice={choice} />
      <View style={styles.actions}>{children}</View>
      <LoadingView isShow={busy} />
      <PictureViewer pictures={album} visible={isShow} onClose={() => setShow(false)} />
    </View>
  );
});

/**
 * The rows take at most 40% of height, 320 for a height of 800, and scroll beyond that; flexGrow 0
 * lets a short list stay as low as its content.
 */
const styles = StyleSheet.create({
  head: { padding: 16, paddingBottom: 4, flexDirection: 'row', gap: 12 },
  picture: { width: 104, height: 104, borderRadius: 8, backgroundColor: color.fill },
  texts: { flex: 1, justifyContent: 'flex-end', gap: 4 },
  stale: { opacity: 0.35 },
  number: { ...type.note, color: color.hint },
  rows: { flexGrow: 0, maxHeight: height * 0.4 },
  rowsContent: { paddingHorizontal: 16, paddingBottom: 4 },
  row: { paddingTop: 16, gap: 10 },
  actions: { height: 60, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
