/*
 * Lets the user choose the kind of tour and type in places, dates, head counts and budget. It
 * keeps no state itself: each value comes from the model's wishes, and each change goes back
 * through set, which merges a single part into the rest. The dates are the exception, as their
 * line just opens the calendar sheet. Kinds, Line and Adjustable are the building blocks of the
 * form.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Rows } from '../../components/cards/Row';
import { CheckMark } from '../../components/forms/CheckMark';
import type { IconName } from '../../components/kit/iconPaths';
import { color, room } from '../../components/kit/theme';
import type { CustomTripModel } from './CustomTripModel';
import { Count, Input } from './WishInputs';

/**
 * The const assertion keeps the types as the literals 1 and 2. As plain numbers they would not be
 * accepted by set, whose type field allows nothing else.
 */
const kinds = [
  { type: 1, name: '私人定制' },
  { type: 2, name: '企业定制' },
] as const;

type Props = { model: CustomTripModel };

/** The form of the first page. */
export const TripWishes = observer(function TripWishes({ model }: Props) {
  // The date text comes from the model's getter and not from the stored wishes, so dates that have
  // passed show the placeholder again.
  const { wishes, set, datesText, fault } = model;
  // The button stays pressable with a fault and merely looks quieter, since next is what tells the
  // user which entry is missing. The two checkmarks are controlled: a press sends the opposite of
  // the current wish, and the new mark comes back from the model.
  return (
    <Card flush>
      <Kinds model={model} />
      <Rows>
        <Line icon="map-pin">
          <Input placeholder="出发地" value={wishes.leaveCity} onChangeText={(leaveCity) => set({ leaveCity })} />
          <Icon name="arrow-right" size={18} tone="accent" />
          <Input placeholder="目的地" value={wishes.aimCity} style={styles.right} onChangeText={(aimCity) => set({ aimCity })} />
        </Line>
        <Line icon="calendar">
          <Touch style={styles.dates} onPress={() => model.pickDates(true)}>
            <AppText size="body" tone={datesText ? 'text' : 'hint'}>
              {datesText || '游玩时间'}
            </AppText>
          </Touch>
          <Adjustable name="游玩时间" checked={wishes.mayMoveDates} onPress={() => set({ mayMoveDates: !wishes.mayMoveDates })} />
        </Line>
        <Line icon="users">
          <Count unit="成人" hint="成人数" count={wishes.adultNum} onChange={(adultNum) => set({ adultNum })} />
          <Count
            unit="儿童"
            hint="儿童数（非必填）"
            count={wishes.childNum}
            style={styles.right}
            onChange={(childNum) => set({ childNum })}
          />
        </Line>
        <Line icon="wallet">
          <Input placeholder="人均预算" keyboardType="numeric" value={wishes.budget} onChangeText={(budget) => set({ budget })} />
          <Adjustable
            name="人均预算"
            checked={wishes.mayChangeBudget}
            onPress={() => set({ mayChangeBudget: !wishes.mayChangeBudget })}
          />
        </Line>
      </Rows>
      <PrimaryButton title="下一步" kind={fault ? 'quiet' : 'main'} style={styles.next} onPress={model.next} />
    </Card>
  );
});

const Kinds = observer(function Kinds({ model }: Props) {
  return (
    <View style={styles.kinds} accessibilityRole="tablist">
      {kinds.map(({ type: kind, name }) => {
        const chosen = kind === model.wishes.type;
        // Switching the kind replaces just that one wish, so everything typed so far stays. The
        // tab role and aria-selected tell a screen reader what the background and bold text show
        // to the eye.
        return (
          <Touch
            key={kind}
            accessibilityRole="tab"
            aria-selected={chosen}
            style={[styles.kind, chosen && styles.chosen]}
            onPress={() => model.set({ type: kind })}
          >
            <AppText size="body" bold={chosen} tone={chosen ? 'accentText' : 'soft'}>
              {name}
            </AppText>
          </Touch>
        );
      })}
    </View>
  );
});

/**
 * Lays its children out in a row behind the icon. Inputs and the date field have flex 1 and share
 * the width that is left, while icons and checkmarks keep their own size.
 */
const Line = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon name={icon} size={18} tone="accent" />
    {children}
  </View>
);

/**
 * Both checkmarks show the same word, so the label puts the name in front, as in 人均预算可调整, to tell
 * them apart for a screen reader. The hit slop widens the small target by 12 on each side.
 */
const Adjustable = ({ name, checked, onPress }: { name: string; checked: boolean; onPress: () => void }) => (
  <Touch
    accessibilityRole="checkbox"
    accessibilityLabel={`${name}可调整`}
    aria-checked={checked}
    hitSlop={12}
    style={styles.adjustable}
    onPress={onPress}
  >
    <CheckMark checked={checked} />
    <AppText size="note" tone="soft">
      可调整
    </AppText>
  </Touch>
);

/**
 * The chosen tab takes the colour of the card and so seems to join the form below, while the other
 * keeps the fill of the strip. The line height of 52 matches the inputs and the date field.
 */
const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', backgroundColor: color.fill },
  kind: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: color.card },
  line: { minHeight: 52, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center', gap: room.s },
  right: { textAlign: 'right' },
  dates: { flex: 1, height: 52, justifyContent: 'center' },
  adjustable: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  next: { margin: room.l, marginTop: room.s },
});
