/*
 * Shows one room in a sheet from the bottom, in two forms. Opened from a room, it lists all the
 * plans on offer; opened from a plan, it leaves the list out and has a foot with that plan's price
 * and a booking button. Both forms start with the room's pictures and facts. The model's sheet
 * field decides everything: undefined means closed, and booking clears it as well.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { CloseHeader } from '../../components/bars/CloseHeader';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import type { IconName } from '../../components/kit/iconPaths';
import { color, corner, room as space } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';
import type { RoomType } from '../shared/detail/hotelDetail';
import type { HotelDetailModel } from './HotelDetailModel';
import { Plans } from './RoomList';

/**
 * Matched to a room's facts by position, so the order here must follow the order in which the
 * facts are read.
 */
const icons: IconName[] = ['bed-double', 'layout-grid', 'building-2', 'users', 'wifi', 'sun'];

function RoomFacts({ room }: { room: RoomType }) {
  // Empty facts are skipped while drawing and not filtered out beforehand, so the others keep
  // their index and icon: with ['', 'x'] the x still gets layout-grid. A fact beyond the list of
  // icons gets info.
  return (
    <>
      <Scroll horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
        {room.pictures.map((picture) => (
          <Picture key={picture} source={picture} style={styles.picture} />
        ))}
      </Scroll>
      <View style={styles.facts}>
        {room.facts.map((fact, index) =>
          fact ? (
            <View key={fact} style={styles.fact}>
              <Icon name={icons[index] ?? 'info'} size={16} tone="accent" />
              <AppText size="note" numberOfLines={1} style={styles.words}>
                {fact}
              </AppText>
            </View>
          ) : null,
        )}
      </View>
      {room.more.map(([label, text]) => (
        <View key={label} style={styles.line}>
          <AppText size="note" tone="hint" style={styles.label}>
            {label}
          </AppText>
          <AppText size="note" style={styles.words}>
            {text}
          </AppText>
        </View>
      ))}
    </>
  );
}

/** All about a room, with its plans or with the one that was chosen. */
export const RoomSheet = observer(function RoomSheet({ model }: { model: HotelDetailModel }) {
  // Reading sheet here, inside the observer, is what redraws the component when the model opens or
  // closes it. closeSheet is taken off the model and so must be bound to it.
  const { sheet, closeSheet } = model;
  // The foot stays outside the scroll, so price and button remain in view under a long
  // description. The press checks the plan again because TypeScript does not carry the narrowing
  // of a property into a callback.
  return (
    <BottomSheet visible={sheet !== undefined} style={styles.sheet} onClose={closeSheet}>
      <CloseHeader title="房型信息" onClose={closeSheet} />
      {sheet ? (
        <>
          <Scroll flush style={styles.content}>
            <RoomFacts room={sheet.room} />
            {sheet.plan ? null : (
              <View style={styles.plans}>
                <Plans model={model} room={sheet.room} />
              </View>
            )}
          </Scroll>
          {sheet.plan ? (
            <PageFoot label="在线支付" amount={sheet.plan.price}>
              <PrimaryButton title="预订" onPress={() => sheet.plan && model.book(sheet.room, sheet.plan)} />
            </PageFoot>
          ) : null}
        </>
      ) : null}
    </BottomSheet>
  );
});

/**
 * The sheet grows with its content up to 82% of the height. After that the content shrinks and
 * scrolls, while header and foot keep their size. Facts stand two to a row, at 50% each.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '82%' },
  content: { flexShrink: 1 },
  pictures: { paddingHorizontal: space.l, gap: space.s },
  picture: { width: 200, height: 150, borderRadius: corner.inner, backgroundColor: color.fill },
  facts: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: space.l, paddingVertical: space.m, rowGap: 10 },
  fact: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: space.s },
  line: { flexDirection: 'row', paddingHorizontal: space.l, paddingVertical: space.xs },
  label: { width: 76 },
  words: { flex: 1 },
  plans: { paddingTop: space.m },
});
