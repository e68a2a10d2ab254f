/*
 * Draws a parcel as up to three cards: the latest event, the tracking number with a copy button,
 * and the timeline with one `EventRow` for each event. Either half of the parcel may be missing,
 * and its cards are then left out. The order of `events` is taken as given, so the caller must put
 * the newest first.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { color, corner, room, type } from '../../components/kit/theme';
import { NoDataView } from '../../components/states/NoDataView';
import { CopyButton } from '../../components/orders/CopyButton';
import type { Parcel, ParcelEvent } from '../shared/parcel';

/** The latest news, the number to ask the carrier with, and the whole way, newest first. */
export function ParcelCards({ parcel: { number, events } }: { parcel: Parcel }) {
  // Nothing sorts here: the first entry counts as the latest news. With an empty list `newest` is
  // undefined, which drops both the news card and the timeline.
  const [newest] = events;
  // An empty number counts as none. A number without events still gets its card, since the member
  // can already ask the carrier with it.
  if (!newest && !number) return <NoDataView text="暂无物流信息" />;
  return (
    <>
      {newest ? (
        <View style={[styles.card, styles.line]}>
          <Picture source={require('../../resource/imgs/orders/state3.png') as number} style={styles.truck} />
          <AppText style={styles.newest}>{newest.content}</AppText>
        </View>
      ) : null}
      {number ? (
        <View style={[styles.card, styles.line]}>
          <AppText selectable style={styles.number}>
            快递单号:{number}
          </AppText>
          <CopyButton text={number} />
        </View>
      ) : null}
      {newest ? (
        <View style={styles.card}>
          {events.map((event, index) => (
            <EventRow key={index} event={event} isFirst={index === 0} isLast={index === events.length - 1} />
          ))}
        </View>
      ) : null}
    </>
  );
}

function EventRow({ event, isFirst, isLast }: { event: ParcelEvent; isFirst: boolean; isLast: boolean }) {
  // `isFirst` is tested before `isLast`, so a single event gets the newest picture and, being last
  // too, no rail. Three events get `newest`, `passed` and `start` in turn.
  const node = isFirst ? nodes.newest() : isLast ? nodes.start() : nodes.passed();
  return (
    <View style={styles.event}>
      <View style={styles.moment}>
        <AppText style={[styles.date, isFirst && styles.now]}>{event.date}</AppText>
        <AppText style={styles.time}>{event.time}</AppText>
      </View>
      <View style={styles.track}>
        <Picture source={node} style={styles.node} />
        {isLast ? null : <View style={styles.rail} />}
      </View>
      <AppText style={[styles.content, isFirst && styles.now]}>{event.content}</AppText>
    </View>
  );
}

/**
 * Each `require` needs a literal path, because the bundler collects pictures before the app runs;
 * a path put together from a variable would not be found.
 */
const nodes = {
  newest: () => require('../../resource/imgs/orders/traceNew.png') as number,
  passed: () => require('../../resource/imgs/orders/traceOn.png') as number,
  start: () => require('../../resource/imgs/orders/traceStart.png') as number,
};

/**
 * The rail fills what the 18 high node leaves of the row. With `content` at least 54 high that is
 * 36 or more, and as the space between events is padding inside the row, the line reaches the next
 * node without a gap.
 */
const styles = StyleSheet.create({
  card: { padding: room.l, borderRadius: corner.card, backgroundColor: color.card },
  line: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  truck: { width: 44, height: 44 },
  newest: { flex: 1, ...type.body, fontWeight: '600', color: color.text },
  number: { flex: 1, ...type.body, color: color.text },
  event: { flexDirection: 'row' },
  moment: { width: 44, alignItems: 'flex-end' },
  date: { ...type.note, color: color.soft },
  time: { ...type.mini, color: color.hint },
  track: { width: 18, marginHorizontal: 12, alignItems: 'center' },
  node: { width: 18, height: 18 },
  rail: { flex: 1, width: 1, backgroundColor: color.line },
  content: { flex: 1, minHeight: 54, paddingBottom: room.l, ...type.note, color: color.soft },
  now: { fontWeight: '600', color: color.text },
});
