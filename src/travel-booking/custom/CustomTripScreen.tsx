/*
 * Draws the first page of a made-to-order journey: a picture head, the form and a list of example
 * journeys. One CustomTripModel serves all of it: TripWishes edits its wishes, the calendar sheet
 * sets its dates, and Cases shows what its loader has fetched. The sheet stands outside the
 * scrolling part and is opened from within the form through isPickingDates.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { BarFrame } from '../../components/bars/BarFrame';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { RangeSheet } from '../../components/calendar/CalendarSheet';
import { width } from '../../components/kit/sizes';
import { color, pictureColor, room } from '../../components/kit/theme';
import { FailedPart } from '../../components/states/FailedPart';
import { defineScreen } from '../../core/screen/defineScreen';
import { CaseCard } from './CaseCard';
import { CustomTripModel } from './CustomTripModel';
import { TripWishes } from './TripWishes';

const slogans = ['一分钟提交需求', '30分钟专家推荐', '5小时获取行程'];

export const CustomTripScreen = defineScreen({
  model: (context) => new CustomTripModel(context),
  // The gradient and the picture share one absolute style and come first, so the bar and the
  // heading are drawn over them, the picture over the gradient. Confirming in the sheet stores the
  // dates and leaves isPickingDates alone; that flag is lowered by onClose. The spread range
  // supplies the from and to that the calendar opens with.
  view: ({ model }) => (
    <View style={styles.page}>
      <KeyboardScroll flush>
        <LinearGradient colors={[pictureColor.trip, pictureColor.trip, color.page]} style={styles.ground} />
        <Picture source={require('../../resource/imgs/travelBooking/customGround.png') as number} style={styles.ground} />
        <BarFrame arrowColor={color.white} leftElment={null} rightElment={<Close onPress={model.close} />}>
          {null}
        </BarFrame>
        <View style={styles.head}>
          <AppText size="hero" tone="white" accessibilityRole="header">
            定制游
          </AppText>
          <View style={styles.slogans}>
            {slogans.map((slogan) => (
              <AppText key={slogan} size="note" tone="white">
                {slogan}
              </AppText>
            ))}
          </View>
        </View>
        <TripWishes model={model} />
        <AppText size="title" accessibilityRole="header" style={styles.cases}>
          经典案例
        </AppText>
        <Cases model={model} />
      </KeyboardScroll>
      <RangeSheet
        visible={model.isPickingDates}
        first={model.first}
        last={model.last}
        {...model.range}
        endWords={['出发', '返回']}
        onConfirm={(dates) => model.set({ dates })}
        onClose={() => model.pickDates(false)}
      />
    </View>
  ),
});

const Close = ({ onPress }: { onPress: () => void }) => (
  <Touch accessibilityLabel="关闭" style={styles.close} onPress={onPress}>
    <Icon name="x" size={24} tone="white" />
  </Touch>
);

/**
 * Observes the loader on its own, so the arrival of the examples can redraw this list without the
 * form around it.
 */
const Cases = observer(function Cases({ model }: { model: CustomTripModel }) {
  const { value } = model.cases;
  // No value covers both the time before a reply and a failed load, and FailedPart gets the loader
  // to tell them apart. An empty list is truthy, so it passes this line and simply draws no cards.
  if (!value) return <FailedPart part={model.cases} />;
  return value.map((tour) => <CaseCard key={tour.id} tour={tour} onPress={() => model.open(tour.id)} />);
});

/**
 * The ground keeps the proportions 361 to 375 at any window width: 375 wide gives 361 high, 750
 * wide gives 722.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  ground: { position: 'absolute', top: 0, width, height: width * (361 / 375) },
  head: { height: 124, paddingHorizontal: room.l },
  slogans: { flexDirection: 'row', justifyContent: 'space-between', marginTop: room.xs },
  cases: { marginVertical: room.l, textAlign: 'center' },
  close: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
});
