import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { ChoiceSheet } from '../../components/filters/ChoiceSheet';
import { Stepper } from '../../components/forms/Stepper';
import { room } from '../../components/kit/theme';
import type { ParamsOf } from '../../core/navigation/routeParams';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { ageList, agesOf, atLeastOne, couple, noChildren, readSlots, type ChildSlot } from './party';

type Params = ParamsOf<'overSeaHotelCustomerType'>;
type Counted = 'adultCount' | 'roomNum';

const least: Record<Counted, string> = { adultCount: '至少一个成人', roomNum: '至少一间房' };

export class PartyModel {
  adultCount = couple.adults;
  roomNum = couple.roomNum;
  childList: readonly ChildSlot[] = noChildren;
  /** The child whose age is being chosen. */
  currentChildIndex: number | undefined = undefined;

  constructor(
    private readonly needs: Pick<ScreenContext, 'HUD' | 'navigator'>,
    private readonly params: Omit<Params, 'childCount'>,
  ) {
    makeModel(this);
    this.adultCount = params.adultCount;
    this.roomNum = params.roomNum;
    this.childList = params.childList;
  }

  change(field: Counted, by: 1 | -1): void {
    if (this[field] + by < 1) this.needs.HUD.show(least[field]);
    else this[field] += by;
  }

  chooseAge(child: number | undefined): void {
    this.currentChildIndex = child;
  }

  /** The page before keeps the age, even when this one is left without confirming. */
  pickAge(age: ChildSlot): void {
    this.childList = this.childList.map((slot, index) => (index === this.currentChildIndex ? age : slot));
    this.currentChildIndex = undefined;
    this.params.keepChildren?.(this.childList);
  }

  confirm(): void {
    const ages = agesOf(this.childList);
    this.params.setChildCount?.(this.adultCount, ages.length, ages.join(','), this.roomNum);
    this.needs.navigator.pop();
  }
}

export const PartyScreen = defineScreen({
  params: {
    adultCount: atLeastOne(couple.adults),
    roomNum: atLeastOne(couple.roomNum),
    childList: readSlots,
    setChildCount: param.callback<NonNullable<Params['setChildCount']>>(),
    keepChildren: param.callback<NonNullable<Params['keepChildren']>>(),
  },
  model: (context, params) => new PartyModel(context, params),
  view: ({ model }) => {
    const { childList, currentChildIndex } = model;
    const counter = (title: string, unit: string, field: Counted) => (
      <Row
        title={title}
        value={
          <View style={styles.count}>
            <Stepper
              name={title}
              minimum={1}
              value={model[field]}
              onReduce={() => model.change(field, -1)}
              onAdd={() => model.change(field, 1)}
            />
            <AppText size="body">{unit}</AppText>
          </View>
        }
      />
    );
    return (
      <Page title="入住人类型选择">
        <Scroll>
          <Card flush>
            <Rows>
              {counter('成人', '人', 'adultCount')}
              {counter('房间', '间', 'roomNum')}
            </Rows>
          </Card>
          <Card flush title="儿童">
            <AppText size="note" tone="hint" style={styles.note}>
              （每间最多携带3名儿童）
            </AppText>
            <Rows>
              {childList.map(({ label }, index) => (
                <Row key={index} title={`儿童${index + 1}`} value={label} onPress={() => model.chooseAge(index)} />
              ))}
            </Rows>
          </Card>
        </Scroll>
        <PageFoot>
          <PrimaryButton title="确定" onPress={model.confirm} />
        </PageFoot>
        <ChoiceSheet
          title="儿童年龄"
          visible={currentChildIndex !== undefined}
          options={ageList}
          nameOf={({ label }) => label}
          isChosen={({ value }) => value === childList[currentChildIndex ?? 0]?.value}
          onPick={model.pickAge}
          onClose={() => model.chooseAge(undefined)}
        />
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  count: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  note: { paddingHorizontal: room.l, paddingBottom: room.xs },
});
