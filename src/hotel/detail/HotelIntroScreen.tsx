/*
 * Shows a hotel's opening and renovation dates, its introduction, its arrival and departure times
 * and its amenities. It asks the server for nothing: the detail page pushes the raw record as a
 * param, readIntro turns it into plain texts and lists, and that result serves as the model. An
 * empty record is valid input too, as the detail page sends one when its hotel has not loaded.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { asRecord, asRecords, asText, asTexts } from '../../core/util/read';

/**
 * Reads untyped route data, so each field goes through a reader before the view uses it. The
 * server's item becomes items, a list of texts.
 */
function readIntro(value: unknown) {
  const data = asRecord(value);
  const text = (field: string) => asText(data[field]);
  return {
    opened: text('establishmentDate'),
    renovated: text('renovationDate'),
    intro: text('introEditor'),
    arrival: text('arriveTime'),
    departure: text('departureTime'),
    amenities: asRecords(data.amenities).map(({ title, icon, item }) => ({
      title: asText(title),
      icon: asText(icon),
      items: asTexts(item),
    })),
  };
}

/**
 * Two texts side by side, each half the width. The text itself is the key, so the two must differ;
 * the labels in front see to that even when both values are empty.
 */
const Pair = ({ left, right }: { left: string; right: string }) => (
  <View style={styles.pair}>
    {[left, right].map((text) => (
      <AppText key={text} size="note" tone="soft" style={styles.half}>
        {text}
      </AppText>
    ))}
  </View>
);

/** All that a hotel says about itself, as its page has handed it over. */
export const HotelIntroScreen = defineScreen({
  params: { data: readIntro },
  // Nothing changes on this screen, so the params that were read are the model.
  model: (_context, { data }) => data,
  // An empty introduction leaves out its line, while the date and time pairs stay with their
  // labels alone. Amenity titles and items serve as keys.
  view: ({ model: { opened, renovated, intro, arrival, departure, amenities } }) => (
    <Page title="酒店详情">
      <Scroll>
        <Card title="酒店详情">
          <Pair left={`开业时间：${opened}`} right={`装修时间：${renovated}`} />
          {intro ? <AppText size="body">{intro}</AppText> : null}
        </Card>
        <Card title="入住政策">
          <AppText size="body" bold>
            入离通知
          </AppText>
          <Pair left={`入住时间：${arrival}`} right={`离店时间：${departure}`} />
        </Card>
        {amenities.map(({ title, icon, items }) => (
          <Card key={title}>
            <View style={styles.head}>
              <Picture source={icon} style={styles.icon} />
              <AppText size="body" bold>
                {title}
              </AppText>
            </View>
            <View style={styles.items}>
              {items.map((item) => (
                <AppText key={item} size="note" tone="soft" numberOfLines={1} style={styles.item}>
                  {item}
                </AppText>
              ))}
            </View>
          </Card>
        ))}
      </Scroll>
    </Page>
  ),
});

/**
 * Three items fill a row: 3 × 33.3% is 99.9%. The space between them is padding inside each item,
 * because a column gap would add to that sum and push the third item to the next row.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', paddingVertical: room.xs },
  half: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: room.s, marginBottom: room.s },
  icon: { width: 18, height: 18 },
  items: { flexDirection: 'row', flexWrap: 'wrap', rowGap: room.s },
  item: { width: '33.3%', paddingRight: room.s },
});
