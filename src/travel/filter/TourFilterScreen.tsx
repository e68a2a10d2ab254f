import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { DaySheet } from '../../components/calendar/CalendarSheet';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { Chips } from '../../components/forms/Chips';
import { room } from '../../components/kit/theme';
import { SearchBox } from '../../components/search/SearchBox';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { dayParts, weekdayName, type Day } from '../../core/util/days';
import { budgets, tripLengths } from './filterQuery';
import { StepSlider } from './StepSlider';
import { TourFilterModel, type TakeQuery } from './TourFilterModel';

export const TourFilterScreen = defineScreen({
  params: { openType: param.number(1), city: param.text(), refreshData: param.callback<TakeQuery>() },
  model: (context, params) => new TourFilterModel(context, params),
  view: ({ model }) => {
    const { wishes, set, popular, picking } = model;
    return (
      <Page title="高级筛选">
        <Scroll keyboardShouldPersistTaps="handled">
          <Card title="目的地或关键词">
            <View style={popular.state === 'loading' ? styles.popular : null}>
              <Chips
                columns={4}
                options={(popular.value ?? []).map((name) => ({ value: name, name }))}
                isChosen={(name) => name === wishes.keyword}
                onPress={(keyword) => set({ keyword })}
              />
            </View>
            <SearchBox
              style={styles.keyword}
              placeholder="输入目的地、主题或关键字"
              value={wishes.keyword}
              onChangeText={(keyword) => set({ keyword })}
            />
          </Card>
          <Card flush>
            <Rows>
              <Row title="出发地" value={wishes.city} onPress={model.chooseCity} />
              <Dates model={model} />
            </Rows>
          </Card>
          <Budget model={model} />
          <Length model={model} />
        </Scroll>
        <PageFoot>
          <PrimaryButton title="搜索" onPress={model.search} />
        </PageFoot>
        <DaySheet
          visible={picking !== undefined}
          title={picking === 'to' ? '结束日期' : '开始日期'}
          first={model.first}
          last={model.last}
          day={picking && wishes[picking]}
          onPick={(day) => picking && model.setDay(picking, day)}
          onClose={() => model.pick(undefined)}
        />
      </Page>
    );
  },
});

type Props = { model: TourFilterModel };

const Dates = observer(function Dates({ model }: Props) {
  const { from, to } = model.wishes;
  return (
    <View style={styles.dates}>
      <AppText size="body">出发日期</AppText>
      <DateButton day={from} hint="开始日期" onPress={() => model.pick('from')} onClear={() => model.set({ from: '' })} />
      <DateButton day={to} hint="结束日期" onPress={() => model.pick('to')} onClear={() => model.set({ to: '' })} />
    </View>
  );
});

function DateButton({ day, hint, onPress, onClear }: { day: Day; hint: string; onPress: () => void; onClear: () => void }) {
  const { month, date } = dayParts(day);
  return (
    <View style={styles.date}>
      <Touch style={styles.words} onPress={onPress}>
        <AppText size="body" bold={day !== ''} tone={day ? 'text' : 'hint'}>
          {day ? `${month}月${date}日` : hint}
        </AppText>
        {day ? (
          <AppText size="mini" tone="hint">
            {weekdayName(day)}
          </AppText>
        ) : null}
      </Touch>
      {day ? (
        <Touch accessibilityLabel={`清除${hint}`} hitSlop={13} onPress={onClear}>
          <Icon name="circle-x" size={18} tone="mark" />
        </Touch>
      ) : null}
    </View>
  );
}

const Budget = observer(function Budget({ model }: Props) {
  const { budget } = model.wishes;
  const { from, to } = budgets[budget]!;
  return (
    <Card title="单人预算" more={budget > 0 ? `¥${from}${to ? ` -¥${to}` : ''}元` : undefined}>
      <StepSlider
        name="单人预算"
        labels={budgets.map(({ label }) => label)}
        value={budget}
        onChange={(step) => model.set({ budget: step })}
      />
    </Card>
  );
});

const Length = observer(function Length({ model }: Props) {
  const { length = 0 } = model.wishes;
  return (
    <Card title="出行天数" more={length > 0 ? `${tripLengths[length]!.label}天` : undefined}>
      <StepSlider
        name="出行天数"
        labels={tripLengths.map(({ label }) => label)}
        value={length}
        onChange={(step) => model.set({ length: step })}
      />
    </Card>
  );
});

const styles = StyleSheet.create({
  popular: { height: 72 },
  keyword: { marginTop: room.m },
  dates: { minHeight: 60, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center', gap: room.m },
  date: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, minHeight: 40, justifyContent: 'center' },
});
