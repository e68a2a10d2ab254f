import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BarFrame } from '../../../components/bars/BarFrame';
import { AppText } from '../../../components/base/AppText';
import { Icon } from '../../../components/base/Icon';
import { Touch } from '../../../components/base/Touch';
import { color, corner, room } from '../../../components/kit/theme';
import type { HotelSearch } from './HotelSearch';

type Props = {
  search: Pick<HotelSearch<unknown, object>, 'address' | 'days' | 'isMap' | 'chooseStay' | 'turn'>;
  /** What is searched for: a `KeywordBox`, or a field to type in. */
  children: ReactNode;
  /** Absent where the city stays. */
  onCity?: () => void;
  hasMap?: boolean;
  /** Lies over a dark picture. */
  isOnPicture?: boolean;
};

/** What a list of hotels shows: where, when and what for. Each part can be changed. */
export const ListBar = observer(function ListBar({ search, children, onCity, hasMap = false, isOnPicture = false }: Props) {
  const { address, days, isMap, chooseStay, turn } = search;
  const { from, to } = days.stay;
  const { isOneDay } = days.rule;
  return (
    <BarFrame
      isWide
      arrowColor={isOnPicture ? color.white : undefined}
      stripColor={isOnPicture ? undefined : color.card}
      style={isOnPicture ? undefined : styles.bar}
      rightElment={
        hasMap ? (
          <Touch accessibilityLabel={isMap ? '列表' : '地图'} hitSlop={8} style={styles.turn} onPress={turn}>
            <Icon name={isMap ? 'list' : 'map'} tone={isOnPicture ? 'white' : 'text'} />
          </Touch>
        ) : (
          <View style={styles.end} />
        )
      }
    >
      <View style={[styles.box, isOnPicture && styles.bar]}>
        <Touch disabled={!onCity} hitSlop={4} style={styles.city} onPress={onCity}>
          <AppText size="note" bold numberOfLines={1}>
            {address.title}
          </AppText>
        </Touch>
        <Touch
          accessibilityLabel={isOneDay ? `入住${from}` : `入住${from}离店${to}`}
          hitSlop={4}
          style={styles.stay}
          onPress={chooseStay}
        >
          <AppText size="mini" style={styles.day}>{`${isOneDay ? '入住' : '住'} ${from.slice(5)}`}</AppText>
          {isOneDay ? null : <AppText size="mini" style={styles.day}>{`离 ${to.slice(5)}`}</AppText>}
        </Touch>
        <View style={styles.line} />
        {children}
      </View>
    </BarFrame>
  );
});

type KeywordProps = { keyword: string; hint?: string; onPress: () => void; onClear: () => void };

/** Leads to a picker of words and places. */
export const KeywordBox = ({ keyword, hint = '地点/品牌/酒店', onPress, onClear }: KeywordProps) => (
  <>
    <Touch style={styles.word} onPress={onPress}>
      <Icon name="search" size={16} tone="hint" />
      <AppText size="note" tone={keyword ? 'text' : 'hint'} numberOfLines={1} style={styles.words}>
        {keyword || hint}
      </AppText>
    </Touch>
    {keyword ? (
      <Touch accessibilityLabel="清除" hitSlop={10} onPress={onClear}>
        <Icon name="x" size={14} tone="mark" />
      </Touch>
    ) : null}
  </>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: color.card },
  box: {
    flex: 1,
    height: 36,
    paddingRight: room.m,
    borderRadius: corner.round,
    backgroundColor: color.page,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  city: { maxWidth: 66 + room.m, paddingLeft: room.m, height: '100%', justifyContent: 'center' },
  stay: { height: '100%', justifyContent: 'center' },
  day: { lineHeight: 14 },
  line: { width: 1, height: 18, backgroundColor: color.mark, opacity: 0.5 },
  word: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flex: 1 },
  turn: { paddingHorizontal: room.m },
  end: { width: room.m },
});
