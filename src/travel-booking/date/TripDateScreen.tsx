import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { PayFoot } from '../../components/pay/PayFoot';
import { LoadingView } from '../../components/states/LoadingView';
import { FailedView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { plainYuan } from '../../core/util/money';
import { asId, asRecord } from '../../core/util/read';
import { FirstLoad } from '../shared/FirstLoad';
import { PriceSheet } from '../shared/PriceSheet';
import { departureParam, tripParams } from '../shared/trip';
import { DepartureMonths } from './DepartureMonths';
import { PartyRows } from './PartyRows';
import { TripDateModel } from './TripDateModel';

const { deductionPrice, isLeader, leaderId, memberLevelInfo, info } = tripParams;

export const TripDateScreen = defineScreen({
  params: {
    selectedItem: departureParam,
    day: param.text(),
    productId: asId,
    productName: param.text(),
    duration: param.number(),
    departInfo: asRecord,
    journeyId: asId,
    lineId: asId,
    deductionPrice,
    isLeader,
    leaderId,
    memberLevelInfo,
    info,
  },
  model: (context, params) => new TripDateModel(context, params),
  view: ({ model }) => (
    <Page title="选择出行日期">
      <FirstLoad loader={model.months}>
        <Content model={model} />
      </FirstLoad>
    </Page>
  ),
});

const Content = observer(function Content({ model }: { model: TripDateModel }) {
  const { months } = model;
  return (
    <>
      <Scroll>
        {months.value ? null : (
          <Card style={styles.months}>
            {months.state === 'failed' ? <FailedView refusal={months.refusal} onRetry={() => void months.load()} /> : null}
            <LoadingView isShow={months.busy} />
          </Card>
        )}
        {months.value?.length ? <DepartureMonths months={months.value} model={model} /> : null}
        <PartyRows model={model} />
      </Scroll>
      <PayFoot
        label="总计："
        amount={plainYuan(model.total)}
        detail={(sheet) => (
          <PriceSheet {...sheet} departure={model.departure} adultCount={model.adultCount} childrenCount={model.childrenCount} />
        )}
      >
        <PrimaryButton title="下一步" onPress={model.next} />
      </PayFoot>
    </>
  );
});

const styles = StyleSheet.create({
  months: { minHeight: 260 },
});
