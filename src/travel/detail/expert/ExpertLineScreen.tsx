import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { DetailFrame } from '../../../components/detail/DetailFrame';
import { room } from '../../../components/kit/theme';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import { MemberPrice } from '../../shared/MemberPrice';
import { Departures } from '../shared/Departures';
import { HtmlCard } from '../shared/HtmlCard';
import { TourPage } from '../shared/TourPage';
import type { ExpertLine } from './expertLine';
import { ExpertLineModel } from './ExpertLineModel';

export const ExpertLineScreen = defineScreen({
  params: { id: param.text() },
  model: (context, { id }) => new ExpertLineModel(context, id),
  view: ({ model }) => <DetailFrame loader={model.line}>{(line) => <Page model={model} line={line} />}</DetailFrame>,
});

const Page = observer(function Page({ model, line }: { model: ExpertLineModel; line: ExpertLine }) {
  return (
    <TourPage
      title="线路详情"
      pictures={line.pictures}
      share={model.share}
      head={
        <>
          <Card>
            <AppText size="title">{line.name}</AppText>
            <View style={styles.price}>
              <MemberPrice amount={line.price} size="l" />
            </View>
          </Card>
          <Offers model={model} />
          <HtmlCard html={line.html} />
        </>
      }
      onBook={() => model.book()}
    />
  );
});

const Offers = observer(function Offers({ model }: { model: ExpertLineModel }) {
  const { value: offers = [], state, refusal, load } = model.offers;
  if (state === 'failed') {
    return (
      <Card title="出发日期" more={refusal}>
        <PrimaryButton kind="second" small title="点击刷新" style={styles.retry} onPress={() => void load()} />
      </Card>
    );
  }
  const chips = offers.map(({ stockId, departDate, discounts }) => ({
    id: stockId,
    day: departDate.slice(5),
    price: discounts,
  }));
  return chips.length > 0 ? (
    <Card>
      <Departures chips={chips} chosen={chips[0]?.id} onPick={(index) => model.book(offers[index])} onAll={() => model.book()} />
    </Card>
  ) : null;
});

const styles = StyleSheet.create({ price: { marginTop: room.m }, retry: { alignSelf: 'center' } });
